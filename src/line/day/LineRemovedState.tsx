import { ScrollView, StyleSheet } from 'react-native';
import { OtherLines } from '@/announcements/OtherLines';
import { PlannerButton } from '@/announcements/PlannerButton';
import type { Line } from '@/backend/graphqlOperations';
import { RemoveFavoriteButton } from '@/profile/RemoveFavoriteButton';
import { useFavoriteLine } from '@/profile/useFavoriteLine';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  line: Line;
  date: Date;
}

const styles = StyleSheet.create({
  content: { ...columnWith(16), alignItems: 'stretch', gap: 16, padding: 16 },
  text: { textAlign: 'center' },
});

/** Explains that a line no longer exists, and suggests what to do. */
export const LineRemovedState = ({ line, date }: Props) => {
  const { isFavorite, loading, onFavoritePress } = useFavoriteLine(line.lineGroupId);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text light style={styles.text}>
        {t('line_removed_state_description_new')}
      </Text>
      <OtherLines line={line} date={date.toISOString()} />
      <PlannerButton />
      <RemoveFavoriteButton
        isFavorite={isFavorite}
        loading={loading}
        text={t('line_removed_state_remove_favorite_button_active')}
        textWhenDone={t('line_removed_state_remove_favorite_button_done')}
        onPress={() => void onFavoritePress('LINE_REMOVED_STATE_DELETE_FAV', line.numberPublic ?? '')}
      />
    </ScrollView>
  );
};

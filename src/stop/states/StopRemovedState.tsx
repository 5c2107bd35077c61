import { StyleSheet, View } from 'react-native';
import { NearbyStops } from '@/announcements/NearbyStops';
import { PlannerButton } from '@/announcements/PlannerButton';
import type { Stop } from '@/backend/graphqlOperations';
import { RemoveFavoriteButton } from '@/profile/RemoveFavoriteButton';
import { useFavoriteStop } from '@/profile/useFavoriteStop';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  stop: Stop;
  date: Date;
}

const styles = StyleSheet.create({
  state: { width: '100%', gap: 12, paddingVertical: 16, paddingHorizontal: 4 },
  text: { textAlign: 'center', marginBottom: 12 },
});

/** The stop no longer exists: shows others nearby, and a button to remove the favorite. */
export const StopRemovedState = ({ stop, date }: Props) => {
  const { isFavorite, onFavoritePress, loading } = useFavoriteStop(stop.id);
  return (
    <View style={styles.state}>
      <Text light style={styles.text}>
        {t('stop_removed_state_description')}
      </Text>
      <Text bold accessibilityRole="header">
        {t('remove_stop_event_nearby_stops')}
      </Text>
      <NearbyStops stop={stop} date={date.toISOString()} />
      <PlannerButton />
      <RemoveFavoriteButton
        isFavorite={isFavorite}
        loading={loading}
        text={t('stop_removed_state_remove_favorite_button_active')}
        textWhenDone={t('stop_removed_state_remove_favorite_button_done')}
        onPress={() => void onFavoritePress(stop, 'STOP_REMOVED_STATE_DELETE_FAV')}
      />
    </View>
  );
};

import { ScrollView, StyleSheet, View } from 'react-native';
import { useAlternativeAndReplacementLinesQuery, type Line } from '@/backend/graphqlOperations';
import { ForgetFavorite } from '@/marks/ForgetFavorite';
import { useFavoriteLine } from '@/marks/useFavoriteLine';
import { useNavigate } from '@/navigation/navigation';
import { Stacks } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { PlainCard } from '@/shared/Card';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { column } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t, type TextKey } from '@/utils/translate';
import { LineCard } from '@/signs/LineCard';
import { LineSkeleton } from '@/signs/LineSkeleton';

interface Props {
  line: Line;
  date: Date;
}

const styles = StyleSheet.create({
  content: { ...column, alignItems: 'stretch', gap: 16, padding: 16 },
  text: { textAlign: 'center' },
  title: { marginBottom: 12 },
});

const Lines = ({ title, lines }: { title: TextKey; lines: Line[] }) => (
  <View>
    <Text bold style={styles.title}>
      {t(title)}
    </Text>
    {lines.map((line, index) => (
      <LineCard key={line.id} line={line} isLast={index === lines.length - 1} />
    ))}
  </View>
);

const StandIns = ({ line, date }: Props) => {
  const { data, loading, error, refetch } = useAlternativeAndReplacementLinesQuery({
    variables: { input: { lineId: line.id, timestamp: date.toISOString() } },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  const { replacements, alternatives } = data?.alternativeAndReplacementLines ?? {};
  const hasReplacements = !!replacements?.length;
  const hasAlternatives = !!alternatives?.length;
  return (
    <>
      {hasReplacements && <Lines title="remove_line_event_replacement_lines" lines={replacements} />}
      {(hasAlternatives || !hasReplacements) && (
        <View>
          <Lines title="remove_line_event_alternative_lines" lines={alternatives ?? []} />
          {loading && !data && [0, 1, 2, 3].map(index => <LineSkeleton key={index} />)}
          {!loading && !hasAlternatives && (
            <PlainCard>
              {error ? (
                <ErrorNotice
                  error={{ code: 'bad-request' }}
                  title={t('error_title')}
                  showIcon={false}
                  showRetryIcon
                  fullWidth
                  retry={() => void refetch()}
                />
              ) : (
                <Text>{t('remove_line_event_alternative_lines_empty_state')}</Text>
              )}
            </PlainCard>
          )}
        </View>
      )}
    </>
  );
};

/** Says goodbye to a line and leads on. */
export const LineRemovedState = ({ line, date }: Props) => {
  const navigate = useNavigate();
  const { isFavorite, loading, onFavoritePress } = useFavoriteLine(line.lineGroupId);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text light style={styles.text}>
        {t('line_removed_state_description_new')}
      </Text>
      <StandIns line={line} date={date} />
      <Button
        text={t('remove_line_event_routeplanner_button')}
        onPress={() => navigate(Stacks.ROUTEPLANNER)}
      />
      <ForgetFavorite
        isFavorite={isFavorite}
        loading={loading}
        text={t('line_removed_state_remove_favorite_button_active')}
        textWhenDone={t('line_removed_state_remove_favorite_button_done')}
        onPress={() => void onFavoritePress('LINE_REMOVED_STATE_DELETE_FAV', line.numberPublic ?? '')}
      />
    </ScrollView>
  );
};

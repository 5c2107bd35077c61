import { View } from 'react-native';
import type { RidePassage } from '@/backend/graphqlOperations';
import { RideRealtimeText } from '@/line/RideRealtimeText';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Text } from '@/shared/Text';
import { getRealtimeText, getTheoreticalDisplayTime, isDeparted, isRealtime } from '@/signs/departures';
import { LineBoxRow } from '@/signs/LineBoxRow';
import { Radar } from '@/signs/Radar';
import { t } from '@/utils/translate';

const useStyles = createStyleSheetHook('widgetnextstop', ({ followYourRide }) => ({
  row: { flexDirection: 'row', gap: 12 },
  stop: { flex: 1, gap: 2 },
  times: { alignItems: 'flex-end', gap: 4 },
  label: { color: followYourRide.subtitle, textTransform: 'uppercase' },
  wait: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  lines: { marginTop: 10 },
}));

export const NextStop = ({ passage }: { passage: RidePassage }) => {
  const styles = useStyles();
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.stop}>
          <Text small style={styles.label}>
            {t('follow_ride_next_stop')}
          </Text>
          <Text large medium>
            {passage.stop?.name}
          </Text>
          {isRealtime(passage) && (
            <View style={styles.wait}>
              <Text small light>{`→ ${getRealtimeText(passage, true)}`}</Text>
              {!isDeparted(passage) && <Radar />}
            </View>
          )}
        </View>
        <View style={styles.times}>
          <Text large medium>
            {getTheoreticalDisplayTime(passage)}
          </Text>
          <RideRealtimeText departure={passage} />
        </View>
      </View>
      <LineBoxRow lines={passage.stop?.lines} accessible={false} style={styles.lines} />
    </View>
  );
};

import { StyleSheet, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { StopPassage } from '@/backend/graphqlOperations';
import { Text } from '@/shared/Text';
import {
  getDeviation,
  getTheoreticalDisplayTime,
  isCancelled,
  isEarly,
  isLate,
  isRealtime,
} from '../departures';
import { dimmed } from './dimmed';
import { tabularDigits } from './tabularDigits';
import { memoised } from '@/shared/memoised';

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
  },
});

interface TimeChipProps {
  time: string;
  deviation?: string;
  state: 'early' | 'late' | 'default';
  opacity: number;
}

const TimeChip = memoised(({ time, deviation, state, opacity }: TimeChipProps) => {
  const { background, text: color } = useTheme().departure.realtimeLabel[state];
  return (
    <View style={[styles.chip, { backgroundColor: background }, dimmed(opacity)]}>
      <Text small medium style={tabularDigits}>
        {time}
      </Text>
      {deviation && (
        <Text small medium style={[tabularDigits, { color }]}>
          {deviation}
        </Text>
      )}
    </View>
  );
});

/** The planned time with the deviation behind it, such as "14:05 +3", for rows that show minutes. */
export const RealtimeLabel = ({ departure, opacity }: { departure: StopPassage; opacity: number }) => {
  if (!isRealtime(departure) || isCancelled(departure)) return null;
  const shown = { time: getTheoreticalDisplayTime(departure), opacity };
  if (isEarly(departure))
    return <TimeChip {...shown} state="early" deviation={`-${getDeviation(departure)}`} />;
  if (isLate(departure))
    return <TimeChip {...shown} state="late" deviation={`+${getDeviation(departure)}`} />;
  return <TimeChip {...shown} state="default" />;
};

import { View } from 'react-native';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Text } from '@/shared/Text';
import { Radar } from '@/signs/Radar';
import { t } from '@/utils/translate';
import { clockTime } from '@/signs/departures';
import type { GenericStepStop } from './stops';

const useStyles = createStyleSheetHook('realtimestoptext', () => ({
  column: { alignItems: 'flex-end', marginLeft: 'auto' },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
}));

const delayText = (minutes: number) => {
  if (minutes === 0) return t('departure_on_time');
  return `${minutes > 0 ? '+' : '-'} ${Math.abs(minutes)}`;
};

const delayColor = (minutes: number) => {
  if (minutes === 0) return 'departure.realtimeLabel.default.text';
  return minutes > 0 ? 'departure.realtimeLabel.late.text' : 'departure.realtimeLabel.early.text';
};

/**
 * The planned time at a stop of a planned route, with the deviation below it, such as "on time" or "+ 3". Hidden from
 * screen readers, since the row's label contains both.
 */
export const RealtimeStopText = ({ step }: { step: GenericStepStop }) => {
  const styles = useStyles();
  const { delayInMinutes: delay, isServed } = step;
  return (
    <View aria-hidden style={styles.column}>
      <View style={styles.time}>
        <Text medium large strike={!isServed} color={isServed ? 'font.defaultColor' : 'font.redColor'}>
          {clockTime(step.timestamp)}
        </Text>
        {delay !== undefined && <Radar />}
      </View>
      {delay !== undefined && (
        <Text small medium color={delayColor(delay)}>
          {delayText(delay)}
        </Text>
      )}
    </View>
  );
};

import { StyleSheet, View } from 'react-native';
import type { StopPassage } from '@/backend/graphqlOperations';
import { GreenCheck } from '@/shared/icons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import {
  getRealtime,
  getTheoreticalDisplayTime,
  isArrivingNow,
  isDeparted,
  isRealtime,
  isSkipped,
  type WaitingTime,
} from './departures';
import { Radar } from './Radar';
import { dimmed } from './departure/dimmed';
import { tabularDigits } from './departure/tabularDigits';
import { ClockTime } from './departure/ClockTime';
import { memoised } from '@/shared/memoised';

interface Props {
  departure: StopPassage;
  opacity?: number;
  /** The compact form for cards. */
  showInWidget?: boolean;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
});

interface WaitProps extends WaitingTime {
  isNow: boolean;
  opacity: number;
  isCompact: boolean;
}

const Wait = memoised(({ hours, mins, isNow, opacity, isCompact }: WaitProps) => {
  const count = (figure: number, unit?: string) => (
    <>
      {figure}
      {unit && <Text small>{`\u00a0${unit}`}</Text>}
    </>
  );
  const hasMinutesUnit = !isCompact || hours === undefined;
  return (
    <Text medium large={!isCompact} style={[tabularDigits, dimmed(opacity)]}>
      {isNow && t(isCompact ? 'now_short' : 'now')}
      {!isNow && hours !== undefined && count(hours, t('rt_hour_label_short'))}
      {!isNow && hours !== undefined && mins !== 0 && ' '}
      {!isNow && mins !== 0 && count(mins, hasMinutesUnit ? t('rt_min_label_short') : undefined)}
    </Text>
  );
});

/** The minutes until a departure with live tracking, else its time in the timetable. */
export const MinuteDisplay = ({ departure, opacity = 1, showInWidget: isCompact = false }: Props) => {
  const isTracked = isRealtime(departure);
  if (isTracked && isDeparted(departure)) return <GreenCheck XL style={{ opacity }} />;
  if (!isTracked || isSkipped(departure)) {
    return (
      <ClockTime
        time={getTheoreticalDisplayTime(departure)}
        isStruck={isSkipped(departure)}
        isCompact={isCompact}
        opacity={opacity}
      />
    );
  }
  return (
    <View style={styles.line}>
      <Wait
        {...getRealtime(departure)}
        isNow={isArrivingNow(departure)}
        isCompact={isCompact}
        opacity={opacity}
      />
      <Radar />
    </View>
  );
};

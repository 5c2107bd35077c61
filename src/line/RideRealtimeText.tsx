import type { RealtimeStatus, RidePassage } from '@/backend/graphqlOperations';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Text, type TextProps } from '@/shared/Text';
import {
  isDeparted,
  isEarly,
  isLate,
  isSkipped,
  minutesBetween,
  plannedAndExpected,
} from '@/signs/departures';
import { t } from '@/utils/translate';

const useStyles = createStyleSheetHook('coloredtext', ({ departure }) => ({
  text: { fontFamily: 'OpenSans-Bold', marginLeft: 8 },
  ON_TIME: { color: departure.realtimeLabel.default.text },
  EARLY: { color: departure.realtimeLabel.early.text },
  LATE: { color: departure.realtimeLabel.late.text },
  CANCELLED: { color: departure.realtimeStatus.cancelled.text, textDecorationLine: 'line-through' },
}));

/** A text in the colour of the status, such as red for delays. */
export const ColoredText = ({ status, style, ...props }: TextProps & { status: RealtimeStatus }) => {
  const styles = useStyles();
  const look = status in styles ? styles[status as keyof typeof styles] : undefined;
  return <Text {...props} style={[styles.text, look, style]} />;
};

const deviationOf = (passage: RidePassage) => {
  const minutes = minutesBetween(...plannedAndExpected(passage));
  if (isLate(passage)) return { status: 'LATE', text: `+ ${minutes}` } as const;
  if (isEarly(passage)) return { status: 'EARLY', text: String(minutes) } as const;
  return { status: 'ON_TIME', text: t('departure_on_time') } as const;
};

/** The deviation from the timetable at a stop of a ride, such as "on time", "+ 3" or "-2". Empty if it is unknown. */
export const RideRealtimeText = ({ departure }: { departure: RidePassage }) => {
  const isUntracked = !departure.realtime || departure.realtimeStatuses?.includes('NOREALTIME');
  if (isSkipped(departure) || isUntracked) return null;
  const { status, text } = deviationOf(departure);
  return (
    <ColoredText small medium status={status} style={isDeparted(departure) && { opacity: 0.5 }}>
      {text}
    </ColoredText>
  );
};

import type { StopPassage } from '@/backend/graphqlOperations';
import { Text } from '@/shared/Text';
import type { ThemePath } from '@/shared/theme';
import { t } from '@/utils/translate';
import { getDeviation, isCancelled, isDeparted, isEarly, isLate, isRealtime } from '../departures';
import { dimmed } from './dimmed';
import { tabularDigits } from './tabularDigits';
import { memoised } from '@/shared/memoised';

const Words = memoised(({ text, color, opacity }: { text: string; color: ThemePath; opacity: number }) => (
  <Text small medium color={color} style={[tabularDigits, dimmed(opacity)]}>
    {text}
  </Text>
));

/**
 * The deviation from the timetable at a stop, such as "on time" or "+ 3", for rows that show clock times. For the
 * stops of a ride see `RideRealtimeText`, for planned routes `RealtimeStopText`.
 */
export const RealtimeText = ({ departure }: { departure: StopPassage }) => {
  if (!isRealtime(departure) || isCancelled(departure)) return null;
  const opacity = isDeparted(departure) ? 0.5 : 1;
  const minutes = getDeviation(departure);
  if (isEarly(departure)) {
    return <Words text={`- ${minutes}`} color="departure.realtimeLabel.early.text" opacity={opacity} />;
  }
  return isLate(departure) ? (
    <Words text={`+ ${minutes}`} color="departure.realtimeStatus.cancelled.text" opacity={opacity} />
  ) : (
    <Words text={t('departure_on_time')} color="departure.realtimeLabel.default.text" opacity={opacity} />
  );
};

import { Text } from '@/shared/Text';
import { dimmed } from './dimmed';
import { tabularDigits } from './tabularDigits';
import { memoised } from '@/shared/memoised';

interface Props {
  time: string;
  /** For cancelled departures. */
  isStruck: boolean;
  isCompact?: boolean;
  opacity: number;
}

export const ClockTime = memoised(({ time, isStruck, isCompact = false, opacity }: Props) => (
  <Text
    medium
    large={!isCompact}
    strike={isStruck}
    color={isStruck ? 'departure.realtimeStatus.cancelled.timestampText' : 'font.defaultColor'}
    style={[tabularDigits, dimmed(opacity)]}
  >
    {time}
  </Text>
));

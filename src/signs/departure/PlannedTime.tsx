import { memo } from 'react';
import { Text } from '@/shared/Text';
import { dimmed } from './dimmed';
import { figures } from './figures';

interface Props {
  time: string;
  /** Nobody will leave at that time. */
  isStruck: boolean;
  isCompact?: boolean;
  opacity: number;
}

export const PlannedTime = memo(({ time, isStruck, isCompact = false, opacity }: Props) => (
  <Text
    medium
    large={!isCompact}
    strike={isStruck}
    color={isStruck ? 'departure.realtimeStatus.cancelled.timestampText' : 'font.defaultColor'}
    style={[figures, dimmed(opacity)]}
  >
    {time}
  </Text>
));

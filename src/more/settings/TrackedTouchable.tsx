import { SafeTouchable, type SafeTouchableProps } from '@/shared/SafeTouchable';
import { logEvent } from '@/telemetry/analytics';

interface TrackedTouchableProps extends SafeTouchableProps {
  /** The id in the analytics event; without it nothing is logged. */
  id?: string;
}

export const TrackedTouchable = ({ id, onPress, ...touchable }: TrackedTouchableProps) => (
  <SafeTouchable
    {...touchable}
    onPress={event => {
      if (id) void logEvent(`PRESS_${id}`);
      onPress?.(event);
    }}
  />
);

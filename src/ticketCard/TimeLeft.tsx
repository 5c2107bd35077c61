import { Text } from '@/shared/Text';
import { getAccessibilityTimeRemainingLabel } from './activeTicketTiming';
import { getTimeRemainingText } from './ticketTexts';

export const TimeLeft = ({ until }: { until?: string | null }) => (
  <Text
    XL
    bold
    accessibilityRole="timer"
    accessibilityLiveRegion="polite"
    accessibilityLabel={getAccessibilityTimeRemainingLabel(until)}
    style={{ textAlign: 'right' }}
  >
    {getTimeRemainingText(until)}
  </Text>
);

import type { TextKey } from '@/utils/translate';

/** By the hour in the operator's time zone. */
export const greetingAt = (hour: number): TextKey => {
  if (hour < 4 || hour >= 18) return 'good_evening';
  return hour < 12 ? 'good_morning' : 'good_afternoon';
};

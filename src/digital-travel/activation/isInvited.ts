import { differenceInDays } from 'date-fns/differenceInDays';

interface Dismissals {
  count: number;
  /** In milliseconds since 1970. */
  latest?: number;
}

/** As the company has set it; where a value is missing, no number compares with it and the card stays away. */
interface DismissLimits {
  maxNumberOfDismisses?: number;
  numberOfDaysBetween?: number;
}

/** Whether the invitation is shown again after it was dismissed. */
export const isInvited = (
  { count, latest }: Dismissals,
  { maxNumberOfDismisses = NaN, numberOfDaysBetween = NaN }: DismissLimits,
  now = Date.now(),
) => count < maxNumberOfDismisses && (!latest || differenceInDays(now, latest) >= numberOfDaysBetween);

import { differenceInDays } from 'date-fns/differenceInDays';

interface Dismissals {
  count: number;
  /** In milliseconds since 1970. */
  latest?: number;
}

/** From the remote configuration. Without one of the values, the card isn't shown. */
interface DismissLimits {
  maxNumberOfDismisses?: number;
  numberOfDaysBetween?: number;
}

/** Whether to show the suggestion again after it was dismissed. */
export const isInvited = (
  { count, latest }: Dismissals,
  { maxNumberOfDismisses = NaN, numberOfDaysBetween = NaN }: DismissLimits,
  now = Date.now(),
) => count < maxNumberOfDismisses && (!latest || differenceInDays(now, latest) >= numberOfDaysBetween);

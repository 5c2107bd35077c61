import { differenceInDays } from 'date-fns/differenceInDays';

interface Dismissals {
  count: number;
  /** In milliseconds since 1970. */
  latest?: number;
}

/** As the company has set it; where a value is missing, no number compares with it and the card stays away. */
interface Patience {
  maxNumberOfDismisses?: number;
  numberOfDaysBetween?: number;
}

/** Whether who has put the invitation away some times sees it again. */
export const isInvited = (
  { count, latest }: Dismissals,
  { maxNumberOfDismisses = NaN, numberOfDaysBetween = NaN }: Patience,
  now = Date.now(),
) => count < maxNumberOfDismisses && (!latest || differenceInDays(now, latest) >= numberOfDaysBetween);

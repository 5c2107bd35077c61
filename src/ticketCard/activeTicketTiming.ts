import { differenceInMinutes, parseISO } from 'date-fns';
import { accessibilityReadHoursMinutesSeconds } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { getHoursMinutes } from './ticketTexts';

/** When something holds, as the server writes it. */
export interface Validity {
  validFrom?: string | null;
  validUntil?: string | null;
}

const momentOf = (text?: string | null) => parseISO(text ?? '');

/** The share of the time that has passed, in steps of a whole minute; above 1 when the time is over. */
export const getProgress = ({ validFrom, validUntil }: Validity) => {
  const start = momentOf(validFrom);
  const total = differenceInMinutes(momentOf(validUntil), start);
  // What holds for less than a minute has no steps.
  return total === 0 ? 0 : differenceInMinutes(new Date(), start) / total;
};

/** Fewer than two whole minutes are left, or none at all: from now on every second counts. */
export const isInLastMinute = ({ validUntil }: Pick<Validity, 'validUntil'>) =>
  differenceInMinutes(momentOf(validUntil), new Date()) < 2;

export const getAccessibilityTimeRemainingLabel = (validUntil?: string | null) => {
  const { hours, minutes, totalSeconds } = getHoursMinutes(momentOf(validUntil));
  return t('acc_products_tickets_time_remaining', {
    timeLeft: accessibilityReadHoursMinutesSeconds(hours, minutes, totalSeconds),
  });
};

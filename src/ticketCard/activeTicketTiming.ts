import { differenceInMinutes, parseISO } from 'date-fns';
import { accessibilityReadHoursMinutesSeconds } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { getHoursMinutes } from './ticketTexts';

/** ISO 8601. */
interface Validity {
  validFrom?: string | null;
  validUntil?: string | null;
}

const momentOf = (text?: string | null) => parseISO(text ?? '');

/** The part of the validity that has passed, in whole minutes; above 1 after its end. */
export const getProgress = ({ validFrom, validUntil }: Validity) => {
  const start = momentOf(validFrom);
  const total = differenceInMinutes(momentOf(validUntil), start);
  // For tickets that are valid for less than a minute.
  return total === 0 ? 0 : differenceInMinutes(new Date(), start) / total;
};

/** Whether fewer than two whole minutes are left: from then on the seconds are shown. */
export const isInLastMinute = ({ validUntil }: Pick<Validity, 'validUntil'>) =>
  differenceInMinutes(momentOf(validUntil), new Date()) < 2;

export const getAccessibilityTimeRemainingLabel = (validUntil?: string | null) => {
  const { hours, minutes, totalSeconds } = getHoursMinutes(momentOf(validUntil));
  return t('acc_products_tickets_time_remaining', {
    timeLeft: accessibilityReadHoursMinutesSeconds(hours, minutes, totalSeconds),
  });
};

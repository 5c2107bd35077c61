import { differenceInSeconds, parseISO } from 'date-fns';
import type { ProductInfo } from '@/backend/graphqlOperations';
import { getPropertyForLanguage, t } from '@/utils/translate';

/** The time left. `seconds` is the total duration, and negative after the end. */
export const getHoursMinutes = (until: Date) => {
  const totalSeconds = differenceInSeconds(until, new Date());
  const hours = Math.floor(totalSeconds / 3600);
  return { hours, minutes: Math.floor(totalSeconds / 60 - 60 * hours), totalSeconds };
};

/** For example "1 hour 5 min", and in the last minute "45 sec". */
export const getTimeRemainingText = (validUntil?: string | null) => {
  const { hours, minutes, totalSeconds } = getHoursMinutes(parseISO(validUntil ?? ''));
  // Tickets without an end have no remaining time.
  if (Number.isNaN(totalSeconds)) return '';
  if (totalSeconds < 60) return `${Math.max(0, totalSeconds)} ${t('seconds')}`;
  const rest = `${minutes} ${t('minutes')}`;
  return hours ? `${hours} ${t(hours === 1 ? 'hour' : 'hours')} ${rest}` : rest;
};

type DescriptionType = 'active' | 'bought' | 'buyable';

/** The product's description for the shop, for bought or for active tickets. */
export const getDescriptionsByType = (product: ProductInfo, type: DescriptionType) => {
  const short = product[`${type}ShortDescription`] ?? product.validity;
  const long = product[`${type}LongDescription`];
  return {
    shortDescription: (short && getPropertyForLanguage(short)) || '',
    longDescription: (long && getPropertyForLanguage(long)) || '',
  };
};

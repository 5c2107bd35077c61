import { differenceInSeconds, parseISO } from 'date-fns';
import type { ProductInfo } from '@/backend/graphqlOperations';
import { getPropertyForLanguage, t } from '@/utils/translate';

/** The time left until a moment; the seconds are the whole of it and fall below zero after it. */
export const getHoursMinutes = (until: Date) => {
  const totalSeconds = differenceInSeconds(until, new Date());
  const hours = Math.floor(totalSeconds / 3600);
  return { hours, minutes: Math.floor(totalSeconds / 60 - 60 * hours), totalSeconds };
};

/** "1 hour 5 min", and in the last minute "45 sec". */
export const getTimeRemainingText = (validUntil?: string | null) => {
  const { hours, minutes, totalSeconds } = getHoursMinutes(parseISO(validUntil ?? ''));
  // A ticket without an end has no time that runs out.
  if (Number.isNaN(totalSeconds)) return '';
  if (totalSeconds < 60) return `${Math.max(0, totalSeconds)} ${t('seconds')}`;
  const rest = `${minutes} ${t('minutes')}`;
  return hours ? `${hours} ${t(hours === 1 ? 'hour' : 'hours')} ${rest}` : rest;
};

export type DescriptionType = 'active' | 'bought' | 'buyable';

/** What a product says of itself while it is for sale, bought or in use. */
export const getDescriptionsByType = (product: ProductInfo, type: DescriptionType) => {
  const short = product[`${type}ShortDescription`] ?? product.validity;
  const long = product[`${type}LongDescription`];
  return {
    shortDescription: (short && getPropertyForLanguage(short)) || '',
    longDescription: (long && getPropertyForLanguage(long)) || '',
  };
};

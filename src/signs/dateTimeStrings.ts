import { format, isTodayInBelgium, isTomorrowInBelgium, type Moment } from '@/utils/dateUtils';
import { getLocaleForLanguage, t } from '@/utils/translate';
import type { Visualisation } from '@/shared/DateTimePicker';

export type { Visualisation };

const writeDate = (
  date: Moment,
  language: string | undefined,
  visualisation: Visualisation | undefined,
  pattern: string,
) => {
  if (isTodayInBelgium(date)) return t(visualisation === 'now' ? 'now' : 'today');
  if (isTomorrowInBelgium(date)) return t('tomorrow');
  return format(date, pattern, { locale: getLocaleForLanguage(language) });
};

/** The text of a date bar. "Now" is only used if the present moment was chosen. */
export const getDateString = (date: Moment, language?: string, visualisation?: Visualisation) =>
  writeDate(date, language, visualisation, 'dd/MM/yyyy');

/** The same for screen readers. */
export const getAccessibleDateString = (date: Moment, language?: string, visualisation?: Visualisation) =>
  writeDate(date, language, visualisation, 'EEEE dd MMMM yyyy');

export const getTimeString = (date: Moment) => format(date, 'H:mm');

/** With the date if it was another day, since the time alone would seem to be today's. */
export const getPastTimeString = (date: Moment) =>
  format(date, isTodayInBelgium(date) ? 'HH:mm' : 'HH:mm (dd/MM)');

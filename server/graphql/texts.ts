import type { TranslatedValue } from '@/backend/graphqlOperations';
import { locales, type InLanguages, type Language } from '../pages/page';
import { midnightOf, ZONE, type Day, type LocalName, type Moment } from '../world';

/** A local name as a translated text. */
export const translated = ({ nl, fr, en = nl }: LocalName): InLanguages => ({ nl, fr, en });

const inAllLanguages = <Made>(make: (language: Language) => Made): Record<Language, Made> => ({
  nl: make('nl'),
  fr: make('fr'),
  en: make('en'),
});

/** Joins texts in each language. */
export const joined = (...parts: (TranslatedValue | string)[]): InLanguages =>
  inAllLanguages(language =>
    parts.map(part => (typeof part === 'string' ? part : (part[language] ?? ''))).join(''),
  );

const formats = (options: Intl.DateTimeFormatOptions) =>
  inAllLanguages(language => new Intl.DateTimeFormat(locales[language], { timeZone: ZONE, ...options }));
const shortDates = formats({ day: '2-digit', month: '2-digit', year: 'numeric' });
const longDates = formats({ weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' });
const briefDates = formats({ weekday: 'short', day: 'numeric', month: 'short' });

/** For example "05/01/2027". */
export const shortDate = (moment: Moment): InLanguages =>
  inAllLanguages(language => shortDates[language].format(moment));

/** For example "Tuesday 5 January 2027", for screen readers. */
export const longDate = (moment: Moment): InLanguages =>
  inAllLanguages(language => longDates[language].format(moment));

/** For example "Tue 5 Jan". */
export const briefDay = (day: Day): InLanguages => {
  const noon = midnightOf(day) + 43_200_000;
  return inAllLanguages(language => briefDates[language].format(noon).replaceAll(/[.,]/g, ''));
};

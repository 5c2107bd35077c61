import type { TranslatedValue } from '@/backend/graphqlOperations';
import type { Day, LocalName, Moment } from '../world';
import { midnightOf } from '../world/time';

export type Texts = Required<Record<'nl' | 'fr' | 'en', string>>;
type Language = keyof Texts;

/** A name of the region, for all readers: English ones see what stands on the sign. */
export const translated = ({ nl, fr }: LocalName): Texts => ({ nl, fr, en: nl });

/** A text for each language, made by one function. */
export const inAllLanguages = (write: (language: Language) => string): Texts => ({
  nl: write('nl'),
  fr: write('fr'),
  en: write('en'),
});

/** Texts one behind the other. */
export const joined = (...parts: (TranslatedValue | string)[]): Texts =>
  inAllLanguages(language =>
    parts.map(part => (typeof part === 'string' ? part : (part[language] ?? ''))).join(''),
  );

const timeZone = 'Europe/Brussels';
const locales: Texts = { nl: 'nl-BE', fr: 'fr-BE', en: 'en-GB' };
const formats = (options: Intl.DateTimeFormatOptions) => ({
  nl: new Intl.DateTimeFormat(locales.nl, { timeZone, ...options }),
  fr: new Intl.DateTimeFormat(locales.fr, { timeZone, ...options }),
  en: new Intl.DateTimeFormat(locales.en, { timeZone, ...options }),
});
const shortDates = formats({ day: '2-digit', month: '2-digit', year: 'numeric' });
const longDates = formats({ weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' });
const briefDates = formats({ weekday: 'short', day: 'numeric', month: 'short' });
const clockTime = new Intl.DateTimeFormat('en-GB', {
  timeZone,
  hour: '2-digit',
  minute: '2-digit',
  hourCycle: 'h23',
});

/** "05/01/2027" */
export const shortDate = (moment: Moment): Texts =>
  inAllLanguages(language => shortDates[language].format(moment));

/** "Tuesday 5 January 2027", to be read aloud. */
export const longDate = (moment: Moment): Texts =>
  inAllLanguages(language => longDates[language].format(moment));

/** "Tue 5 Jan" */
export const briefDay = (day: Day): Texts => {
  const noon = midnightOf(day) + 43_200_000;
  return inAllLanguages(language => briefDates[language].format(noon).replaceAll(/[.,]/g, ''));
};

/** "08:15" */
export const timeOfDay = (moment: Moment): string => clockTime.format(moment);

import type { Locale } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { isDeveloperBuild } from './buildFlavour';
import type { en } from './texts/en';
import type { TextKey, Texts } from './texts/types';

export type { TextKey };
export type LanguageCode = 'nl' | 'fr' | 'en';

type English = typeof en;
type Names<Text> = Text extends `${string}%{${infer Name}}${infer Rest}` ? Name | Names<Rest> : never;
type Values<Name extends string> = Readonly<Record<Name, string | number>>;

/** The values for a text's placeholders. For a computed key they can't be checked: any are accepted. */
type ValuesFor<Key extends TextKey> = TextKey extends Key
  ? [values?: Values<string>]
  : [Names<English[Key]>] extends [never]
    ? []
    : [values: Values<Names<English[Key]>>];

type Source = {
  shouldShowTranslationKeys: () => boolean;
  getCurrentLanguage: () => LanguageCode | undefined;
};

/** Date formats are loaded with the texts of their language. */
const locales: Partial<Record<string, Locale>> = { en: enUS };

const tables: Record<LanguageCode, () => Promise<Texts>> = {
  nl: async () => (await import('./texts/nl')).nl,
  fr: async () => (await import('./texts/fr')).fr,
  en: async () => (await import('./texts/en')).en,
};

/** In a browser these are reduced to the texts of the first screens by `scripts/lib/firstTexts.mjs`. */
const firstTables: typeof tables = {
  nl: async () => (await import('./texts/first/nl')).nl,
  fr: async () => (await import('./texts/first/fr')).fr,
  en: async () => (await import('./texts/first/en')).en,
};

const fetchDates = async (language: LanguageCode) => {
  if (language === 'nl') locales.nl = (await import('date-fns/locale/nl')).nl;
  if (language === 'fr') locales.fr = (await import('date-fns/locale/fr')).fr;
};

let source: Source = {
  shouldShowTranslationKeys: () => false,
  getCurrentLanguage: () => undefined,
};
let texts: Partial<Texts> = {};
let hasAllTexts = false;
let locale: LanguageCode = 'en';

/** Called once at start: injects what lies on a higher floor. */
export const connectTranslation = (given: Source) => {
  source = given;
};

/** Languages whose texts are loaded completely. */
const known: Partial<Record<LanguageCode, Texts>> = {};
const fetchTexts = async (language: LanguageCode) => {
  if (known[language]) return known[language];
  const [table] = await Promise.all([tables[language](), fetchDates(language)]);
  return (known[language] = table);
};

export const setTexts = (language: LanguageCode, table: Texts) => {
  locale = language;
  texts = table;
  hasAllTexts = true;
};

/**
 * Loads a language and then shows it; the old texts stay until then. When two are chosen quickly, the last one wins,
 * whichever is loaded first.
 */
export const loadLanguage = async (language: LanguageCode) => {
  locale = language;
  const table = await fetchTexts(language);
  if (locale === language) setTexts(language, table);
};

/** Loads only the texts of the first screens. */
export const loadFirstTexts = async (language: LanguageCode) => {
  locale = language;
  const [table] = await Promise.all([firstTables[language](), fetchDates(language)]);
  if (locale === language && !hasAllTexts) texts = table;
};

/** Awaited before any later part of the app opens, since it may use any text. */
export const untilAllTexts = async (): Promise<void> => {
  if (hasAllTexts) return;
  await loadLanguage(locale);
  return untilAllTexts();
};

/** Loads all languages, so that a change of language shows at once. */
export const fetchLanguages = async () => {
  await Promise.all([untilAllTexts(), ...(Object.keys(tables) as LanguageCode[]).map(fetchTexts)]);
};

export const i18n = {
  get locale() {
    return locale;
  },
  set locale(language: LanguageCode) {
    const table = known[language];
    if (table) setTexts(language, table);
    // When this fails (a browser offline) the old texts stay until the next start.
    else loadLanguage(language).catch(() => undefined);
  },
};

/** The text in the current language, with its placeholders filled in. */
export const t = <Key extends TextKey>(key: Key, ...[values]: ValuesFor<Key>): string => {
  if (isDeveloperBuild && source.shouldShowTranslationKeys()) return key;
  const given: Partial<Values<string>> = values ?? {};
  return (texts[key] ?? key).replace(/%\{(\w+)\}/g, (_, name: string) => String(given[name] ?? ''));
};

/** For keys that are composed from data, such as a bank's refusal code. */
export const hasTranslationForKey = (key: string): key is TextKey => Object.hasOwn(texts, key);

/** Picks the current language from a server's text, or from any other value by language. */
export const getPropertyForLanguage = <Value extends { readonly [Language in LanguageCode]?: unknown }>(
  value: Value | null | undefined,
): Value[LanguageCode] | '' => (value ? value[source.getCurrentLanguage() ?? 'en'] : '');

export const getLocaleForLanguage = (language?: string): Locale => locales[language ?? 'en'] ?? enUS;

export const getLocaleForCurrent = () => getLocaleForLanguage(source.getCurrentLanguage());

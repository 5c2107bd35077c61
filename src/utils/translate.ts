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

/** A value for each placeholder of the text. Which ones a computed key needs, nobody knows: it may bring any. */
type ValuesFor<Key extends TextKey> = TextKey extends Key
  ? [values?: Values<string>]
  : [Names<English[Key]>] extends [never]
    ? []
    : [values: Values<Names<English[Key]>>];

type Source = {
  shouldShowTranslationKeys: () => boolean;
  getCurrentLanguage: () => LanguageCode | undefined;
};

/** How dates are written comes with the texts of a language. */
const locales: Partial<Record<string, Locale>> = { en: enUS };

const tables: Record<LanguageCode, () => Promise<Texts>> = {
  nl: async () => (await import('./texts/nl')).nl,
  fr: async () => (await import('./texts/fr')).fr,
  en: async () => (await import('./texts/en')).en,
};

/** In the browser these hold no more than the first screens say: `scripts/lib/firstTexts.mjs` sees to it. */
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

/** Hands in, once at start, what the texts depend on but cannot reach from here. */
export const connectTranslation = (given: Source) => {
  source = given;
};

/** The languages that have arrived as a whole. */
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
 * Fetches a language's texts and shows them from then on; the old ones stay until then. Of two languages chosen
 * shortly after each other the last one wins, whichever arrives first.
 */
export const loadLanguage = async (language: LanguageCode) => {
  locale = language;
  const table = await fetchTexts(language);
  if (locale === language) setTexts(language, table);
};

/** For the start: what the first screens say. */
export const loadFirstTexts = async (language: LanguageCode) => {
  locale = language;
  const [table] = await Promise.all([firstTables[language](), fetchDates(language)]);
  if (locale === language && !hasAllTexts) texts = table;
};

/** For each part of the app that is fetched later, since it may say anything. */
export const untilAllTexts = async () => {
  while (!hasAllTexts) await loadLanguage(locale);
};

/** Has every language at hand, so that one that is chosen shows at once. */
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
    // Offline in a browser the old texts stay; the next start fetches the chosen ones.
    else loadLanguage(language).catch(() => undefined);
  },
};

/** The text of a key in the language shown, its placeholders filled in. */
export const t = <Key extends TextKey>(key: Key, ...[values]: ValuesFor<Key>): string => {
  if (isDeveloperBuild && source.shouldShowTranslationKeys()) return key;
  const given: Partial<Values<string>> = values ?? {};
  return (texts[key] ?? key).replace(/%\{(\w+)\}/g, (_, name: string) => String(given[name] ?? ''));
};

/** For keys made from data, such as a bank's refusal code. */
export const hasTranslationForKey = (key: string): key is TextKey => Object.hasOwn(texts, key);

/** A server's text, or anything else kept by language, in the traveller's language. */
export const getPropertyForLanguage = <Value extends { readonly [Language in LanguageCode]?: unknown }>(
  value: Value | null | undefined,
): Value[LanguageCode] | '' => (value ? value[source.getCurrentLanguage() ?? 'en'] : '');

export const getLocaleForLanguage = (language?: string): Locale => locales[language ?? 'en'] ?? enUS;

export const getLocaleForCurrent = () => getLocaleForLanguage(source.getCurrentLanguage());

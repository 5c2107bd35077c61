import { enUS } from 'date-fns/locale/en-US';
import { fr as frenchDates } from 'date-fns/locale/fr';
import { en } from './texts/en';
import { fr } from './texts/fr';
import { nl } from './texts/nl';
import {
  connectTranslation,
  getLocaleForCurrent,
  getLocaleForLanguage,
  getPropertyForLanguage,
  hasTranslationForKey,
  i18n,
  loadLanguage,
  t,
  type LanguageCode,
} from './translate';

const connect = (build: string, currentLanguage?: LanguageCode) =>
  connectTranslation({
    build,
    shouldShowTranslationKeys: () => true,
    getCurrentLanguage: () => currentLanguage,
  });

beforeEach(async () => {
  connect('prod');
  await loadLanguage('en');
});

const tab = () => t('acc_tab', { currentTabNumber: 1, amountOfTabs: 3 });

it.each([
  ['dev', 'acc_tab'],
  ['alpha', 'acc_tab'],
  ['beta', 'Tab 1 of 3'],
  ['prod', 'Tab 1 of 3'],
])('shows keys in place of texts when asked in a %s build: %s', (build, text) => {
  connect(build);
  expect(tab()).toBe(text);
});

it('fills in values as they are', () => {
  expect(t('acc_routeplanner_delete_recent_stop_label', { stop: "Café $& %{stop} $'" })).toBe(
    "Clear Café $& %{stop} $'",
  );
});

it('does not compile without a known key and all its values', () => {
  // @ts-expect-error an unknown key
  expect(t('acc_tabs')).toBe('acc_tabs');
  // @ts-expect-error no values
  expect(t('acc_tab')).toBe('Tab  of ');
  // @ts-expect-error a value is missing
  expect(t('acc_tab', { currentTabNumber: 1 })).toBe('Tab 1 of ');
});

it('keeps the old texts until the new ones have arrived', async () => {
  i18n.locale = 'nl';
  expect(i18n.locale).toBe('nl');
  expect(t('dutch')).toBe(en.dutch);
  await loadLanguage('nl');
  expect(t('dutch')).toBe(nl.dutch);
});

it('shows the language that was chosen last', async () => {
  await Promise.all([loadLanguage('nl'), loadLanguage('fr')]);
  expect(t('dutch')).toBe(fr.dutch);
});

it('knows which keys made from data have a text', () => {
  const known = ['adyen_refusal_12', 'adyen_refusal_999', 'toString'].filter(hasTranslationForKey);
  expect(known).toEqual(['adyen_refusal_12']);
});

it("gives a server's text in the traveller's language alone", () => {
  const stop = { nl: 'Markt', fr: 'Marché', en: 'Market' };
  expect(getPropertyForLanguage(stop)).toBe('Market');
  connect('prod', 'fr');
  expect(getPropertyForLanguage(stop)).toBe('Marché');
  expect(getPropertyForLanguage({ nl: 'Markt' })).toBeUndefined();
  expect(getPropertyForLanguage(undefined)).toBe('');
});

it('writes dates in the language, English when it is not one of ours', async () => {
  await loadLanguage('fr');
  expect([getLocaleForLanguage('fr'), getLocaleForLanguage('de'), getLocaleForLanguage()]).toEqual([
    frenchDates,
    enUS,
    enUS,
  ]);
  connect('prod', 'fr');
  expect(getLocaleForCurrent()).toBe(frenchDates);
});

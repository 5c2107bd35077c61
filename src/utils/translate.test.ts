import { enUS } from 'date-fns/locale/en-US';
import { fr as frenchDates } from 'date-fns/locale/fr';
import * as buildFlavour from './buildFlavour';
import { en } from './texts/en';
import { fr } from './texts/fr';
import { nl } from './texts/nl';
import {
  connectTranslation,
  fetchLanguages,
  getLocaleForCurrent,
  getLocaleForLanguage,
  getPropertyForLanguage,
  hasTranslationForKey,
  i18n,
  loadLanguage,
  t,
  type LanguageCode,
} from './translate';

const flavour = jest.replaceProperty(buildFlavour, 'isDeveloperBuild', false);

const connect = (currentLanguage?: LanguageCode) =>
  connectTranslation({
    shouldShowTranslationKeys: () => true,
    getCurrentLanguage: () => currentLanguage,
  });

beforeEach(async () => {
  flavour.replaceValue(false);
  connect();
  await loadLanguage('en');
});

it('shows keys in place of texts when asked, but never to travellers', () => {
  const tab = () => t('acc_tab', { currentTabNumber: 1, amountOfTabs: 3 });
  expect(tab()).toBe('Tab 1 of 3');
  flavour.replaceValue(true);
  expect(tab()).toBe('acc_tab');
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

it('shows a language at once when it has been fetched before', async () => {
  await fetchLanguages();
  i18n.locale = 'fr';
  expect([t('dutch'), getLocaleForLanguage('fr')]).toEqual([fr.dutch, frenchDates]);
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
  connect('fr');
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
  connect('fr');
  expect(getLocaleForCurrent()).toBe(frenchDates);
});

it('begins with what the first screens say, and has every text before any other part of the app shows', async () => {
  jest.resetModules();
  jest.doMock('./texts/first/nl', () => ({ nl: { today: nl.today } }));
  // oxlint-disable-next-line typescript/consistent-type-imports -- as at a start
  const start: typeof import('./translate') = require('./translate');
  await start.loadFirstTexts('nl');
  expect([start.t('today'), start.t('tomorrow')]).toEqual([nl.today, 'tomorrow']);
  await start.untilAllTexts();
  expect(start.t('tomorrow')).toBe(nl.tomorrow);
});

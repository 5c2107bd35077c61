import type { ActiveProduct } from '@/backend/graphqlOperations';
import { connectTranslation, loadLanguage, type LanguageCode } from '@/utils/translate';
import { splitActiveProducts } from './active/activeProducts';
import { getAccessibilityTimeRemainingLabel, getProgress, isInLastMinute } from './activeTicketTiming';
import { getNotificationIdForTicket, isNotificationIdForActiveTicket } from './expiry/expiryNotifications';
import { mostBoughtProduct } from './lists/mostBoughtProduct';
import { stillAwaited } from './prediction/stillAwaited';
import { localPriceFormatter, localPriceFormatterCents } from './priceFormatters';
import { ProductsReducer, productsActions, type Purchase } from './store';
import { getDescriptionsByType, getTimeRemainingText } from './ticket/ticketTexts';

const now = Date.parse('2027-01-01T10:00:00Z');
const at = (seconds: number) => new Date(now + seconds * 1000).toISOString();

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  [250, undefined, '€ 2,50'],
  [100_000, undefined, '€ 1000,00'],
  [1000 / 3, undefined, '€ 3,33'],
  [250, 0, '€ 3'],
  [-150, undefined, '€ -1,50'],
])('%d cents with %s decimals read "%s"', (cents, decimals, text) => {
  expect(localPriceFormatterCents(cents, decimals)).toBe(text);
  expect(localPriceFormatter(cents / 100, decimals)).toBe(text);
});

test('running tickets come newest first, a used one counts as such after its last moment, and removed ones are gone', () => {
  const ticket = (id: string, from: number, until: number): ActiveProduct => ({
    id,
    validFrom: at(from),
    validUntil: at(until),
  });
  const tickets = [
    ticket('early', -7200, 60),
    ticket('late', -60, 0),
    ticket('used', -3600, -1),
    ticket('put away', -60, 60),
    { id: 'endless', validFrom: at(-9000), validUntil: null },
  ];
  const { activeProducts, expiredProducts } = splitActiveProducts(tickets, ['put away']);
  expect(activeProducts.map(({ id }) => id)).toEqual(['late', 'early', 'endless']);
  expect(expiredProducts.map(({ id }) => id)).toEqual(['used']);
});

const bought = (id: string, amount?: number, travellers = 1) =>
  ({ product: { id }, amount, travellers }) as Purchase;

test.each([
  ['nothing', [], undefined],
  ['other tickets', [bought('PR1', 9)], undefined],
  ['a tie', [bought('ML', 2), bought('M60'), bought('M60', 1, 3)], bought('M60', 1, 3)],
  ['the most', [bought('ML', 5), bought('M60', 1), bought('ML', 1, 2)], bought('ML', 1, 2)],
])('%s among the purchases', (_, purchases, offered) => {
  expect(mostBoughtProduct(purchases)).toEqual(offered);
});

test.each<[number, string, string, string]>([
  [-10, '0 sec', '0 seconds left', '0 sec'],
  [1, '1 sec', '1 second left', '1 sec'],
  [60, '1 min', '1 minute left', '1 min'],
  [3599, '59 min', '59 minutes left', '59 min'],
  [3600, '1 hour 0 min', '1 hour and 0 minutes left', '1 uur 0 min'],
  [7260, '2 hours 1 min', '2 hours and 1 minute left', '2 uur 1 min'],
  [90_000, '25 hours 0 min', '25 hours and 0 minutes left', '25 uur 0 min'],
])('%d seconds read "%s"', async (seconds, text, spoken, dutch) => {
  const read = async (language: LanguageCode) => {
    connectTranslation({ getCurrentLanguage: () => language, shouldShowTranslationKeys: () => false });
    await loadLanguage(language);
    return getTimeRemainingText(at(seconds));
  };
  expect(await read('nl')).toBe(dutch);
  expect(await read('en')).toBe(text);
  expect(getAccessibilityTimeRemainingLabel(at(seconds))).toBe(spoken);
});

test('progress goes by whole minutes, and the last stretch begins under two', () => {
  expect(getProgress({ validFrom: at(-1799), validUntil: at(1801) })).toBe(29 / 60);
  expect(getProgress({ validFrom: at(-10), validUntil: at(20) })).toBe(0);
  expect([120, 119, -500].map(seconds => isInLastMinute({ validUntil: at(seconds) }))).toEqual([
    false,
    true,
    true,
  ]);
});

test('a product without a short description falls back on its validity, a long one on nothing', () => {
  const text = (en: string) => ({ nl: en, fr: en, en });
  expect(getDescriptionsByType({ id: 'ML', validity: text('60 minutes') }, 'active')).toEqual({
    shortDescription: '60 minutes',
    longDescription: '',
  });
});

test('signing out forgets the account, a start forgets requests, and the phone keeps its own', () => {
  const prediction = {
    lastActivatedTimestamp: at(0),
    activatingProductsCounter: 1,
    expectedActiveProducts: 1,
  };
  const before = [
    productsActions.setSavedLicensePlate('1-abc-234'),
    productsActions.addProductToBlacklist('used'),
    productsActions.addProductToPurchaseHistory(bought('ML')),
    productsActions.setActiveProductsPrediction(prediction),
    productsActions.setBoughtProducts([]),
    productsActions.setIsActivatingProduct(true),
  ].reduce(ProductsReducer, undefined);
  expect(ProductsReducer(before, { type: 'BOOT' })).toMatchObject({
    isActivatingProduct: false,
    boughtProducts: undefined,
    activeProductsPrediction: prediction,
    purchases: [bought('ML')],
  });
  expect(ProductsReducer(before, { type: 'LOG_OUT' })).toMatchObject({
    savedLicensePlate: '1-ABC-234',
    activeProductBlacklist: ['used'],
    activeProductsPrediction: undefined,
    purchases: [],
  });
});

test.each([
  ['none has come', 30, 3, 2],
  ['one has come', 30, 4, 1],
  ['more are there than awaited', 30, 6, 0],
  ['a minute is over', 61, 3, 0],
])('of two awaited tickets, when %s', (_, secondsAgo, listed, awaited) => {
  expect(stillAwaited({ since: at(-secondsAgo), expected: 5 }, listed)).toBe(awaited);
});

test('the reminder of a ticket is known by its end, and told from all others', () => {
  const id = getNotificationIdForTicket({ validUntil: '2027-01-01T10:00:00Z' });
  expect(id).toBe('1038797600');
  expect([id, 10001, 10003].map(isNotificationIdForActiveTicket)).toEqual([true, false, false]);
});

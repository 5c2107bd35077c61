import { isComplete, isValidPivexCard, pivexProviders, type CardForm } from './cardNumbers';
import { refusalText, wayOnFrom } from './refusals';

test.each([
  ['6298521002003004124', true],
  ['6298521002003004125', false],
  ['629852100200300412', false],
  ['62985210020030041A4', false],
])('%s is a card: %s', (number, isValid) => {
  expect(isValidPivexCard(number)).toBe(isValid);
});

const birthDate = new Date('1994-05-17');
const [ravelo, zerl] = pivexProviders;
const empty: CardForm = { isLong: false, shortNumber: '', longNumber: '', birthDate };

test.each<[string, Partial<CardForm>, boolean]>([
  ['five digits', { shortNumber: '04124' }, true],
  ['a letter among them', { shortNumber: '0412A' }, false],
  ['no birthday', { shortNumber: '04124', birthDate: undefined }, false],
  ['the short number alone where the long one is asked', { isLong: true, shortNumber: '04124' }, false],
  ['the whole number', { isLong: true, provider: ravelo, longNumber: '1002003004124' }, true],
  ['that of another issuer', { isLong: true, provider: zerl, longNumber: '1002003004124' }, false],
])('%s', (_, form, isEnough) => {
  expect(isComplete({ ...empty, ...form })).toBe(isEnough);
});

test.each([
  ['SUBSCRIPTIONS_NOT_UNIQUE', 'more digits', 'say so', 'link_subscription_error_check_input'],
  ['SUBSCRIPTIONS_INVALID_BIRTHDATE', 'more digits', 'say so', 'link_subscription_error_check_input'],
  ['SUBSCRIPTIONS_NRN_NEEDED', 'read the card', 'read the card', undefined],
  ['SUBSCRIPTIONS_SERVICE_UNAVAILABLE', 'say so', 'say so', 'link_subscription_error_unknown'],
  ['SUBSCRIPTIONS_PIVEX_NOT_FOUND', 'say so', 'say so', undefined],
  [undefined, 'say so', 'say so', undefined],
])('refused with %s', (code, afterShort, afterLong, text) => {
  expect([wayOnFrom(code, false), wayOnFrom(code, true), refusalText(code)]).toEqual([
    afterShort,
    afterLong,
    text,
  ]);
});

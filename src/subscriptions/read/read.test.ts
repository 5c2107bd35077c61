import { ApolloError } from '@apollo/client/errors';
import { GraphQLError } from 'graphql';
import { logEvent } from '@/telemetry/analytics';
import { getCardData, ScanError } from './cardData';
import { handleLinkSubscriptionError } from './linkError';
import { digitsOf, formatRegistryNumber } from './registryNumber';

jest.mock('@/telemetry/analytics', () => ({ logEvent: jest.fn(), captureException: jest.fn() }));
jest.mock('@/store/storeRef', () => ({ getState: () => ({ preferences: { featureTogglesV2: {} } }) }));

const card = {
  card_number: '006298521002003004124',
  provider: 'Ravelo',
  card_expiry_date: '31.12.2030',
  serial_number: 'SECRET',
};

test('takes from a card what a link needs', () => {
  expect(getCardData({ card })).toEqual({
    pivex: '6298521002003004124',
    cardProvider: 'Ravelo',
    expirationDate: '2030-12-31',
    serialNumber: 'SECRET',
  });
  expect(() => getCardData({ card: { ...card, card_number: '' } })).toThrow(ScanError);
  expect(() => getCardData(null)).toThrow(ScanError);
  for (const date of ['2030-12-31', '31.13.2030', undefined])
    expect(() => getCardData({ card: { ...card, card_expiry_date: date } })).toThrow('date');
});

const refused = (code?: string) =>
  new ApolloError({ graphQLErrors: [new GraphQLError('No', { extensions: code ? { code } : {} })] });

test.each<[string, unknown, string, string]>([
  ['nothing', undefined, '', 'SUBSCRIPTIONS_GENERAL_UNKNOWN_ERROR'],
  ['a read without data', new ScanError(), 'ZERL', 'SUBSCRIPTIONS_SCAN_ERROR'],
  ['no network', new ApolloError({ networkError: new Error() }), '', 'SUBSCRIPTIONS_SERVICE_UNAVAILABLE'],
  ['a fault of ours', new SyntaxError('SECRET'), '', 'SUBSCRIPTIONS_GENERAL_UNKNOWN_ERROR'],
  ['no code', refused(), 'Ravelo', 'SUBSCRIPTIONS_GENERAL_UNKNOWN_ERROR'],
  ['a railway card', refused('SUBSCRIPTIONS_NRN_NEEDED'), 'Ze rl', 'SUBSCRIPTIONS_NRN_NEEDED'],
  ['another card', refused('SUBSCRIPTIONS_NRN_NEEDED'), 'WOV', 'SUBSCRIPTIONS_PIVEX_NOT_FOUND'],
  ['our own', refused('SUBSCRIPTIONS_NRN_NEEDED'), 'RAVELO', 'SUBSCRIPTIONS_RAVELO_PIVEX_NOT_FOUND'],
  [
    'our unknown',
    refused('SUBSCRIPTIONS_PIVEX_NOT_FOUND'),
    'De Ravelo',
    'SUBSCRIPTIONS_RAVELO_PIVEX_NOT_FOUND',
  ],
  ['any other code', refused('X'), 'ZERC', 'X'],
])('%s', (_, error, provider, code) => {
  expect(handleLinkSubscriptionError(error, provider)).toBe(code);
  // Data from the card must not be logged.
  expect(JSON.stringify(jest.mocked(logEvent).mock.calls)).not.toContain('SECRET');
});

test('a registry number gets its signs with the digits that follow them', () => {
  const typed = Array.from('94051700143', (_, index) =>
    formatRegistryNumber('94051700143'.slice(0, index + 1)),
  );
  expect(typed.slice(1, 8)).toEqual([
    '94',
    '94.0',
    '94.05',
    '94.05.1',
    '94.05.17',
    '94.05.17-0',
    '94.05.17-00',
  ]);
  expect(typed.at(-1)).toBe('94.05.17-001.43');
  expect(formatRegistryNumber('94.05.17-001.43 9')).toBe('94.05.17-001.43');
  expect(digitsOf('94.05.17-001.43')).toBe('94051700143');
});

import { Platform } from 'react-native';
import type { ContractInUse, LoadedContract, Tariff } from './records';
import {
  inUseTariffToActiveProducts,
  loadedTariffToBoughtProduct,
  parseTolviaDate,
  tariffListToTolviaBuyableProducts,
} from './TolviaMapper';

const tariff: Tariff = {
  tariffId: 7,
  name: 'City',
  tariffDescription: 'All of it',
  available: true,
  travelDuration: 60,
  articles: [
    { articleId: 1, articleCode: 'A', price: 100, nbOfTicket: 1 },
    { articleId: '7', articleCode: 'B', price: 900, nbOfTicket: 10 },
  ],
};
const contract: LoadedContract = {
  contractSerialNumber: 'C1',
  remainingTicket: 1,
  endDateUsage: 'Mar 5, 2024 11:59:59 PM',
  inUseIndicator: false,
  maximumNumberOfPassenger: 1,
  tariff,
};

test.each([
  ['Mar 5, 2024 01:30:00 PM', '2024-03-05T12:30:00.000Z'],
  ['Mar 5, 2024 13:30:00', '2024-03-05T12:30:00.000Z'],
  ['Jul 5, 2024 12:05:00 AM', '2024-07-04T22:05:00.000Z'],
  [0, '2001-01-01T00:00:00.000Z'],
  // After a leap day, and in a year without one.
  [731_635_200, '2024-03-09T00:00:00.000Z'],
  [757_382_400, '2025-01-01T00:00:00.000Z'],
])('the partner writes %s for %s', (written, moment) => {
  expect(parseTolviaDate(written).toISOString()).toBe(moment);
});

test('in the hour that the end of summer time repeats, a ticket has just been activated', () => {
  const read = (now: string, written: string) => {
    jest.useFakeTimers({ now: Date.parse(now) });
    const moment = parseTolviaDate(written).toISOString();
    jest.useRealTimers();
    return moment;
  };
  const [first, second] = ['Oct 31, 2027 02:30:00 AM', 'Oct 31, 2027 02:40:00 AM'];
  expect(read('2027-10-31T00:31:00Z', first)).toBe('2027-10-31T00:30:00.000Z');
  expect(read('2027-10-31T01:41:00Z', second)).toBe('2027-10-31T01:40:00.000Z');
  // An hour later the first meaning is in the past.
  expect(read('2027-10-31T01:41:00Z', first)).toBe('2027-10-31T00:30:00.000Z');
});

test.each([['2024-03-05'], [null], [undefined]])('of %s nothing is known, so it is now', written => {
  expect(Math.abs(parseTolviaDate(written).getTime() - Date.now())).toBeLessThan(1000);
});

test('a tariff is sold as its own article, else as its first', () => {
  const sold = (articles: Tariff['articles']) =>
    tariffListToTolviaBuyableProducts({ nbEmptyContracts: 3, tariffList: [{ ...tariff, articles }] })[0]
      ?.productInfo;
  expect(sold(tariff.articles)).toMatchObject({ articleCode: 'B', price: 900, nrOfTickets: 10 });
  expect(sold([{ articleId: 1, articleCode: 'A' }])).toMatchObject({
    articleCode: 'A',
    price: 0,
    nrOfTickets: 1,
  });
  expect(() => sold([])).toThrow('Unable to map, no article for tariff');
  expect(tariffListToTolviaBuyableProducts({ nbEmptyContracts: 3 })).toEqual([]);
});

test('what is used up is not listed, and Android writes the end an hour late', () => {
  const endOn = (os: typeof Platform.OS) => {
    jest.replaceProperty(Platform, 'OS', os);
    return loadedTariffToBoughtProduct([{ ...contract, remainingTicket: 0 }, contract]).map(
      ({ expires }) => expires,
    );
  };
  expect(endOn('android')).toEqual(['2024-03-05T21:59:59.000Z']);
  expect(endOn('ios')).toEqual(['2024-03-05T22:59:59.000Z']);
});

test.each<[number | undefined, string | undefined, object | undefined]>([
  [3, 'RV', { scanType: 'QRCODE', data: 'rv' }],
  [1, 'ZERL', { scanType: 'BASE64', data: 'picture' }],
  [4, 'WOV', { scanType: 'QRCODE', data: 'unknown-qr-contents' }],
  [2, 'QUVA', undefined],
  [undefined, 'RV', undefined],
  [9, undefined, undefined],
])('a ticket checked by network %s is shown as %s', (eventNetworkId, pto, code) => {
  const inUse: ContractInUse = {
    contractSerialNumber: 'C1',
    firstValidationDate: 'Mar 5, 2024 01:30:00 PM',
    eventNetworkId,
    tariff,
  };
  const record = {
    contractSerialNumber: 'C1',
    raveloInspectionElements: [{ barcode: 'rv' }],
    zercInspectionElements: [{ barcode: 'picture', 'ticket-number': 'T', 'product-id': 'P' }],
  };
  const [ticket] = inUseTariffToActiveProducts([inUse], [record]);
  expect(ticket).toMatchObject({
    activatedForPto: pto,
    validUntil: '2024-03-05T13:30:00.000Z',
    ticketNr: 'T',
  });
  expect(ticket?.code && { scanType: ticket.code.scanType, data: ticket.code.data }).toEqual(code);
  expect(inUseTariffToActiveProducts([inUse])[0]?.code).toBeUndefined();
});

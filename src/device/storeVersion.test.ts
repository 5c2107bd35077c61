import { serviceStorage } from './storage';
import { findStoreVersion } from './storeVersion';

const mockStored = new Map<string, string>();
jest.mock('./storage', () => ({
  serviceStorage: {
    getString: (key: string) => mockStored.get(key),
    set: (key: string, value: string) => void mockStored.set(key, value),
  },
}));

jest.useFakeTimers({ now: new Date('2027-01-05T08:20:00+01:00'), doNotFake: ['setTimeout'] });

const inStore = { version: '28.15.0', trackViewUrl: 'https://apps.example/ravelo' };
const found = { version: '28.15.0', url: 'https://apps.example/ravelo' };
const ask = jest.spyOn(globalThis, 'fetch');
const answer = (results: object[]) =>
  ask.mockResolvedValueOnce({ text: async () => JSON.stringify({ results }) } as Response);

test('the store is asked once a day, and again if it gave no version', async () => {
  ask.mockRejectedValueOnce(new TypeError('Network request failed'));
  await expect(findStoreVersion()).rejects.toThrow();
  answer([]);
  expect(await findStoreVersion()).toBeUndefined();
  answer([inStore]);
  expect(await findStoreVersion()).toEqual(found);
  expect(await findStoreVersion()).toEqual(found);
  expect(ask).toHaveBeenCalledTimes(3);

  jest.setSystemTime(new Date('2027-01-06T06:00:00+01:00'));
  answer([{ ...inStore, version: '28.16.0' }]);
  expect(await findStoreVersion()).toEqual({ ...found, version: '28.16.0' });
});

test('a damaged record is asked for anew', async () => {
  serviceStorage.set('store-version', '{"askedAt":');
  answer([inStore]);
  expect(await findStoreVersion()).toEqual(found);
});

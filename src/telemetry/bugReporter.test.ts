import { show } from './bugReporter';

const mockOpened = jest.fn();
jest.mock('@/device/browser', () => ({ openPage: async (address: string) => mockOpened(address) }));
jest.mock('@/config/remoteConfig', () => ({
  getConfig: () => ({}),
  getContactFormUrl: () => ({ en: 'https://help.example/en', nl: 'https://help.example/nl' }),
}));

let mockOrigin: string | undefined;
jest.mock('@/config/localNetwork', () => ({ localOrigin: () => mockOrigin }));

test.each([
  ['the local network', undefined],
  ['consent', 'http://localhost:4000'],
])('without %s the form of the website opens', async (_, origin) => {
  mockOrigin = origin;
  mockOpened.mockClear();
  await show('light');
  expect(mockOpened.mock.calls).toEqual([['https://help.example/en']]);
});

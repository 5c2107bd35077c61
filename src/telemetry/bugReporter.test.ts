import { show } from './bugReporter';

const mockOpened = jest.fn();
jest.mock('@/device/browser', () => ({ openPage: async (address: string) => mockOpened(address) }));
jest.mock('@/config/remoteConfig', () => ({
  getConfig: () => ({}),
  getContactFormUrl: () => ({ en: 'https://help.example/en', nl: 'https://help.example/nl' }),
}));

test('without the local network a phone opens the form of the website', async () => {
  await show('light');
  expect(mockOpened.mock.calls).toEqual([['https://help.example/en']]);
});

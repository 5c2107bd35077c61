import { MMKVStorage } from '@/device/storage';
import { changeSaved, stateStorage } from './stateStorage';

const KEY = 'state';
const save = (purchases: string[], theme: string) =>
  JSON.stringify({ products: JSON.stringify({ purchases }), preferences: JSON.stringify({ theme }) });

test('a sign-out clears what another page has saved of the account, and nothing else', async () => {
  await stateStorage.setItem(KEY, save([], 'auto'));
  // Meanwhile another tab buys a ticket and changes the theme.
  MMKVStorage.set(KEY, save(['day ticket'], 'dark'));
  changeSaved(KEY, saved => ({ ...saved, products: { purchases: [] }, followYourRide: {} }));
  await stateStorage.setItem(KEY, save([], 'auto'));
  expect(MMKVStorage.getString(KEY)).toBe(save([], 'dark'));
});

import type { KeyValueStore } from '../storage/stores';
import { keepInOrder } from './order';

/** A keychain that can't remove anything while it is locked, and the storage beside it. */
const createPhone = () => {
  const items = new Map<string, string>();
  const marks = new Map<string, string | boolean>();
  const phone = { items, isLocked: false };
  const keychain = {
    getItem: async (key: string) => items.get(key) ?? null,
    setItem: async (key: string, value: string) => {
      // A slow write must not overtake a removal that was requested after it.
      await new Promise(resolve => setTimeout(resolve, 5));
      items.set(key, value);
    },
    removeItem: async (key: string) => {
      if (phone.isLocked) throw new Error('The keychain is locked');
      items.delete(key);
    },
  };
  const memory: KeyValueStore = {
    set: (key, value) => void marks.set(key, value),
    getBoolean: key => (marks.has(key) ? marks.get(key) === true : undefined),
    getString: () => undefined,
    delete: key => void marks.delete(key),
    clearAll: () => marks.clear(),
  };
  return { ...phone, phone, start: () => keepInOrder(keychain, memory, 1) };
};

beforeEach(() => void jest.spyOn(console, 'warn').mockReturnValue());

test('lets calls take effect in the order in which they were made', async () => {
  const { items, start } = createPhone();
  const store = start();
  void store.setItem('token', 'old');
  void store.removeItem('token');
  expect(await store.getItem('token')).toBeNull();
  void store.removeItem('token');
  await store.setItem('token', 'new');
  expect([...items]).toEqual([['token', 'new']]);
});

test('finishes at the next start the removal that failed, and never gives the value back', async () => {
  const { items, phone, start } = createPhone();
  await start().setItem('token', 'old');
  phone.isLocked = true;
  await start().removeItem('token');
  expect(items.size).toBe(1);

  expect(await start().getItem('token')).toBeNull();
  phone.isLocked = false;
  expect(await start().getItem('token')).toBeNull();
  expect(items.size).toBe(0);
});

test('counts a value as removed though the app was closed before the removal had its turn', async () => {
  const { start } = createPhone();
  const store = start();
  await store.setItem('token', 'old');
  void store.setItem('other', 'slow');
  void store.removeItem('token');
  expect(await start().getItem('token')).toBeNull();
});

test('keeps the value of a login that follows a failed removal', async () => {
  const { phone, start } = createPhone();
  const store = start();
  await store.setItem('token', 'old');
  phone.isLocked = true;
  const removal = store.removeItem('token');
  await store.setItem('token', 'new');
  phone.isLocked = false;
  await removal;
  expect(await start().getItem('token')).toBe('new');
});

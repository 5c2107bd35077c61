import { earlierStorage, MMKVStorage, mmkvStorage, tabStorage } from './storage';

test('keeps texts and booleans apart, and answers nothing for the other kind', async () => {
  MMKVStorage.set('flag', true);
  expect([MMKVStorage.getBoolean('flag'), MMKVStorage.getString('flag')]).toEqual([true, undefined]);
  await mmkvStorage.setItem('flag', 'true');
  expect([MMKVStorage.getBoolean('flag'), await mmkvStorage.getItem('flag')]).toEqual([undefined, 'true']);
  MMKVStorage.delete('flag');
  expect(MMKVStorage.getString('flag')).toBeUndefined();
});

test('goes on with what finds no room any more until the page closes', () => {
  MMKVStorage.set('state', 'old');
  const isFull = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  MMKVStorage.set('state', 'new');
  expect(MMKVStorage.getString('state')).toBe('new');
  isFull.mockRestore();
  expect(localStorage.getItem('store/state')).toBe('old');
  MMKVStorage.delete('state');
  expect(MMKVStorage.getString('state')).toBeUndefined();
});

test('forgets what it and earlier versions held after a reset, and nothing else of the page', async () => {
  localStorage.setItem('earlier/state', 'from long ago');
  localStorage.setItem('phone', '{}');
  MMKVStorage.set('state', 'now');
  expect(await earlierStorage.getItem('state')).toBe('from long ago');

  MMKVStorage.clearAll();
  expect(MMKVStorage.getString('state')).toBeUndefined();
  expect(await earlierStorage.getItem('state')).toBeNull();
  expect(localStorage.getItem('phone')).toBe('{}');
});

test('keeps what only concerns one tab from the others', () => {
  tabStorage.set('alarm', 'set');
  expect(tabStorage.getString('alarm')).toBe('set');
  expect(JSON.stringify(localStorage)).not.toContain('alarm');
});

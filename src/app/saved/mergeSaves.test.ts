import { mergeSaves } from './mergeSaves';

const save = (state: Record<string, object>) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(state).map(([name, slice]) => [name, JSON.stringify(slice)])),
  );

test('a page changes what it changed itself, and nothing that another page did', () => {
  const before = {
    preferences: { theme: 'auto', minutes: true, day: 1 },
    search: { recents: ['a'] },
    line: {},
  };
  const here = { ...before, preferences: { theme: 'dark', minutes: true } };
  const there = {
    ...before,
    preferences: { theme: 'light', minutes: false, day: 1 },
    search: { recents: ['b'] },
  };
  expect(mergeSaves(save(before), save(here), save(there))).toBe(
    save({ preferences: { theme: 'dark', minutes: false }, search: { recents: ['b'] }, line: {} }),
  );
});

test('a first save beside that of another page adds what is missing there', () => {
  expect(mergeSaves(undefined, save({ line: { seen: 1 } }), save({ stop: { seen: 2 } }))).toBe(
    save({ stop: { seen: 2 }, line: { seen: 1 } }),
  );
});

import { gql } from '@apollo/client/core';
import { MMKVStorage } from '@/device/storage';
import { openSavedCache } from './savedCache';
import { serialise } from './serialise';

const KEY = 'graphql-cache';

const profileQuery = gql`
  query {
    profile {
      email
      isBeta
      stops {
        id
        date
      }
    }
  }
`;
const stop = (id: string) => ({ __typename: 'Stop', id, date: '04/01/2027' });
const profile = { __typename: 'Profile', email: 'ann@example.org', isBeta: false, stops: [stop('1')] };
const routesQuery = gql`
  query Routes($to: String) {
    routeResults(to: $to) {
      id
    }
  }
`;

beforeEach(() => {
  jest.useFakeTimers();
  MMKVStorage.clearAll();
});
afterEach(() => jest.useRealTimers());

test.each(['{"ROOT_QUERY":{"profile', '[]', '5', '{"ROOT_QUERY":"text"}'])(
  'a damaged copy (%s) is thrown away',
  async text => {
    jest.spyOn(console, 'warn').mockImplementation();
    MMKVStorage.set(KEY, text);
    const cache = await openSavedCache();
    expect([cache.extract(), MMKVStorage.getString(KEY)]).toEqual([{}, undefined]);
  },
);

test('the next start knows the answers of this one, except route searches', async () => {
  const cache = await openSavedCache();
  cache.writeQuery({ query: profileQuery, data: { profile } });
  const routeResults = [{ __typename: 'RouteResult', id: 'a' }];
  cache.writeQuery({ query: routesQuery, variables: { to: 'home' }, data: { routeResults } });
  await jest.advanceTimersByTimeAsync(3000);

  const next = await openSavedCache();
  expect(next.readQuery({ query: profileQuery })).toEqual({ profile });
  expect(next.readQuery({ query: routesQuery, variables: { to: 'home' } })).toBeNull();
  expect(next.extract()).toHaveProperty(['RouteResult:{"id":"a"}']);
});

test('nothing of the user stays behind once the cache is emptied, even while it is being saved', async () => {
  const cache = await openSavedCache();
  cache.writeQuery({ query: profileQuery, data: { profile } });
  jest.advanceTimersByTime(1000); // the save has begun
  await cache.reset({ discardWatches: true });
  await jest.advanceTimersByTimeAsync(3000);
  expect(MMKVStorage.getString(KEY) ?? '').not.toContain('ann@example.org');
});

test('pages of one browser keep the answers of each other, until one of them signs out', async () => {
  const [one, other] = [await openSavedCache(), await openSavedCache()];
  const write = (cache: typeof one, field: string) =>
    cache.writeQuery({ query: gql(`{ ${field} { id } }`), data: { [field]: { id: field } } });
  const saved = async () => {
    await jest.advanceTimersByTimeAsync(3000);
    return Object.keys((await openSavedCache()).extract().ROOT_QUERY ?? {}).filter(
      key => key !== '__typename',
    );
  };
  write(one, 'bought');
  await saved();
  write(other, 'active');
  await saved();
  write(one, 'used');
  expect(await saved()).toEqual(['bought', 'active', 'used']);

  write(other, 'late');
  await one.reset();
  expect(await saved()).toEqual([]);

  write(one, 'next');
  await saved();
  write(other, 'later');
  jest.advanceTimersByTime(1000); // the save has begun
  await one.reset();
  expect(await saved()).toEqual([]);
});

test('a new answer about the profile or a line replaces lists and keeps the rest', async () => {
  const cache = await openSavedCache();
  cache.writeQuery({ query: profileQuery, data: { profile: { ...profile, stops: [stop('1'), stop('2')] } } });
  const lineQuery = (members: string) => gql(`{ line { id date colors { ${members} } } }`);
  const line = { __typename: 'Line', id: '1', date: '04/01/2027' };
  const write = (members: string, colors: object) =>
    cache.writeQuery({ query: lineQuery(members), data: { line: { ...line, colors } } });
  write('back fore', { back: 'red', fore: 'white' });
  write('back', { back: 'blue' });
  cache.writeQuery({
    query: gql`
      {
        profile {
          email
          stops {
            id
            date
          }
        }
      }
    `,
    data: { profile: { __typename: 'Profile', email: profile.email, stops: [stop('2')] } },
  });
  expect(cache.readQuery({ query: profileQuery })).toEqual({ profile: { ...profile, stops: [stop('2')] } });
  expect(cache.readQuery({ query: lineQuery('back fore') })).toMatchObject({
    line: { colors: { back: 'blue', fore: 'white' } },
  });
});

test('a full cache loses first what nothing points to, then old answers, the oldest first', async () => {
  jest.useRealTimers();
  const ref = (id: string) => ({ __ref: id });
  const text = 'x'.repeat(100);
  const records = {
    ROOT_QUERY: { 'stop(1)': ref('Old'), profile: ref('Profile'), 'stop(2)': ref('New') },
    Old: { text },
    Profile: { text, home: ref('Home') },
    Home: { text },
    LooseOld: { text },
    LooseNew: { text },
    New: { text },
  };
  const kept = async (limit: number) => {
    const saved = await serialise(records, limit);
    expect(saved.length).toBeLessThanOrEqual(limit);
    return Object.keys(JSON.parse(saved)).slice(1); // without the root
  };
  expect(await kept(10_000)).toHaveLength(6);
  expect(await kept(750)).toEqual(['Old', 'Profile', 'Home', 'LooseNew', 'New']);
  expect(await kept(500)).toEqual(['Profile', 'Home', 'New']);
  expect(await kept(50)).toEqual([]);
});

import { createNetwork } from './network';

// The repository's root also contains an index.html.
const network = createNetwork({ webRoot: '.', control: false });
afterAll(async () => (await network).close());

test.each([
  ['cannot be read', '/stop/%'],
  ['leaves its folder', '/stop/303011%2F..'],
  ['ends with a broken question', '/ride/a/b?x=%'],
  ['looks like a hidden file', '/.nothing'],
  ['has a doubled slash', '//stop//303011?x=//'],
  ['is endless', `/stop/${'x'.repeat(5000)}`],
])('a browser gets the app at an address that %s, and may guess nothing about its type', async (_, url) => {
  const { statusCode, headers } = await (await network).inject({ url, headers: { accept: 'text/html' } });
  expect([statusCode, headers['x-content-type-options']]).toEqual([200, 'nosniff']);
});

test('no browser keeps a personal answer, and no other site learns where somebody came from', async () => {
  const answers = [
    { url: '/', headers: { accept: 'text/html' } },
    { url: '/mailbox' },
    { url: '/graphql', method: 'POST', payload: { query: '{ __typename }' } },
  ] as const;
  const kept: unknown[] = [];
  for (const question of answers) {
    const { headers } = await (await network).inject(question);
    expect(headers['referrer-policy']).toBe('no-referrer');
    kept.push(headers['cache-control']);
  }
  expect(kept).toEqual(['no-cache', 'no-store', 'no-store']);
});

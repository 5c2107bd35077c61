import { createNetwork } from '../network';
import { createWorld } from '../world';
import type { CommandInput, CommandName } from './commands';

const world = createWorld();
const network = createNetwork({ webRoot: 'server', control: true, world });
afterAll(async () => (await network).close());

const post = async (url: string, payload: object, headers = {}) =>
  (await network).inject({ method: 'POST', url, payload, headers: { host: 'localhost:4000', ...headers } });
const control = async <Name extends CommandName>(name: Name, input: CommandInput<Name>) =>
  (await post(`/control/${name}`, input ?? {})).json();
const ask = (query: string) =>
  post('/graphql', { operationName: 'Nearby', query: `query Nearby { ${query} }` });
const stop = 'stop(input: { stopId: "303011" }) { id }';

afterEach(() => control('reset', {}));

test('spoils as many answers as asked for, then lets the truth through', async () => {
  await control('fault', { on: 'Nearby', answer: 'fail', code: 'NOT_FOUND', status: 404, meta: { left: 2 } });
  await control('fault', { on: 'Nearby', answer: 'empty', times: 2 });
  expect((await ask(stop)).json().errors[0].extensions).toEqual({
    code: 'NOT_FOUND',
    status: 404,
    meta: { left: 2 },
  });
  expect((await ask(stop)).json()).toEqual({ data: { stop: null } });
  expect((await ask('found: search(input: { query: "a" }) { __typename }')).json()).toEqual({
    data: { found: [] },
  });
  expect((await ask(stop)).json()).toEqual({ data: { stop: { id: '303011' } } });
});

test('refuses a token that would be good', async () => {
  await control('fault', { on: '/auth0', answer: 'fail', status: 403, code: 'invalid_grant' });
  const answer = await post('/auth0/refresh', { refreshToken: 'any' });
  expect([answer.statusCode, answer.json().error]).toEqual([403, 'invalid_grant']);
});

test('the journal holds what came, without what opens an account', async () => {
  await post('/auth0/refresh', { refreshToken: 'secret-1' }, { authorization: 'secret-2' });
  await post('/collect/crashes', { message: 'Oh' });
  const input = { stopId: '303011', fetchReason: 'FOCUS' };
  await post(
    '/graphql',
    { operationName: 'Stop', query: '{ __typename }', variables: { input } },
    { os: 'ios' },
  );

  const all = await control('journal', {});
  expect(JSON.stringify(all)).not.toContain('secret-');
  expect(await control('journal', { of: '/collect' })).toMatchObject([{ body: { message: 'Oh' } }]);
  expect(await control('journal', { of: 'Stop' })).toMatchObject([
    { fetchReason: 'FOCUS', headers: { os: 'ios' }, body: { input } },
  ]);
});

test('a path out of a folder, or an endlessly deep text, is refused or ignored', async () => {
  const path = await (
    await network
  ).inject({ url: '/phone/..%2f..%2fmain.ts', headers: { accept: 'text/html' } });
  expect(path.statusCode).toBe(404);
  const deep = await (
    await network
  ).inject({
    method: 'POST',
    url: '/collect/x',
    headers: { 'content-type': 'application/json' },
    payload: '['.repeat(100_000) + ']'.repeat(100_000),
  });
  expect(deep.statusCode).toBe(204);
});

test('the clock stands where it was set', async () => {
  const now = '2027-10-31T01:30:00.000Z';
  expect(await control('clock', { now, rate: 0 })).toEqual({ now, rate: 0 });
  expect(world.clock.now()).toBe(Date.parse(now));
});

test.each([
  ['a page of another site', { origin: 'http://elsewhere.example' }],
  ['a name that leads here from outside', { host: 'elsewhere.example' }],
  ['another machine on the same network', { host: '10.0.0.5:4000' }],
])('%s may change nothing, however it writes the address', async (_, headers) => {
  for (const url of ['/control/reset', '/%63ontrol/reset', '//control/%72eset'])
    expect((await post(url, {}, headers)).statusCode).toBe(403);
});

test('nobody has control through a proxy, which stands on this machine, too', async () => {
  process.env.PUBLIC_HOST = 'travel.example';
  const answers = [await post('/control/reset', {}), await post('/%63ontrol/reset', {})];
  delete process.env.PUBLIC_HOST;
  expect(answers.map(({ statusCode }) => statusCode)).toEqual([403, 403]);
});

test('a network without the switch has no control at all', async () => {
  const closed = await createNetwork({ webRoot: 'server', control: false, world });
  const answer = await closed.inject({ method: 'POST', url: '/control/reset', payload: {} });
  await closed.close();
  expect(answer.statusCode).toBe(404);
});

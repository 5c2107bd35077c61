import { SignJWT } from 'jose';
import { localIds } from '@/config/localNetwork';
import { createNetwork } from '../network';
import { createWorld } from '../world';

const world = createWorld();
const network = createNetwork({ webRoot: 'server', control: false, world });
afterAll(async () => (await network).close());

const get = async (url: string, headers = {}) => (await network).inject({ url, headers });
const post = async (url: string, payload: object | string, headers = {}) =>
  (await network).inject({ method: 'POST', url, payload, headers });

test('the configuration points at whoever was asked, in the one content type that the app takes', async () => {
  const answer = await get('/mobile-app/prd.json', { host: '10.0.0.5:4000' });
  expect(answer.headers['content-type']).toBe('application/json');
  expect(answer.json()).toMatchObject({
    bffEndpoints: { P: 'http://10.0.0.5:4000' },
    auth0: { domain: 'http://10.0.0.5:4000' },
  });
});

test('behind a proxy that speaks https the configuration does, too', async () => {
  process.env.PUBLIC_HOST = 'travel.example';
  const answer = await get('/mobile-app/prd.json', { host: 'travel.example', 'x-forwarded-proto': 'https' });
  delete process.env.PUBLIC_HOST;
  expect(answer.json().bffEndpoints.P).toBe('https://travel.example');
});

test('a consent is told to whom it belongs, once it was answered', async () => {
  const address = `/consent/v1/preferencecenters/${localIds.preferenceCentre}`;
  const { analytics, location } = localIds.consents;
  const offered = (await get(`${address}/preferences`)).json().Purposes;
  expect(offered).toHaveLength(5);

  await post('/request/v1/consentreceipts', {
    identifier: 'a-phone',
    purposes: [{ Id: analytics }, { Id: location, TransactionType: 'WITHDRAWN' }, { Id: 'made-up' }],
  });
  const answersOf = async (identifier: string) => {
    const { Purposes } = (await get(`${address}/datasubjects/preferences`, { identifier })).json();
    return Purposes.map((one: { Id: string; TransactionStatus: string }) => [one.Id, one.TransactionStatus]);
  };
  expect(await answersOf('a-phone')).toEqual([
    [analytics, 'ACTIVE'],
    [location, 'WITHDRAWN'],
  ]);
  expect(await answersOf('another-phone')).toEqual([]);
});

describe('the vehicle stream', () => {
  const vehicle = () => {
    world.clock.set(Date.parse('2027-01-05T09:00:00+01:00'));
    return world.vehiclesOnTheRoad()[0]!;
  };
  const tokenFor = async (exp: number, key?: string) => {
    const { vehicleLocationStreamKey } = (await get('/mobile-app/prd.json')).json();
    const claims = new SignJWT({ iss: 'persistent-phone', exp }).setProtectedHeader({
      alg: 'HS256',
      typ: 'JWT',
    });
    return claims.sign(new TextEncoder().encode(key ?? vehicleLocationStreamKey));
  };

  test('tells where the vehicle is', async () => {
    const { vehicleNumber, ride } = vehicle();
    const token = await tokenFor(world.clock.now() + 30_000);
    const app = await network;
    const answer = await app.inject({
      url: `/vehicle/${vehicleNumber}?token=${token}`,
      payloadAsStream: true,
    });
    expect(answer.headers['content-type']).toBe('text/event-stream');
    const stream = answer.stream();
    const first = await new Promise<Buffer>(resolve => stream.once('data', resolve));
    stream.destroy();
    const line = String(first).split('\n')[0]!;
    expect(line.slice(0, 6)).toBe('data: ');
    expect(JSON.parse(line.slice(6))).toMatchObject({ tripId: ride.id, timestamp: expect.any(Number) });
  });

  test.each([
    ['a token that has run out', -1, undefined, '', 401],
    ['a forged token', 30_000, 'another key', '', 401],
    ['a vehicle that is not on the road', 30_000, undefined, '0', 404],
  ])('refuses %s', async (_, lifetime, key, otherVehicle, status) => {
    const { vehicleNumber } = vehicle();
    const token = await tokenFor(world.clock.now() + lifetime, key);
    const answer = await get(`/vehicle/${otherVehicle || vehicleNumber}?token=${token}`);
    expect(answer.statusCode).toBe(status);
  });
});

test.each([
  ['broken JSON', '/oauth/token', '{"grant_type":', 400],
  ['a list where a record belongs', '/auth0/refresh', '[1,2]', 403],
  ['nothing', '/request/v1/consentreceipts', 'null', 400],
  ['too much', '/graphql', JSON.stringify({ query: `{${'a{'.repeat(200_000)}` }), 413],
  ['a deeply nested question', '/graphql', JSON.stringify({ query: `{${'a{'.repeat(90_000)}` }), 400],
  ['no question at all', '/graphql', '{"query":5}', 400],
])('%s is refused and harms nobody', async (_, url, body, status) => {
  const accept = 'application/graphql-response+json, application/json';
  const answer = await post(url, body, { accept, 'content-type': 'application/json' });
  expect(answer.statusCode).toBe(status);
  expect((await get('/mobile-app/dev.json')).statusCode).toBe(200);
});

test.each([
  '/pages/../../package.json',
  '/pages/%2e%2e/%2e%2e/package.json',
  '/content-images/..%2f..%2findex.ts',
])('%s leads out of no folder', async url => {
  const answer = await get(url);
  expect(answer.statusCode).toBeGreaterThanOrEqual(400);
});

import { createClock, createWorld } from '../world';
import { createAccounts, createTokens } from '.';

const clock = createClock();
const world = createWorld({ clock });
const accounts = createAccounts(world);
const hour = 3_600_000;
afterEach(() => {
  clock.reset();
  accounts.reset();
});

test('an access token opens its account while the clock allows it, and nothing else does', async () => {
  const tokens = createTokens(clock, accounts);
  tokens.lifetime = 2 * 3600;
  const { access_token, id_token } = await tokens.issue('auth0|ravelo0001');
  const [head, body] = access_token.split('.');

  expect((await tokens.accountOf(access_token))?.id).toBe('auth0|ravelo0001');
  expect(await tokens.accountOf(id_token)).toBeUndefined();
  expect(await tokens.accountOf(`${head}.${body}.${id_token.split('.')[2]}`)).toBeUndefined();
  expect(await createTokens(clock, accounts).accountOf(access_token)).toBeUndefined();
  clock.set(clock.now() + 3 * hour);
  expect(await tokens.accountOf(access_token)).toBeUndefined();
});

test('one account can be brought back without touching the others', () => {
  const [first, second] = accounts.all();
  const favorites = [...first!.stopIds];
  expect(favorites.length).toBeGreaterThan(1);
  expect(favorites.every(id => world.stop(id))).toBe(true);

  first!.stopIds.pop();
  second!.stopIds.push('303011');
  accounts.reset(first!.id);
  expect(accounts.find(first!.id)!.stopIds).toEqual(favorites);
  expect(accounts.find(second!.id)!.stopIds).toEqual(['303011']);

  accounts.close(first!.id);
  expect(accounts.find(first!.id)).toBeUndefined();
  accounts.reset(first!.id);
  expect(accounts.all()[0]!.id).toBe(first!.id);
});

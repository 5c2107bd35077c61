import { createHash } from 'node:crypto';
import { hostname } from 'node:os';
import { localIds } from '@/config/localNetwork';
import { createNetwork } from '../../network';
import { createWorld } from '../../world';

const verifier = 'a-proof-key-that-only-the-app-knows-until-it-shows-it';
const request = {
  response_type: 'code',
  client_id: localIds.loginClient,
  redirect_uri: 'http://localhost/login/return',
  state: 'of-this-app',
  code_challenge: createHash('sha256').update(verifier).digest('base64url'),
  code_challenge_method: 'S256',
  ui_locales: 'en',
};

const world = createWorld();
const network = createNetwork({ webRoot: 'server', control: true, world });
afterAll(async () => (await network).close());

const post = async (url: string, payload: object, headers = {}) =>
  (await network).inject({ method: 'POST', url, payload, headers: { host: 'localhost', ...headers } });

const logIn = async (fields: Record<string, string>, query: Partial<Record<string, string>> = {}) => {
  const answer = await (
    await network
  ).inject({
    method: 'POST',
    url: '/authorize',
    query: { ...request, ...query },
    payload: new URLSearchParams(fields).toString(),
    headers: { host: 'localhost', 'content-type': 'application/x-www-form-urlencoded' },
  });
  const code = new URL(answer.headers.location ?? 'none:').searchParams.get('code') ?? '';
  return { ...answer, code };
};
const exchange = (code: string, fields = {}) =>
  post('/oauth/token', {
    grant_type: 'authorization_code',
    code,
    code_verifier: verifier,
    redirect_uri: request.redirect_uri,
    ...fields,
  });

const someone = { account: 'auth0|ravelo0001' };

test('a login gives tokens once, to the one who asked for it', async () => {
  const { code, headers } = await logIn(someone);
  expect(headers.location).toContain('http://localhost/login/return?code=');
  expect(headers.location).toContain('state=of-this-app');

  const tokens = (await exchange(code)).json();
  const claims = JSON.parse(Buffer.from(tokens.id_token.split('.')[1], 'base64url').toString());
  expect(claims).toMatchObject({ sub: someone.account, email: 'noor@ravelo.example' });
  expect((await exchange(code)).statusCode).toBe(403);

  const stolen = await logIn(someone);
  expect((await exchange(stolen.code, { code_verifier: 'guessed' })).statusCode).toBe(403);
});

test("an account's consents are told to its owner alone, and changed by nobody else", async () => {
  const { access_token } = (await exchange((await logIn(someone)).code)).json();
  const answer = async (identifier: string, headers = {}) => {
    const purposes = [{ Id: localIds.consents.travelInformation }];
    const sent = await post('/request/v1/consentreceipts', { identifier, purposes }, headers);
    const url = `/consent/v1/preferencecenters/${localIds.preferenceCentre}/datasubjects/preferences`;
    const read = await (await network).inject({ url, headers: { identifier, ...headers } });
    return [sent.statusCode, read.statusCode];
  };
  const authorization = `Bearer ${access_token}`;
  expect(await answer(someone.account)).toEqual([401, 401]);
  expect(await answer('auth0|ravelo0002', { authorization })).toEqual([401, 401]);
  expect(await answer(someone.account, { authorization })).toEqual([201, 200]);
});

test('a refresh token stays the same until it is revoked', async () => {
  const tokens = (await exchange((await logIn(someone)).code)).json();
  const renew = () => post('/auth0/refresh', { refreshToken: tokens.refresh_token });
  expect((await renew()).json().refresh_token).toBe(tokens.refresh_token);
  await post('/oauth/revoke', { token: tokens.refresh_token });
  const refusal = await renew();
  expect(refusal.statusCode).toBe(403);
  expect(refusal.json().error).toBe('invalid_grant');
});

test('signing up opens an account, or says what is missing', async () => {
  const signUp = (email: string) =>
    logIn({ givenName: '<b>Lou</b>', familyName: 'Peeters', email }, { action: 'signup' });
  expect((await signUp('nobody')).statusCode).toBe(400);
  expect((await signUp('lou@ravelo.example')).code).not.toBe('');
  const list = await (
    await network
  ).inject({ url: '/authorize', query: request, headers: { host: 'localhost' } });
  expect(list.body).toContain('&lt;b&gt;Lou&lt;/b&gt;');
});

test('a website that leads its own name here reads neither accounts nor post', async () => {
  const read = async (url: string, host: string) =>
    (await (await network).inject({ url, query: request, headers: { host } })).statusCode;
  for (const url of ['/authorize', '/mailbox', '/login/return', '/']) {
    expect(await read(url, 'elsewhere.example')).toBe(403);
    expect(await read(url, 'localhost.elsewhere.example:4000')).toBe(403);
  }
  const own = `${hostname().split('.')[0]}.local:4000`;
  for (const host of ['localhost:4000', '192.168.1.20:4000', '[fe80::1]:4000', own, own.toUpperCase()])
    expect(await read('/mailbox', host)).toBe(200);
});

test.each<[string, Partial<Record<string, string>>]>([
  ['another site', { redirect_uri: 'https://elsewhere.example/login/return' }],
  ['another app', { client_id: 'unknown' }],
  ['no proof key', { code_challenge: '' }],
])('a login for %s goes nowhere', async (_, fault) => {
  const answer = await logIn(someone, fault);
  expect(answer.statusCode).toBe(400);
  expect(answer.headers.location).toBeUndefined();
});

import { logout, untilRevoked } from '@/account/accountApi';
import * as keychain from '@/account/keychain';
import { store } from '@/app/store';
import { publish } from '@/utils/pubSub';
import { parse, print, type DocumentNode } from 'graphql';
import { gql } from '@apollo/client/core';
import { getApolloClient, initApollo } from './apollo';
import { askDirectly } from './askDirectly';
import { connectBackend } from './dependencies';
import {
  BoughtProductsDocument,
  RevokeVoucherDocument,
  SearchDocument,
  StopDocument,
  WidgetsDocument,
} from './graphqlOperations';

const mockReport = jest.fn();
jest.mock('@/telemetry/analytics', () => ({
  captureException: (error: Error) => mockReport(error),
  logEvent: jest.fn(),
  setUserId: jest.fn(),
}));

type Answer = { status?: number; body: unknown };

/** The requests that the backend and the identity provider received; below, their answers. */
let sent: { name: string; token?: string }[];
let answerRefresh: () => Promise<Answer>;
let answerRevocation: () => Promise<Answer>;
let answerTickets: () => Promise<Answer>;
let answerSearch: () => Promise<Answer>;
let graphqlErrors: object[] | undefined;

const respond = ({ status = 200, body }: Answer) => ({
  ok: status < 400,
  status,
  headers: new Headers({ 'content-type': 'application/json' }),
  text: async () => (typeof body === 'string' ? body : JSON.stringify(body)),
  json: async () => body,
});

globalThis.fetch = jest.fn(async (address: string, { headers, body }: any) => {
  const { operationName } = JSON.parse(body);
  const name = operationName ?? address.slice(address.lastIndexOf('/') + 1);
  sent.push({ name, token: headers.authorization });
  if (name === 'refresh' || name === 'token') return respond(await answerRefresh());
  if (name === 'revoke') return respond(await answerRevocation());
  if (name === 'ActiveProducts') return respond(await answerTickets());
  if (name === 'Search') return respond(await answerSearch());
  return respond({ body: { data: {}, errors: name === 'CustomEvent' ? undefined : graphqlErrors } });
}) as any;

const tokenFor = (hours: number, name = 'ann') => {
  const claims = { sub: name, exp: Math.round(Date.now() / 1000 + hours * 3600) };
  return `head.${btoa(JSON.stringify(claims))}.seal`;
};
const signIn = (accessToken?: string, refreshToken?: string) => {
  if (accessToken) keychain.setAccessToken(accessToken);
  if (refreshToken) keychain.setRefreshToken(refreshToken);
};

/** An answer that arrives when the test resolves it. */
const held = () => {
  let finish = (_answer: Answer) => {};
  const answer = new Promise<Answer>(resolve => (finish = resolve));
  return { answer, finish };
};

const ask = (query: DocumentNode) => getApolloClient().query({ query, fetchPolicy: 'no-cache' });
const settled = () => new Promise(resolve => setTimeout(resolve, 20));
const logoutReason = () => store.getState().device.latestLogoutReason;
const tokenSentWith = (name: string) => sent.findLast(request => request.name === name)?.token;

beforeAll(async () => {
  jest.spyOn(console, 'error').mockImplementation(); // the app's log of the failures made here
  connectBackend({ ...keychain, logout, updateRecent: () => {} });
  publish('remote-config', { auth0: { domain: 'login.example', clientId: 'app' } } as any);
  await initApollo();
});

beforeEach(async () => {
  await keychain.reset('USER_TRIGGERED');
  store.dispatch({ type: 'SET_LATEST_LOGOUT_REASON', payload: undefined });
  sent = [];
  graphqlErrors = undefined;
  answerRefresh = async () => ({ body: { access_token: tokenFor(24, 'new') } });
  answerRevocation = async () => ({ body: {} });
  answerTickets = async () => ({ body: { data: {} } });
  mockReport.mockClear();
});

const COULD_NOT = 'Could not refresh auth0 tokens.';
const WITHOUT = 'Attempted to perform query/mutation BoughtProducts without credentials.';
const refuse = async (): Promise<Answer> => ({ status: 403, body: { error: 'invalid_grant' } });
const offline = async () => Promise.reject(new TypeError('offline'));

describe('the token that an operation is sent with', () => {
  const [fresh, ageing, expired] = [tokenFor(13.01), tokenFor(12.99), tokenFor(-1)];
  const renewed = expect.stringContaining(btoa('{"sub":"new"').slice(0, 12));
  const documents = { Stop: StopDocument, Widgets: WidgetsDocument, BoughtProducts: BoughtProductsDocument };
  type Given = { access?: string; refresh?: string; answer?: typeof answerRefresh };
  type Expected = { token?: unknown; error?: string; reason?: string };
  const empty = async () => ({ body: {} });
  const rubbish = async () => ({ body: { access_token: 'rubbish' } });
  const firewall = async () => ({ status: 403, body: '<h1>Forbidden</h1>' });
  const refresh = 'r';

  test.each<[keyof typeof documents, string, Given, Expected]>([
    ['Stop', 'expired: none, and nobody waits', { access: expired, refresh }, {}],
    ['Stop', 'unreadable: none', { access: 'rubbish' }, {}],
    ['Stop', 'ageing', { access: ageing, refresh }, { token: ageing }],
    ['Widgets', 'signed out: none', {}, {}],
    ['Widgets', 'ageing: a new one', { access: ageing, refresh }, { token: renewed }],
    ['BoughtProducts', '13 hours left', { access: fresh, refresh }, { token: fresh }],
    ['BoughtProducts', 'less than 13 hours left: a new one', { access: ageing, refresh }, { token: renewed }],
    ['BoughtProducts', 'signed out', {}, { error: WITHOUT }],
    [
      'BoughtProducts',
      'no refresh token',
      { access: ageing },
      { error: COULD_NOT, reason: 'REFRESH_TOKEN_UNDEFINED' },
    ],
    [
      'BoughtProducts',
      'refused',
      { access: ageing, refresh, answer: refuse },
      { token: ageing, reason: 'REFRESH_ERROR_403' },
    ],
    ['BoughtProducts', 'answered without one', { access: ageing, refresh, answer: empty }, { token: ageing }],
    [
      'BoughtProducts',
      'answered with rubbish',
      { access: ageing, refresh, answer: rubbish },
      { token: ageing },
    ],
    [
      'BoughtProducts',
      'refused by a firewall',
      { access: ageing, refresh, answer: firewall },
      { token: ageing },
    ],
    [
      'BoughtProducts',
      'expired, offline',
      { access: expired, refresh, answer: offline },
      { error: COULD_NOT },
    ],
  ])('%s, %s', async (name, _case, given, { token, error, reason }) => {
    signIn(given.access, given.refresh);
    answerRefresh = given.answer ?? answerRefresh;
    const outcome = await ask(documents[name]).then(
      () => undefined,
      (failure: Error) => failure.message,
    );
    await settled();
    expect(outcome).toBe(error);
    expect(sent.some(request => request.name === name)).toBe(!error);
    expect(tokenSentWith(name)).toEqual(token);
    expect(logoutReason()).toBe(reason);
  });

  test('operations on the account renew an ageing token although the list does not name them', async () => {
    signIn(ageing, 'r');
    await getApolloClient().mutate({ mutation: RevokeVoucherDocument, fetchPolicy: 'no-cache' });
    expect(tokenSentWith('revokeVoucher')).toEqual(renewed);
  });
});

test('requests at the same time share one renewal', async () => {
  signIn(tokenFor(1), 'r');
  await Promise.all([ask(BoughtProductsDocument), ask(WidgetsDocument)]);
  expect(sent.filter(({ name }) => name === 'refresh' || name === 'token')).toHaveLength(1);
});

test('nothing that is reported or kept of a refused refresh holds a token', async () => {
  signIn(tokenFor(-1), 'secret-refresh');
  answerRefresh = refuse;
  await expect(ask(BoughtProductsDocument)).rejects.toThrow(COULD_NOT);
  await settled();
  const kept = store.getState().device.latestLogoutError;
  expect(kept).toEqual({
    name: 'HttpError',
    message: 'Request failed with status code 403',
    status: 403,
  });
  const [reported] = mockReport.mock.calls[0];
  expect(JSON.stringify([reported.message, { ...reported }])).not.toContain('secret');
});

describe('signing out', () => {
  const unauthorised = { message: 'No', extensions: { status: 401 } };

  test('a refresh that ends afterwards signs nobody in again', async () => {
    signIn(tokenFor(1), 'r');
    const { answer, finish } = held();
    answerRefresh = () => answer;
    const request = ask(BoughtProductsDocument);
    const forced = keychain.forceTokenRefresh();
    await settled();
    await logout('USER_TRIGGERED');
    finish({ body: { access_token: tokenFor(24), id_token: 'x' } });
    await expect(request).rejects.toThrow();
    await forced;
    expect([keychain.isLoggedIn(), keychain.getIdentityToken()]).toEqual([false, undefined]);
  });

  test('many refusals sign out once, and the server hears why', async () => {
    signIn(tokenFor(20), 'r');
    graphqlErrors = [unauthorised, unauthorised];
    await Promise.allSettled([ask(BoughtProductsDocument), ask(StopDocument)]);
    await settled();
    expect(sent.filter(({ name }) => name === 'revoke')).toHaveLength(1);
    expect(sent.filter(({ name }) => name === 'CustomEvent')).toHaveLength(1);
    expect([keychain.isLoggedIn(), logoutReason()]).toEqual([false, 'APOLLO_ERROR_401']);
  });

  test.each([
    ['a request without a token', tokenFor(-1), unauthorised],
    ['a status that is a text', tokenFor(20), { message: 'No', extensions: { status: '401' } }],
  ])('%s signs nobody out', async (_case, accessToken, error) => {
    signIn(accessToken, 'r');
    graphqlErrors = [error];
    await expect(ask(StopDocument)).rejects.toThrow();
    await settled();
    expect([keychain.isLoggedIn(), logoutReason()]).toEqual([true, undefined]);
  });

  test('clears the phone at once, after telling the server, however long the revocation takes', async () => {
    const token = tokenFor(20);
    signIn(token, 'r');
    const { answer, finish } = held();
    answerRevocation = () => answer;
    await logout('USER_TRIGGERED');
    expect([keychain.isLoggedIn(), logoutReason()]).toEqual([false, 'USER_TRIGGERED']);
    await settled();
    expect(sent).toEqual([
      { name: 'CustomEvent', token },
      { name: 'revoke', token: undefined },
    ]);

    signIn(tokenFor(24, 'bob'), 'other');
    finish(await refuse());
    await untilRevoked();
    expect(keychain.getRefreshToken()).toBe('other');
  });

  test.each([
    ['with the login is asked again without it', tokenFor(20), 2],
    ['without a login goes on', tokenFor(-1), 1],
  ])('a search %s', async (_case, accessToken, requests) => {
    signIn(accessToken, 'r');
    const { answer, finish } = held();
    const found = { body: { data: { search: [] } } };
    answerSearch = () => answer;
    const search = ask(SearchDocument);
    await settled();
    answerSearch = async () => found;
    await logout('USER_TRIGGERED');
    await settled();
    finish(found);
    expect((await search).data).toEqual(found.body.data);
    expect(sent.filter(({ name }) => name === 'Search')).toHaveLength(requests);
    expect(tokenSentWith('Search')).toBeUndefined();
  });

  test('the next account gets its own tickets, not the late answer to the last one', async () => {
    const tickets = (id: string) => ({ data: { activeProducts: [{ __typename: 'ActiveProduct', id }] } });
    const query = gql`
      query ActiveProducts {
        activeProducts {
          id
        }
      }
    `;
    const askForTickets = () => getApolloClient().query({ query });
    signIn(tokenFor(20), 'r');
    const { answer, finish } = held();
    answerTickets = () => answer;
    const late = askForTickets();
    await settled();
    await logout('USER_TRIGGERED');
    await expect(late).rejects.toThrow();

    signIn(tokenFor(20, 'bob'), 'other');
    answerTickets = async () => ({ body: tickets('of bob') });
    const next = askForTickets();
    finish({ body: tickets('of ann') });
    expect((await next).data).toEqual(tickets('of bob').data);
    await settled();
    expect(JSON.stringify(getApolloClient().extract())).not.toContain('of ann');
  });
});

/** Everything that can differ between two requests, regardless of the case of headers and of white space. */
const lastRequest = () => {
  const [address, { method, headers, body }] = jest.mocked(fetch).mock.lastCall as [string, any];
  const named = Object.entries(headers)
    .map(([name, value]) => [name.toLowerCase(), value])
    .filter(([name]) => name !== 'accept');
  const { query, ...question } = JSON.parse(body);
  return { address, method, headers: Object.fromEntries(named), question, query: print(parse(query)) };
};

test.each([
  ['a valid token', tokenFor(1)],
  ['an expired one', tokenFor(-1)],
  ['none', undefined],
])('with %s the server cannot tell what is asked past the client', async (_, token) => {
  signIn(token);
  const variables = { input: { stopId: '303011', timestamp: '2027-01-05T00:00:00.000Z' } };
  await getApolloClient().query({ query: StopDocument, variables, fetchPolicy: 'no-cache' });
  const usual = lastRequest();
  await askDirectly(StopDocument, variables);
  expect(lastRequest()).toEqual(usual);
});

test('a refusal is no answer to what is asked past the client', async () => {
  graphqlErrors = [{ message: 'no' }];
  await expect(askDirectly(StopDocument, { input: { stopId: '303011' } })).rejects.toThrow();
});

import { store } from '@/app/store';
import { getApolloClient, initApollo } from '@/backend/apollo';
import { connectBackend } from '@/backend/dependencies';
import { publish } from '@/utils/pubSub';
import { act, renderHook } from '@testing-library/react-native';
import { createHash } from 'node:crypto';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { logout } from './accountApi';
import * as keychain from './keychain';
import { connectLogin, finishLogin, useLogin } from './useLogin';

jest.mock('@/telemetry/analytics', () => ({
  captureException: jest.fn(),
  logEvent: jest.fn(),
  setUserId: jest.fn(),
}));
const mockSaved = new Map<string, string>();
jest.mock('@/device/secureStore', () => ({
  secureStore: {
    getItem: async (name: string) => mockSaved.get(name) ?? null,
    setItem: async (name: string, value: string) => {
      await new Promise(resolve => setTimeout(resolve, 5));
      mockSaved.set(name, value);
    },
    removeItem: async (name: string) => void mockSaved.delete(name),
  },
}));

/** Simulates the login page: receives the address that the app opens, returns the one it redirects to. */
let mockPage: (asked: URLSearchParams) => string | undefined | Promise<never>;
jest.mock('@/device/browser', () => ({
  openLogin: async (url: string) => {
    const back = await mockPage(new URL(url).searchParams);
    return back ? { type: 'success', url: `ravelo://login/return?${back}` } : { type: 'cancel' };
  },
}));
let mockOpeningLink: string;
jest.mock('@/device/links', () => ({ getInitialURL: async () => mockOpeningLink }));
const tokenFor = (sub?: string) => `head.${btoa(JSON.stringify({ sub, exp: 4_000_000_000 }))}.seal`;
const tokens = { access_token: tokenFor('ann'), refresh_token: 'refresh', id_token: tokenFor('ann') };
let answer: object;
let exchanged: Record<string, string>;

globalThis.fetch = jest.fn(async (address: string, { body }: { body: string }) => {
  const isToken = address === 'https://login.example/oauth/token';
  if (isToken) exchanged = JSON.parse(body);
  const profile = { __typename: 'Profile', email: 'ann@example.org' };
  return {
    ok: true,
    status: 200,
    headers: new Headers({ 'content-type': 'application/json' }),
    text: async () => JSON.stringify(isToken ? answer : { data: { profile } }),
  };
}) as any;

const refreshConsents = jest.fn();
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const signIn = async (options?: { isSignup?: boolean }) => {
  const { result } = renderHook(useLogin, { wrapper });
  const worked = await act(() => result.current.login({ waitForProfile: true, ...options }));
  return { ...result.current, worked };
};
const held = () => [
  keychain.getAccessToken(),
  keychain.getRefreshToken(),
  keychain.getIdentityToken(),
  keychain.getAuth0Id(),
];

beforeAll(async () => {
  connectBackend({ ...keychain, logout, updateRecent: () => {} });
  connectLogin({ refreshConsents });
  publish('remote-config', { auth0: { domain: 'login.example', clientId: 'app' } } as any);
  await initApollo();
});
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(); // the app's log of the failures made here
  await keychain.reset('USER_TRIGGERED');
  refreshConsents.mockClear();
  answer = tokens;
  mockPage = asked => `code=opener&state=${asked.get('state')}`;
});

test('a login keeps the tokens, and proves that it is the one that asked', async () => {
  let asked = new URLSearchParams();
  mockPage = parameters => {
    asked = parameters;
    return `code=opener&state=${parameters.get('state')}`;
  };
  expect(await signIn({ isSignup: true })).toMatchObject({ worked: true, loading: false, error: undefined });
  expect(held()).toEqual([tokens.access_token, 'refresh', tokens.id_token, 'ann']);
  expect(refreshConsents).toHaveBeenCalledTimes(1);

  expect(Object.fromEntries(asked)).toMatchObject({ action: 'signup', prompt: 'login', client_id: 'app' });
  const challenge = createHash('sha256').update(exchanged.code_verifier!).digest('base64url');
  expect([exchanged.code, challenge]).toEqual(['opener', asked.get('code_challenge')]);

  expect(JSON.stringify(getApolloClient().extract())).toContain('ann@');
  await act(() => logout('USER_TRIGGERED'));
  expect(JSON.stringify(getApolloClient().extract())).not.toContain('ann@');
});

test('who sees that they are signed in may close the app at once', async () => {
  const savedBefore: number[] = [];
  const { unmount } = renderHook(() => {
    if (keychain.useLoggedIn()) savedBefore.push(mockSaved.size);
  });
  await signIn();
  expect(savedBefore[0]).toBe(4);
  unmount();
});

test.each<[string, { page?: typeof mockPage; answer?: object }]>([
  ['cancelled by the traveller', { page: () => undefined }],
  ['cancelled on the page', { page: asked => `error=access_denied&state=${asked.get('state')}` }],
  ['answered for somebody else', { page: () => 'code=opener&state=other' }],
  ['without a refresh token', { answer: { ...tokens, refresh_token: undefined } }],
  ['without a user id', { answer: { ...tokens, id_token: tokenFor() } }],
  ['with an unreadable identity', { answer: { ...tokens, id_token: 'rubbish' } }],
])('a login %s keeps nothing', async (_case, given) => {
  ({ page: mockPage = mockPage, answer = answer } = given);
  expect(await signIn()).toMatchObject({ worked: false, loading: false, error: expect.any(Error) });
  expect(held()).toEqual([undefined, undefined, undefined, undefined]);
});

describe('when Android has ended the app while the login page was open', () => {
  const MINUTE = 60_000;
  let state: string | null;
  const comeBack = async (link: string, after = 0) => {
    mockOpeningLink = link;
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + after * MINUTE);
    const isFinished = await finishLogin();
    return [isFinished, keychain.getRefreshToken()];
  };

  beforeEach(async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    mockPage = asked => {
      state = asked.get('state');
      return new Promise(() => {});
    };
    const { result } = renderHook(useLogin, { wrapper });
    await act(async () => void result.current.login());
    await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  });
  afterEach(() => jest.restoreAllMocks());

  test('its answer signs in at the next start, once', async () => {
    const link = `ravelo://login/return?code=opener&state=${state}`;
    expect(await comeBack(link)).toEqual([true, 'refresh']);
    // Else the welcome page would ask for the login again.
    expect(store.getState().preferences.isAppTourCompleted).toBe(true);
    await keychain.reset('USER_TRIGGERED');
    expect(await comeBack(link)).toEqual([true, undefined]);
  });

  test.each<[string, boolean, string, number?]>([
    ['opened by its icon', true, ''],
    ['opened by an answer for somebody else', false, 'ravelo://login/return?code=opener&state=other'],
    ['opened after an hour', true, 'STATE', 60],
  ])('an app that is %s signs nobody in', async (_case, isFinished, link, after = 0) => {
    const address = link.replace('STATE', `ravelo://login/return?code=opener&state=${state}`);
    expect(await comeBack(address, after)).toEqual([isFinished, undefined]);
    expect(mockSaved.has('loginAttempt')).toBe(false);
  });
});

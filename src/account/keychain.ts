import { useSyncExternalStore } from 'react';
import { secureStore } from '@/device/secureStore';
import { captureException } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { readClaims } from '@/utils/jwt';
import { type LogoutReason, TokenUndefinedError } from '@/backend/authErrors';
import { createListeners } from '@/utils/createListeners';
import { refresh } from './provider/refresh';
import { recordLogout } from './recordLogout';

const logger = createLogger('src/account/keychain');

const names = ['auth0Id', 'accessToken', 'refreshToken', 'identityToken'] as const;
type Name = (typeof names)[number];

/** A copy in memory of the secure store, which is only read at start. */
let held: Partial<Record<Name, string>> = {};
const listeners = createListeners();
export const onLoginChange = listeners.add;

export const getAuth0Id = () => held.auth0Id;
export const getAccessToken = () => held.accessToken;
export const getRefreshToken = () => held.refreshToken;
export const getIdentityToken = () => held.identityToken;

/** Also true with an expired token, which is renewed when it is needed. */
export const isLoggedIn = () => Boolean(held.accessToken);
export const useLoggedIn = () => useSyncExternalStore(onLoginChange, isLoggedIn, isLoggedIn);
export const useAuth0Id = () => useSyncExternalStore(onLoginChange, getAuth0Id, getAuth0Id);

const hold = (name: Name, value: string | undefined, label: string = name) => {
  if (!value) {
    const message = `tried to set ${label} to undefined!`;
    logger.error(message);
    throw new TokenUndefinedError(message);
  }
  logger.info(name === 'auth0Id' ? `Setting auth0id to ${value}` : `Setting ${label}`);
  held = { ...held, [name]: value };
  if (name === 'auth0Id' || name === 'accessToken') listeners.call();
  return value;
};

const save = (name: Name, value: string) =>
  secureStore.setItem(name, value).catch(() => logger.warn(`${name} could not be saved`));

const set = (name: Name, value: string | undefined, label?: string) =>
  void save(name, hold(name, value, label));

export const setAuth0Id = (id?: string) => set('auth0Id', id);
export const setAccessToken = (token?: string) => set('accessToken', token);
export const setRefreshToken = (token?: string) => set('refreshToken', token);
export const setIdentityToken = (token?: string) => set('identityToken', token, 'idToken');

/**
 * Stores a complete login. Saved before the listeners are called, since travellers may close the page as soon as they
 * see that they are signed in.
 */
export const keepLogin = async (login: Readonly<Record<Name, string>>) => {
  const values = Object.entries(login) as [Name, string][];
  await Promise.all(values.map(([name, value]) => save(name, value)));
  for (const [name, value] of values) hold(name, value);
};

/** An unreadable token counts as expired. */
const hasExpired = (token: string) => (readClaims(token)?.exp ?? 0) * 1000 < Date.now();

const renew = async (refreshToken: string) => {
  const { accessToken, idToken } = await refresh(refreshToken);
  // The traveller has signed out meanwhile.
  if (held.refreshToken !== refreshToken) return;
  // With an unreadable token the next request would fail and sign the traveller out.
  if (!accessToken || !readClaims(accessToken)) {
    throw new TokenUndefinedError('Failed to refresh access token: the answer holds no usable one');
  }
  if (idToken) setIdentityToken(idToken);
  setAccessToken(accessToken);
  const id = readClaims(accessToken)?.sub;
  if (id) setAuth0Id(id);
};

let renewal: { refreshToken: string; done: Promise<void> } | undefined;

/**
 * Gets and stores new tokens. Simultaneous calls share one request. The refresh token in the answer is ignored: the
 * old one stays valid.
 */
export const renewTokens = (refreshToken: string): Promise<void> => {
  if (renewal?.refreshToken === refreshToken) return renewal.done;
  const done = renew(refreshToken).finally(() => {
    if (renewal?.done === done) renewal = undefined;
  });
  renewal = { refreshToken, done };
  return done;
};

export const forceTokenRefresh = async () => {
  if (held.refreshToken) await renewTokens(held.refreshToken);
};

/** For services outside the backend. Renewed first if it has expired. */
export const getFreshAccessToken = async () => {
  if (held.accessToken && hasExpired(held.accessToken)) await forceTokenRefresh().catch(() => undefined);
  return held.accessToken;
};

/**
 * Removes all tokens, and resolves when they are no longer stored either. Only called by `logout` and on the first
 * start of an installation.
 */
export const reset = async (reason: LogoutReason, error?: unknown) => {
  logger.info('Clearing keychain...');
  recordLogout(reason, error);
  try {
    held = {};
    listeners.call();
    await Promise.all(names.map(name => secureStore.removeItem(name)));
    logger.info('Keychain clear success');
  } catch {
    logger.info('Failed to clear keychain');
  }
};

const missingReports: Record<Name, string> = {
  auth0Id: 'KEYCHAIN_INITIALIZE_NO_AUTH0ID',
  accessToken: 'KEYCHAIN_INITIALIZE_NO_ACCESS_TOKEN',
  refreshToken: 'KEYCHAIN_INITIALIZE_NO_REFRESH_TOKEN',
  identityToken: 'KEYCHAIN_INITIALIZE_NO_IDENTITY_TOKEN',
};

/** For the log: which tokens exist, never a token itself. */
const heldFacts = () => ({
  auth0Id: held.auth0Id,
  accessToken: Boolean(held.accessToken),
  refreshToken: Boolean(held.refreshToken),
  identityToken: Boolean(held.identityToken),
});

/** No token at all means signed out; if only some are missing, something went wrong. */
const reportMissing = () => {
  const missing = names.filter(name => !held[name]);
  if (missing.length === names.length) return;
  for (const name of missing) {
    void captureException(new Error(missingReports[name]), { level: 'error', extra: heldFacts() });
  }
};

/** Reads the secure store. Awaited before the first render. */
export const initialize = async () => {
  try {
    const stored: typeof held = {};
    for (const name of names) stored[name] = (await secureStore.getItem(name)) || undefined;
    held = stored;
    reportMissing();
    logger.debug('Successfully initialized keychain.', heldFacts());
  } catch {
    logger.debug('Error while initializing keychain.');
    held = {};
  }
};

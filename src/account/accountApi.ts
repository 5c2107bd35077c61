import { dropRunningRequests, forgetAnswers, getApolloClient, publicHeaders } from '@/backend/apollo';
import type { LogoutReason } from '@/backend/authErrors';
import { CustomEventDocument } from '@/backend/graphqlOperations';
import { getAuth0Config, getConfig } from '@/config/remoteConfig';
import { getInitialURL } from '@/device/links';
import { dispatch } from '@/store/storeRef';
import { logEvent, setUserId } from '@/telemetry/analytics';
import { readClaims } from '@/utils/jwt';
import { createLogger } from '@/utils/logger';
import type { LanguageCode } from '@/utils/translate';
import { errorFacts } from './errorFacts';
import { identityActions } from './identity';
import { getRefreshToken, reset } from './keychain';
import { takeAttempt } from './provider/attempt';
import { getAuth0Instance } from './provider/getAuth0Instance';
import { returnAddress } from './provider/returnAddress';
import type { Tokens } from './provider/tokens';

export { refresh, refreshWithBFF, refreshWithSDK } from './provider/refresh';

const logger = createLogger('account/api');

const withUser = ({ accessToken, refreshToken, idToken }: Tokens) => {
  const claims = readClaims(idToken ?? '');
  if (!claims) throw new Error('The identity token cannot be read.');
  return { accessToken, refreshToken, idToken, uuid: claims.sub };
};

/** Opens the login or sign-up page. The caller stores the result. */
export const login = async (signup = false, ui_locales: LanguageCode = 'nl') => {
  const provider = await getAuth0Instance();
  const { audience, scope } = getAuth0Config(getConfig());
  const tokens = await provider.authorize({
    audience,
    scope,
    prompt: 'login',
    utm_medium: 'app',
    utm_source: 'didezudev',
    utm_campaign: '_auth0',
    ui_locales,
    action: signup ? 'signup' : 'login',
  });
  return withUser(tokens);
};

/** Finishes a login during which the system has ended the app; undefined if there is none. */
export const resumeLogin = async () => {
  const attempt = await takeAttempt();
  if (!attempt) return undefined;
  const address = await getInitialURL();
  if (!address?.startsWith(returnAddress())) return undefined;
  const provider = await getAuth0Instance();
  return withUser(await provider.finish(address, attempt));
};

const revoke = async (refreshToken?: string) => {
  try {
    const provider = await getAuth0Instance();
    if (refreshToken) {
      logger.debug('revoking refresh token...');
      await provider.revoke(refreshToken);
    }
    logger.debug('revoking refresh token success.');
    void logEvent('REVOKE_REFRESH_TOKEN_SUCCESS');
  } catch (error) {
    logger.error('error revoking refresh token', error);
    void logEvent('REVOKE_REFRESH_TOKEN_FAILED', errorFacts(error));
  }
};

/** Sent with the login that is about to be removed. */
const tellServer = (reason: LogoutReason) => {
  getApolloClient()
    .mutate({
      mutation: CustomEventDocument,
      variables: { input: { eventName: 'LOGOUT', data: JSON.stringify({ reason }) } },
      context: { headers: publicHeaders() },
      fetchPolicy: 'no-cache',
    })
    .catch(() => undefined);
};

let revocation = Promise.resolve();
/** Resolves when the last sign-out has reached the identity provider, or has failed to. */
export const untilRevoked = () => revocation;

const signOut = async (reason: LogoutReason, error?: unknown) => {
  const refreshToken = getRefreshToken();
  try {
    logger.debug('starting logout flow...');
    void logEvent('LOGOUT_START');
    dropRunningRequests();
    tellServer(reason);
    logger.debug('dispatching logout action / clearing store...');
    dispatch(identityActions.logOut());
    logger.debug('setting userId to undef for analytics...');
    setUserId(undefined);
    logger.debug('resetting apollo client...');
    forgetAnswers().catch(() => undefined);
    logger.debug('clearing keychain...');
    await reset(reason, error);
    logger.debug('logout success!');
    void logEvent('LOGOUT_SUCCESS');
  } catch (failure) {
    logger.error('error logging out', failure);
    void logEvent('LOGOUT_FAIL', errorFacts(failure));
    throw failure;
  } finally {
    // Last and in the background: it can take long, and the app may be closed meanwhile.
    revocation = revoke(refreshToken);
  }
};

let running: Promise<void> | undefined;

/** Resolves when the account's data is gone from the phone. Simultaneous calls share one sign-out. */
export const logout = (reason: LogoutReason, error?: unknown): Promise<void> => {
  running ??= signOut(reason, error).finally(() => {
    running = undefined;
  });
  return running;
};

import { useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { ProfileResultDocument } from '@/backend/graphqlOperations';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { captureException, logEvent, setUserId } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import type { LanguageCode } from '@/utils/translate';
import { login as openLogin } from './accountApi';
import { TokenUndefinedError } from '@/backend/authErrors';
import { errorFacts } from './errorFacts';
import { keepLogin } from './keychain';

const logger = createLogger('useLogin');

interface LoginOptions {
  /** Open the sign-up page. */
  isSignup?: boolean;
  /** Wait until the profile of the new user is in the cache. */
  waitForProfile?: boolean;
}

interface LoginState {
  loading: boolean;
  error?: Error;
  isLogin?: boolean;
  isNewAccount?: boolean;
}

let refreshConsents = () => {};

/** Called once at start: the consents are on a higher floor. */
export const connectLogin = (given: { refreshConsents: () => void }) => {
  ({ refreshConsents } = given);
};

const missingReports = {
  uuid: 'LOGIN_NO_AUTH0ID',
  accessToken: 'LOGIN_NO_ACCESS_TOKEN',
  refreshToken: 'LOGIN_NO_REFRESH_TOKEN',
} as const;

/** Stores either all four values or none. */
const keep = async (answer: Awaited<ReturnType<typeof openLogin>>) => {
  const { uuid, accessToken, refreshToken, idToken } = answer;
  const extra = {
    uuid,
    accessToken: Boolean(accessToken),
    refreshToken: Boolean(refreshToken),
    idToken: Boolean(idToken),
  };
  for (const [name, message] of Object.entries(missingReports)) {
    if (!answer[name as keyof typeof missingReports]) {
      void captureException(new Error(message), { level: 'error', extra });
    }
  }
  if (!uuid || !accessToken || !refreshToken || !idToken) {
    throw new TokenUndefinedError('The login answered without all of its tokens.');
  }
  await keepLogin({ accessToken, refreshToken, identityToken: idToken, auth0Id: uuid });
  setUserId(uuid);
};

const reloadProfile = () =>
  getApolloClient()
    .query({ query: ProfileResultDocument, fetchPolicy: 'network-only' })
    .catch(() => undefined);

const signIn = async (isSignup: boolean, waitForProfile: boolean, language: LanguageCode) => {
  await keep(await openLogin(isSignup, language));
  const profile = reloadProfile();
  if (waitForProfile) await profile;
  refreshConsents();
};

/** Login and sign-up. `login` never rejects; it resolves to whether it succeeded. */
export const useLogin = () => {
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const [state, setState] = useState<LoginState>({ loading: false, isLogin: false, isNewAccount: false });

  const login = async ({ isSignup = false, waitForProfile = false }: LoginOptions = {}) => {
    setState({ loading: true, isLogin: !isSignup, isNewAccount: isSignup });
    void logEvent('LOGIN_START');
    try {
      await signIn(isSignup, waitForProfile, language);
      setState({ loading: false });
      void logEvent('LOGIN_SUCCESS');
      return true;
    } catch (failure) {
      const error = failure as Error;
      void logEvent('LOGIN_FAIL', errorFacts(error));
      logger.error(error);
      setState({ loading: false, error });
      return false;
    }
  };

  const { loading, error, isLogin, isNewAccount } = state;
  return { login, loading, error, isLogin, isNewAccount };
};

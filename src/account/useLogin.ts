import { useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { ProfileResultDocument } from '@/backend/graphqlOperations';
import { useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { dispatch } from '@/store/storeRef';
import { captureException, logEvent, setUserId } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { login as openLogin, resumeLogin } from './accountApi';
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

const signIn = async (answer: Awaited<ReturnType<typeof openLogin>>, waitForProfile = false) => {
  await keep(answer);
  const profile = reloadProfile();
  if (waitForProfile) await profile;
  refreshConsents();
  void logEvent('LOGIN_SUCCESS');
};

const reportFailure = (error: Error) => {
  void logEvent('LOGIN_FAIL', errorFacts(error));
  logger.error(error);
};

/**
 * Finishes a login during which the system has ended the app. Returns false if that fails, since the traveller has to
 * log in again.
 */
export const finishLogin = async () => {
  try {
    const answer = await resumeLogin();
    if (answer) {
      await signIn(answer);
      // The login may have begun on the welcome page, which would ask for it again.
      dispatch(preferencesActions.setAppTourCompleted(true));
    }
    return true;
  } catch (error) {
    reportFailure(error as Error);
    return false;
  }
};

/** Login and sign-up. `login` never rejects; it resolves to whether it succeeded. */
export const useLogin = () => {
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const [state, setState] = useState<LoginState>({ loading: false, isLogin: false, isNewAccount: false });

  const login = async ({ isSignup = false, waitForProfile = false }: LoginOptions = {}) => {
    setState({ loading: true, isLogin: !isSignup, isNewAccount: isSignup });
    void logEvent('LOGIN_START');
    try {
      await signIn(await openLogin(isSignup, language), waitForProfile);
      setState({ loading: false });
      return true;
    } catch (failure) {
      const error = failure as Error;
      reportFailure(error);
      setState({ loading: false, error });
      return false;
    }
  };

  const { loading, error, isLogin, isNewAccount } = state;
  return { login, loading, error, isLogin, isNewAccount };
};

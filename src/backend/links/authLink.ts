import type { DefaultContext, GraphQLRequest } from '@apollo/client/core';
import { setContext } from '@apollo/client/link/context';
import { captureException } from '@/telemetry/analytics';
import { readClaims } from '@/utils/jwt';
import { createLogger } from '@/utils/logger';
import {
  AuthenticatedOperationError,
  FailedToRefreshTokenError,
  RefreshTokenUndefinedError,
} from '../authErrors';
import { bffBaseHeaders } from '../bffBaseUrl';
import { dependencies } from '../dependencies';
import { getExtraHeaders } from './headers';
import { usesLogin } from './operationLists';
import { startLogout } from './startLogout';

const logger = createLogger('apollo');
const HOUR = 3_600_000;

/** An unreadable token counts as expired. */
const timeLeft = (token: string) => (readClaims(token)?.exp ?? 0) * 1000 - Date.now();

const refusalNames = [
  'invalid_request',
  'invalid_client',
  'invalid_grant',
  'unauthorized_client',
  'unsupported_grant_type',
  'invalid_scope',
];
const refusalMessages = [
  "The refresh_token was generated for a user who doesn't exist anymore.",
  'Unknown or invalid refresh token.',
  'Request failed with status code 403',
];
const isRefusal = ({ name, message }: Error) =>
  refusalNames.includes(name) || refusalMessages.includes(message);

const validToken = () => {
  const token = dependencies().getAccessToken();
  return token && timeLeft(token) >= 0 ? token : undefined;
};

const headersWith = (token?: string) => ({
  ...bffBaseHeaders,
  ...getExtraHeaders(),
  ...(token && { Authorization: token }),
});

/** The headers of a request that needs no login. */
export const publicHeaders = () => headersWith(validToken());

const prepare = async (request: GraphQLRequest, context: DefaultContext): Promise<DefaultContext> => {
  const { getAccessToken, getRefreshToken, renewTokens } = dependencies();
  const name = request.operationName ?? '';
  logger.debug('Executing', name);

  const withToken = (token?: string) => ({ headers: { ...context.headers, ...headersWith(token) } });
  const accessToken = getAccessToken();
  if (!usesLogin(name, Boolean(accessToken))) return withToken(validToken());

  logger.debug(name, 'needs authentication, checking tokens...');
  const refreshToken = getRefreshToken();
  if (accessToken && Math.trunc(timeLeft(accessToken) / HOUR) > 12) {
    logger.debug('accessToken still at least 12 hours valid, no need to refresh');
    return withToken(accessToken);
  }
  if (!refreshToken) {
    if (accessToken) throw new RefreshTokenUndefinedError('Refresh token missing, unable to refresh.');
    throw new AuthenticatedOperationError(`Attempted to perform query/mutation ${name} without credentials.`);
  }

  logger.debug('accessToken is expired, about to expire or absent, refreshing...');
  const failure = await renewTokens(refreshToken).then(
    () => undefined,
    (error: Error) => error,
  );
  // The traveller has signed out meanwhile, which has ended this request.
  if (getRefreshToken() !== refreshToken) throw new AuthenticatedOperationError(`${name} came too late.`);
  if (failure) {
    if (isRefusal(failure)) startLogout('REFRESH_ERROR_403', failure);
    logger.debug('Error while refreshing token', failure);
    void captureException(failure);
    if (accessToken && timeLeft(accessToken) < 0) {
      throw new FailedToRefreshTokenError('Failed to refresh access token and access token is expired');
    }
  }
  return withToken(getAccessToken());
};

const fail = (error: Error): never => {
  if (error.name === 'AuthenticatedOperationError') throw error;
  if (error.name === 'RefreshTokenUndefinedError') startLogout('REFRESH_TOKEN_UNDEFINED', error);
  if (error.name !== 'FailedToRefreshTokenError') void captureException(error);
  logger.error(error);
  throw new Error('Could not refresh auth0 tokens.');
};

/** Adds headers and access token, after renewing the tokens if the operation needs a login. */
export const authLink = setContext((request, context) => prepare(request, context).catch(fail));

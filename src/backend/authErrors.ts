// Callers compare the names, so they are written out: a minified build renames the classes.

export class TokenUndefinedError extends Error {
  override name = 'TokenUndefinedError';
}

export class RefreshTokenUndefinedError extends Error {
  override name = 'RefreshTokenUndefinedError';
}

export class AuthenticatedOperationError extends Error {
  override name = 'AuthenticatedOperationError';
}

export class FailedToRefreshTokenError extends Error {
  override name = 'FailedToRefreshTokenError';
}

export type LogoutReason =
  | 'APOLLO_ERROR_401'
  | 'APOLLO_ERROR_403'
  | 'REFRESH_ERROR_403'
  | 'REFRESH_TOKEN_UNDEFINED'
  | 'USER_TRIGGERED'
  | 'RESET_APP_BY_USER_REQUEST'
  | 'NEW_INSTALL_DETECTED';

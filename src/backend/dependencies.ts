import type { LogoutReason } from './authErrors';
import type { Line, Stop } from './graphqlOperations';

/** Injected at start: these functions belong to rooms that import `backend`. */
interface Dependencies {
  getAuth0Id: () => string | undefined;
  getAccessToken: () => string | undefined;
  getRefreshToken: () => string | undefined;
  /** Gets new tokens, and stores them only if the refresh token hasn't changed meanwhile. */
  renewTokens: (refreshToken: string) => Promise<void>;
  logout: (reason: LogoutReason, error?: unknown) => Promise<void>;
  /** Updates the stop or line in the recent searches. */
  updateRecent: (record: Stop | Line) => void;
}

let injected: Dependencies | undefined;

export const connectBackend = (given: Dependencies) => {
  injected = given;
};

export const dependencies = () => {
  if (!injected) throw new Error('connectBackend has to be called first.');
  return injected;
};

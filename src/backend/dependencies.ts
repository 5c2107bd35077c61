import type { LogoutReason } from './authErrors';
import type { Line, Stop } from './graphqlOperations';

/** What the road to the backend needs from rooms that themselves stand on it. */
export interface Dependencies {
  getAuth0Id: () => string | undefined;
  getAccessToken: () => string | undefined;
  getRefreshToken: () => string | undefined;
  /** Fetches new tokens and stores them while the refresh token is still held. */
  renewTokens: (refreshToken: string) => Promise<void>;
  logout: (reason: LogoutReason, error?: unknown) => Promise<void>;
  /** Replaces the copy of a stop or line that the search recents hold. */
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

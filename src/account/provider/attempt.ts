import { secureStore } from '@/device/secureStore';
import { isAndroid } from '@/store/deviceInfo';

/** Proves that an answer of the login page belongs to a login that this app has started. */
export interface LoginAttempt {
  verifier: string;
  state: string;
}

const KEY = 'loginAttempt';
/** In milliseconds. Identity providers don't wait longer either. */
const MAX_AGE = 60 * 60_000;

/**
 * Stores the attempt while the login page is open: Android may end the app meanwhile, and the page's answer then starts
 * it again.
 */
export const keepDuring = async <Answer>(login: Promise<Answer>, attempt: LoginAttempt): Promise<Answer> => {
  if (!isAndroid()) return login;
  const kept = JSON.stringify({ ...attempt, startedAt: Date.now() });
  void secureStore.setItem(KEY, kept).catch(() => undefined);
  try {
    return await login;
  } finally {
    void secureStore.removeItem(KEY);
  }
};

/** The attempt during which the app was ended; undefined if there is none. Can only be used once. */
export const takeAttempt = async (): Promise<LoginAttempt | undefined> => {
  const kept = isAndroid() && (await secureStore.getItem(KEY));
  if (!kept) return undefined;
  await secureStore.removeItem(KEY);
  const { startedAt, ...attempt } = JSON.parse(kept);
  return Math.abs(Date.now() - startedAt) < MAX_AGE ? attempt : undefined;
};

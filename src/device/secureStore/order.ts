import { createLogger } from '@/utils/logger';
import { retry } from '@/utils/retry';
import type { KeyValueStore } from '../storage/stores';

export interface SecureStore {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  /** Never rejects. A value that can't be removed now is treated as removed, and removed later. */
  removeItem: (key: string) => Promise<void>;
}

const logger = createLogger('Secure store');
const markOf = (key: string) => `unremoved/${key}`;

/**
 * Runs all calls in order, and repeats failed removals. `marks` stores which ones are left, for the next try or the
 * next start.
 */
export const keepInOrder = (store: SecureStore, marks: KeyValueStore, retryAfter = 1000): SecureStore => {
  let last: Promise<unknown> = Promise.resolve();
  const inTurn = <Result>(step: () => Promise<Result>): Promise<Result> => {
    const result = last.then(step);
    last = result.catch(() => undefined);
    return result;
  };
  const isUnremoved = (key: string) => marks.getBoolean(markOf(key)) === true;
  const finishRemoval = async (key: string) => {
    // A newer value has replaced the one that should be removed.
    if (!isUnremoved(key)) return;
    await store.removeItem(key);
    marks.delete(markOf(key));
  };

  return {
    getItem: key =>
      inTurn(async () => {
        if (!isUnremoved(key)) return store.getItem(key);
        await finishRemoval(key).catch(() => logger.warn(`${key} still cannot be removed`));
        return null;
      }),
    setItem: (key, value) =>
      inTurn(async () => {
        await store.setItem(key, value);
        marks.delete(markOf(key));
      }),
    removeItem: async key => {
      const mark = () => marks.set(markOf(key), true);
      // Marked at once, since the app may be closed before this call's turn; and again then, since an earlier
      // `setItem` clears the mark.
      mark();
      void inTurn(async () => mark());
      await retry(() => inTurn(() => finishRemoval(key)), retryAfter).catch(() =>
        logger.warn(`${key} could not be removed, the next start tries again`),
      );
    },
  };
};

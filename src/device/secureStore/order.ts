import { createLogger } from '@/utils/logger';
import { retry } from '@/utils/retry';
import type { KeyValueStore } from '../storage/stores';

export interface SecureStore {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  /** Never fails: what cannot be removed now counts as gone, and is removed later. */
  removeItem: (key: string) => Promise<void>;
}

const logger = createLogger('Secure store');
const markOf = (key: string) => `unremoved/${key}`;

/**
 * Lets every call take effect in the order in which it was made, and sees each removal through: `marks` remembers
 * those that failed, until a later try or the next start has finished them.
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
    // A value set since then has taken the place of the one to remove.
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
      // At once, for the app may be closed before its turn comes; and again then, for an earlier `setItem` unmarks.
      mark();
      void inTurn(async () => mark());
      await retry(() => inTurn(() => finishRemoval(key)), retryAfter).catch(() =>
        logger.warn(`${key} could not be removed, the next start tries again`),
      );
    },
  };
};

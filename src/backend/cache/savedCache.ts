import { InMemoryCache, type NormalizedCacheObject } from '@apollo/client/cache';
import { mmkvStorage } from '@/device/storage';
import { createLogger } from '@/utils/logger';
import { serialise } from './serialise';
import { typePolicies } from './typePolicies';

const logger = createLogger('apollo');
const STORAGE_KEY = 'graphql-cache';
/** In characters. A browser keeps about five million for everything that the app stores. */
const LIMIT = 1_000_000;
/** Answers tend to come together: one save for all of them. */
const SAVE_AFTER = 1000;

/** The cache with a copy in the key-value store, from which the next start shows what was last known. */
class SavedCache extends InMemoryCache {
  private isSaveDue = false;
  private emptied = 0;

  // Every change of the cache ends here.
  protected override broadcastWatches(...options: Parameters<InMemoryCache['broadcastWatches']>) {
    super.broadcastWatches(...options);
    if (this.isSaveDue) return;
    this.isSaveDue = true;
    setTimeout(() => void this.save(), SAVE_AFTER);
  }

  override async reset(options?: Parameters<InMemoryCache['reset']>[0]) {
    // Whoever signed out must not be found in the storage, even if the app is closed at once.
    this.emptied += 1;
    await super.reset(options);
    await mmkvStorage.removeItem(STORAGE_KEY);
  }

  private async save() {
    this.isSaveDue = false;
    const { emptied } = this;
    try {
      const text = await serialise(this.extract(), LIMIT);
      if (emptied === this.emptied) await mmkvStorage.setItem(STORAGE_KEY, text);
    } catch (error) {
      logger.warn('The cache could not be saved:', (error as Error).name);
    }
  }
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const readSaved = async (): Promise<NormalizedCacheObject> => {
  try {
    const saved: unknown = JSON.parse((await mmkvStorage.getItem(STORAGE_KEY)) ?? '{}');
    if (isRecord(saved) && Object.values(saved).every(isRecord)) return saved as NormalizedCacheObject;
    throw new TypeError();
  } catch {
    logger.warn('The saved cache is damaged, starting with an empty one.');
    await mmkvStorage.removeItem(STORAGE_KEY);
    return {};
  }
};

export const openSavedCache = async () => new SavedCache({ typePolicies }).restore(await readSaved());

import { InMemoryCache, type NormalizedCacheObject } from '@apollo/client/cache';
import { MMKVStorage, mmkvStorage } from '@/device/storage';
import { createLogger } from '@/utils/logger';
import { joinAnswers } from './joinAnswers';
import { serialise } from './serialise';
import { typePolicies } from './typePolicies';

const logger = createLogger('apollo');
const STORAGE_KEY = 'graphql-cache';
/** In characters. Browsers limit all stored data of the app to about five million. */
const LIMIT = 1_000_000;
/** In milliseconds. Answers tend to arrive together, so one save covers several. */
const SAVE_AFTER = 1000;

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Undefined if the text is damaged. */
const parse = (text = '{}') => {
  try {
    const saved: unknown = JSON.parse(text);
    return isRecord(saved) && Object.values(saved).every(isRecord)
      ? (saved as NormalizedCacheObject)
      : undefined;
  } catch {
    return undefined;
  }
};

/** An in-memory cache with a copy in the key-value store, which the next start shows until there are new answers. */
class SavedCache extends InMemoryCache {
  private isSaveDue = false;
  private emptied = 0;
  /** The stored copy as this page last read or wrote it, and the answers that it contained. */
  private copy?: string;
  private known: NormalizedCacheObject = {};
  private isShared = false;
  private isClosed = false;

  // Called by the cache after every change.
  protected override broadcastWatches(...options: Parameters<InMemoryCache['broadcastWatches']>) {
    super.broadcastWatches(...options);
    this.saveSoon();
  }

  private saveSoon() {
    if (this.isSaveDue) return;
    this.isSaveDue = true;
    setTimeout(() => void this.save(), SAVE_AFTER);
  }

  async open() {
    const copy = await mmkvStorage.getItem(STORAGE_KEY);
    const answers = parse(copy);
    if (answers) {
      this.restore(answers);
      this.known = this.extract();
      this.copy = copy;
    } else {
      logger.warn('The saved cache is damaged, starting with an empty one.');
      await mmkvStorage.removeItem(STORAGE_KEY);
    }
    return this;
  }

  override async reset(options?: Parameters<InMemoryCache['reset']>[0]) {
    // After a sign-out the data must be removed from the storage at once, since the app may be closed.
    this.emptied += 1;
    this.copy = undefined;
    this.known = {};
    await super.reset(options);
    await mmkvStorage.removeItem(STORAGE_KEY);
  }

  /** For a page that is about to reload. */
  stopSaving() {
    this.isClosed = true;
  }

  private async save() {
    this.isSaveDue = false;
    const { emptied } = this;
    try {
      const now = this.extract();
      const copy = await mmkvStorage.getItem(STORAGE_KEY);
      // Another tab has signed out, so this tab's data belongs to the old account.
      if (this.copy && !copy) return;
      this.isShared ||= copy !== this.copy;
      const answers = this.isShared ? joinAnswers(this.known, now, parse(copy) ?? {}) : now;
      const text = await serialise(answers, LIMIT);
      if (emptied !== this.emptied || this.isClosed) return;
      const stored = MMKVStorage.getString(STORAGE_KEY);
      if (stored !== copy) {
        // Another tab has saved meanwhile, or signed out if nothing is left.
        if (stored) this.saveSoon();
        return;
      }
      this.copy = text;
      this.known = now;
      await mmkvStorage.setItem(STORAGE_KEY, text);
    } catch (error) {
      logger.warn('The cache could not be saved:', (error as Error).name);
    }
  }
}

export const openSavedCache = () => new SavedCache({ typePolicies }).open();

import { InMemoryCache, type NormalizedCacheObject } from '@apollo/client/cache';
import { mmkvStorage } from '@/device/storage';
import { createLogger } from '@/utils/logger';
import { joinAnswers } from './joinAnswers';
import { serialise } from './serialise';
import { typePolicies } from './typePolicies';

const logger = createLogger('apollo');
const STORAGE_KEY = 'graphql-cache';
/** In characters. A browser keeps about five million for everything that the app stores. */
const LIMIT = 1_000_000;
/** Answers tend to come together: one save for all of them. */
const SAVE_AFTER = 1000;

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Nothing when the text is damaged. */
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

/** The cache with a copy in the key-value store, from which the next start shows what was last known. */
class SavedCache extends InMemoryCache {
  private isSaveDue = false;
  private emptied = 0;
  /** The copy as this page last saw it, and the answers that it held then. */
  private copy?: string;
  private known: NormalizedCacheObject = {};
  private isShared = false;
  private isClosed = false;

  // Every change of the cache ends here.
  protected override broadcastWatches(...options: Parameters<InMemoryCache['broadcastWatches']>) {
    super.broadcastWatches(...options);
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
    // Whoever signed out must not be found in the storage, even if the app is closed at once.
    this.emptied += 1;
    this.copy = undefined;
    this.known = {};
    await super.reset(options);
    await mmkvStorage.removeItem(STORAGE_KEY);
  }

  /** For a page that is about to load anew. */
  stopSaving() {
    this.isClosed = true;
  }

  private async save() {
    this.isSaveDue = false;
    const { emptied } = this;
    try {
      const now = this.extract();
      const copy = await mmkvStorage.getItem(STORAGE_KEY);
      // Another page signed out: what this one still holds is of that account.
      if (this.copy && !copy) return;
      this.isShared ||= copy !== this.copy;
      const answers = this.isShared ? joinAnswers(this.known, now, parse(copy) ?? {}) : now;
      const text = await serialise(answers, LIMIT);
      if (emptied !== this.emptied || this.isClosed) return;
      this.copy = text;
      this.known = now;
      await mmkvStorage.setItem(STORAGE_KEY, text);
    } catch (error) {
      logger.warn('The cache could not be saved:', (error as Error).name);
    }
  }
}

export const openSavedCache = () => new SavedCache({ typePolicies }).open();

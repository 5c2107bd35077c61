import { getStoredState, type PersistedState } from 'redux-persist';
import { earlierStorage } from '@/device/storage';
import { createLogger } from '@/utils/logger';

const logger = createLogger('store');

const isFilled = (state: unknown) => Boolean((state as { preferences?: unknown } | undefined)?.preferences);

/** Earlier versions stored the state in the asynchronous storage. */
export const findSavedState = async (saved: PersistedState): Promise<PersistedState> => {
  logger.debug('Checking for migration from Async to MMKV');
  if (isFilled(saved)) {
    logger.debug('Found existing MMKV state, using this one');
    return saved;
  }
  logger.debug('No valid MMKV state found, checking async storage');
  try {
    const earlier: unknown = await getStoredState({ key: 'ravelo', storage: readOnly });
    if (isFilled(earlier)) {
      logger.debug('Valid state found in async storage, using this one');
      return earlier as PersistedState;
    }
  } catch (error) {
    logger.error('Error retrieving the async storage state, starting with clean state', error);
  }
  return saved;
};

const readOnly = { getItem: earlierStorage.getItem, setItem: async () => {}, removeItem: async () => {} };

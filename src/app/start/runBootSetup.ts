import { updatePermissions } from '@/store/devicePermissions';
import { dispatch } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import { untilIdle } from '@/utils/untilIdle';
import { setupDeviceId } from './setupDeviceId';

const logger = createLogger('Boot setup');

export const runBootSetup = async () => {
  await setupDeviceId();
  dispatch({ type: 'BOOT' });
  // After the first screen.
  untilIdle()
    .then(updatePermissions)
    .catch(error => logger.warn('The permissions could not be read', error));
};

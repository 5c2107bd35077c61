import { updatePermissions } from '@/store/devicePermissions';
import { dispatch } from '@/store/holder';
import { createLogger } from '@/utils/logger';
import { setupDeviceId } from './setupDeviceId';

const logger = createLogger('Boot setup');

export const runBootSetup = async () => {
  await setupDeviceId();
  dispatch({ type: 'BOOT' });
  updatePermissions().catch(error => logger.warn('The permissions could not be read', error));
};

import { getDeviceId as readPhoneId } from '@/device/facts';
import { secureStore } from '@/device/secureStore';
import { deviceActions, deviceSelectors } from '@/store/device';
import { isIOS, setDeviceId } from '@/store/deviceInfo';
import { dispatch, getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import { randomUUID } from '@/utils/uuid';

const logger = createLogger('Device setup');

/** On iOS the keychain is kept when the app is uninstalled, so a new installation gets the same id. */
const KEPT_UNDER = 'deviceId';

const readKeychain = async () => {
  const id = await secureStore.getItem(KEPT_UNDER);
  if (id) logger.info('Found device ID in keychain');
  return id;
};

const makeId = async () => {
  if (isIOS()) {
    const id = `persistent-${randomUUID()}`;
    await secureStore.setItem(KEPT_UNDER, id);
    return id;
  }
  try {
    return `persistent-${await readPhoneId()}`;
  } catch (error) {
    logger.info('The phone gave no id', error);
    return `persistent-${randomUUID()}`;
  }
};

/** Sets the id that identifies this installation at all services. Replaces ids of very early versions. */
export const setupDeviceId = async () => {
  const known = deviceSelectors.getDeviceId(getState()) ?? (isIOS() ? await readKeychain() : undefined);
  const id = known?.startsWith('persistent') ? known : await makeId();
  dispatch(deviceActions.setDeviceId(id));
  setDeviceId(id);
  return id;
};

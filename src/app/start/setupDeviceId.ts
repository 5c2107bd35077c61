import { getDeviceId as readPhoneId } from '@/device/facts';
import { secureStore } from '@/device/secureStore';
import { deviceActions, deviceSelectors } from '@/store/device';
import { isIOS, setDeviceId } from '@/store/deviceInfo';
import { dispatch, getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import { randomUUID } from '@/utils/uuid';

const logger = createLogger('Device setup');

/** An iPhone's keychain outlives the app: who installs it anew is the same device. */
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

/** Gives the id by which services tell this device from others; early versions had ids of another kind. */
export const setupDeviceId = async () => {
  const known = deviceSelectors.getDeviceId(getState()) ?? (isIOS() ? await readKeychain() : undefined);
  const id = known?.startsWith('persistent') ? known : await makeId();
  dispatch(deviceActions.setDeviceId(id));
  setDeviceId(id);
  return id;
};

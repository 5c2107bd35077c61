import { getAuth0Id, initialize, reset } from '@/account/keychain';
import { initApollo } from '@/backend/apollo';
import { retrieveCachedConfig } from '@/config/remoteConfig';
import { NetworkCheck } from '@/device/network';
import { initDeviceClass } from '@/store/deviceInfo';
import { logEvent, setUserId } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { wait } from '@/utils/wait';
import { checkForceUpdateRequired } from '../update/checkForceUpdateRequired';
import { askForFirstHome, askForFirstScreen } from './firstScreen';
import { syncTabs } from './syncTabs';
import { runBootSetup } from './runBootSetup';

const logger = createLogger('App');

/** The stored values before the start changes them. */
interface Stored {
  hasNotificationPermission: boolean;
  hasLocationPermission: boolean;
  isAppTourCompleted: boolean;
}

/** In milliseconds: how long the start waits for the first screen's data, which avoids a flash of placeholders. */
const FIRST_DATA_TIMEOUT = 200;

/** An error in a step is logged, and the start continues. */
const attempt = async <Result>(step: string, work: () => Result | Promise<Result>) => {
  try {
    return await work();
  } catch (error) {
    logger.error(`The start goes on without: ${step}`, error);
    return undefined;
  }
};

/** Prepares everything that screens need, in this order. Always resolves. */
export const boot = async (stored: Stored, showForceUpdate: () => void) => {
  const { hasNotificationPermission, hasLocationPermission, isAppTourCompleted } = stored;
  logger.info('Booting up the app!');
  // Read in parallel with the next steps, since it is slow.
  const keychain = attempt('keychain', initialize);

  await attempt('remote configuration', retrieveCachedConfig);
  await attempt('device class', initDeviceClass);
  await attempt('device', runBootSetup);
  await keychain;
  await attempt('other pages', syncTabs);
  // Sent without the GraphQL client, which is created meanwhile.
  const firstScreen = attempt('first screen', askForFirstScreen);
  await attempt('GraphQL client', initApollo);
  const home = attempt('home screen', askForFirstHome);
  void logEvent('START_UP', { hasNotificationPermission, hasLocationPermission });
  if (await attempt('forced update', checkForceUpdateRequired)) showForceUpdate();
  await attempt('analytics user', () => setUserId(getAuth0Id()));
  if (!isAppTourCompleted) {
    logger.info('New install detected, clearing keychain.');
    void attempt('clean keychain', () => reset('NEW_INSTALL_DETECTED'));
  }
  await attempt('network', NetworkCheck.initialize);
  await Promise.race([Promise.all([firstScreen, home]), wait(FIRST_DATA_TIMEOUT)]);
  void logEvent('START_UP_FINISH');
};

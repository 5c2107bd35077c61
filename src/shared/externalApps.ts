import { Platform } from 'react-native';
import { canOpenURL, openURL } from '@/device/links';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';

const logger = createLogger('ExternalAppOpener');

const ZAPPEL = {
  app: 'zappel://',
  store: Platform.select({
    ios: 'https://apps.apple.com/be/app/zappel/id0000000000',
    default: 'https://play.google.com/store/apps/details?id=example.zappel.app',
  }),
  phone: 'tel:080000000',
};

/** Opens the app in which flexible transport is booked, or the page from which it is installed. */
export const openZappelApp = async () => {
  void logEvent('PRESS_OPEN_ZAPPEL_APP');
  try {
    await openURL((await canOpenURL(ZAPPEL.app)) ? ZAPPEL.app : ZAPPEL.store);
  } catch (error) {
    logger.error('Could not open Zappel-app', error);
  }
};

export const callZappel = async () => {
  void logEvent('PRESS_CALL_ZAPPEL_NR');
  try {
    await openURL(ZAPPEL.phone);
  } catch (error) {
    logger.error('Could not start call to Zappel', error);
  }
};

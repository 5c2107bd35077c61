import { DIRECTIONS_ADDRESS } from '@/config/buildConfig';
import { hasAppStore } from '@/device/facts';
import { canOpenURL, openURL } from '@/device/links';
import { openPackage } from '@/device/packages';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';

const logger = createLogger('ExternalAppOpener');

const ZAPPEL = {
  scheme: 'zappel://',
  packageId: 'example.zappel.app',
  appStore: 'https://apps.apple.com/be/app/zappel/id0000000000',
  playStore: 'https://play.google.com/store/apps/details?id=example.zappel.app',
  phone: 'tel:080000000',
};

/** Opens the booking app for flexible transport, or its page in the store. */
export const openZappelApp = async () => {
  void logEvent('PRESS_OPEN_ZAPPEL_APP');
  try {
    if (hasAppStore()) await openURL((await canOpenURL(ZAPPEL.scheme)) ? ZAPPEL.scheme : ZAPPEL.appStore);
    else if (!openPackage(ZAPPEL.packageId)) await openURL(ZAPPEL.playStore);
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

interface Place {
  latitude: number;
  longitude: number;
}

/** Opens directions in the phone's map app, if there is one. */
export const openGoogleMapsUrl = async (
  origin: Place,
  destination: Place,
  travelMode: 'walking' | 'bicycling',
) => {
  try {
    const written = ({ latitude, longitude }: Place) => `${latitude},${longitude}`;
    const url = `${DIRECTIONS_ADDRESS}/maps/dir/?api=1&origin=${written(origin)}&destination=${written(destination)}&travelmode=${travelMode}`;
    if (await canOpenURL(url)) await openURL(url);
  } catch (error) {
    logger.error('Could not open Google Maps URL', error);
  }
};

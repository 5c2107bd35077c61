import { PLAY_STORE_ADDRESS, PLAY_STORE_LINK } from '@/config/buildConfig';
import { canOpenURL, openURL } from '@/device/links';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { logEvent } from '@/telemetry/analytics';

/** Opens the app's page in the store. Joining needs the store's app; leaving also works on the web. */
export const openStore = async (event: string, { hasWebPage }: { hasWebPage: boolean }) => {
  void logEvent(event);
  try {
    if (await canOpenURL(PLAY_STORE_LINK)) await openURL(PLAY_STORE_LINK);
    else if (hasWebPage) await openInAppBrowser(PLAY_STORE_ADDRESS);
  } catch (error) {
    console.error('The store could not be opened', error);
  }
};

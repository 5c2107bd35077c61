import { localOrigin } from '@/config/localNetwork';
import { closePage, openPage, type BrowserOptions } from '@/device/browser';
import { openURL } from '@/device/links';
import { createLogger } from '@/utils/logger';

const logger = createLogger('InAppBrowserUtil');

const isPage = (address: string) =>
  /^https:\/\//i.test(address) ||
  /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?([/?#]|$)/i.test(address) ||
  (!!localOrigin() && `${address}/`.startsWith(`${localOrigin()}/`));

/** Texts from a server can contain any address; only these kinds are opened. */
export const isOpenable = (address: string) => isPage(address) || /^(tel|mailto|ravelo):/i.test(address);

/** Opens a link from a server's text in the phone's app for it. */
export const openLink = async (address: string) => {
  if (!isOpenable(address)) throw new Error('The app does not open this kind of address');
  await openURL(address);
};

/** Opens a web page above the app. Failures are only logged. */
export const openInAppBrowser = async (address?: string, androidOptions: BrowserOptions = {}) => {
  try {
    if (!address) throw new Error('The address is missing or empty');
    if (!isPage(address)) return await openLink(address);
    await closePage();
    await openPage(address, { showInRecents: true, ...androidOptions });
  } catch (error) {
    logger.debug('error opening InAppBrowser', error);
  }
};

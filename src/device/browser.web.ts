import { t } from '@/utils/translate';
import { showAlert } from './alert';
import type { BrowserOptions, LoginAnswer } from './types/browser';
import { recordAction } from './simulated/phone';

export type { BrowserOptions, LoginAnswer };

const LOOK_EVERY = 100;
let page: Window | null = null;

export const openPage = async (url: string, _options: BrowserOptions = {}): Promise<void> => {
  if (!/^https?:/i.test(url)) throw new Error('Only web pages can be opened');
  recordAction('opened', url);
  page = window.open(url, '_blank');
  // Keeps the page from accessing the app through `window.opener`.
  if (page) page.opener = null;
};

export const closePage = async (): Promise<void> => {
  page?.close();
  page = null;
};

/** The window's address; undefined while it shows another site. */
const addressOf = (login: Window) => {
  try {
    return login.location.href;
  } catch {
    return '';
  }
};

const openWindow = (url: string) => window.open(url, 'login', 'popup,width=420,height=720');

/** Browsers block windows that open without a press: this asks for one. */
const openWindowByPress = (url: string) =>
  new Promise<Window | null>(resolve => {
    showAlert(t('login_link'), undefined, [
      { text: t('cancel'), style: 'cancel', onPress: () => resolve(null) },
      { text: t('login_button_auth0'), onPress: () => resolve(openWindow(url)) },
    ]);
  });

/**
 * Opens the login in a new window, which must return to an address of this site. The page there sends its address on
 * the channel "login"; if it doesn't, polling finds the address.
 */
export const openLogin = async (url: string, redirectUrl: string): Promise<LoginAnswer> => {
  recordAction('opened', 'login');
  const login = openWindow(url) ?? (await openWindowByPress(url));
  if (!login) return { type: 'cancel' };
  const returns = new BroadcastChannel('login');
  const answer = await new Promise<LoginAnswer>(resolve => {
    const look = (address: unknown) => {
      if (typeof address === 'string' && address.startsWith(redirectUrl)) {
        resolve({ type: 'success', url: address });
      }
    };
    returns.addEventListener('message', ({ data }) => look(data));
    const watch = setInterval(() => {
      look(addressOf(login));
      if (!login.closed) return;
      clearInterval(watch);
      // The page's message may arrive just after it has closed.
      setTimeout(() => resolve({ type: 'cancel' }), LOOK_EVERY);
    }, LOOK_EVERY);
  });
  returns.close();
  login.close();
  return answer;
};

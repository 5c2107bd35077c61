import { createListeners } from '@/utils/createListeners';
import { phone, recordAction } from './simulated/phone';

const opensInTab = (url: string) => /^https?:/i.test(url);
const opensElsewhere = (url: string) => /^(mailto|tel|sms):/i.test(url);
const opensHere = (url: string) => /^ravelo:/i.test(url);
/** The simulated payment sheet opens such links. */
const opensInBankingApp = (url: string) => /^bepgenapp:/i.test(url) && phone.state.hasBankingApp;

const listeners = createListeners<string>();

export const canOpenURL = async (url: string): Promise<boolean> =>
  opensInTab(url) || opensElsewhere(url) || opensHere(url) || opensInBankingApp(url);

export const openURL = async (url: string): Promise<void> => {
  recordAction('opened', url);
  if (opensInTab(url)) window.open(url, '_blank', 'noopener');
  else if (opensElsewhere(url)) window.location.assign(url);
  else if (opensHere(url)) listeners.call(url);
  else throw new Error('A browser cannot open this kind of address');
};

// In a browser, links into the app are ordinary addresses; only the app itself uses its own scheme.
export const addLinkListener = listeners.add;

export const getInitialURL = async (): Promise<string | null> => null;

import { noteDeed } from './simulated/phone';

const opensInTab = (url: string) => /^https?:/i.test(url);
const opensElsewhere = (url: string) => /^(mailto|tel|sms):/i.test(url);

export const canOpenURL = async (url: string): Promise<boolean> => opensInTab(url) || opensElsewhere(url);

export const openURL = async (url: string): Promise<void> => {
  noteDeed('opened', url);
  if (opensInTab(url)) window.open(url, '_blank', 'noopener');
  else if (opensElsewhere(url)) window.location.assign(url);
  else throw new Error('A browser cannot open this kind of address');
};

// In a browser a link into the app is an address, and the address bar has its own way in.
export const addLinkListener = (_listener: (url: string) => void) => () => undefined;

export const getInitialURL = async (): Promise<string | null> => null;

import { setInBackground } from './appState';
import { openDialog } from './dialogs';
import { emit } from './events';
import { expoModule } from './expo';
import { machine, onAndroid, onIPhone } from './machine';
import { load } from './connection';

interface PageListener {
  /** The page has led back to the app. */
  onReturn?: (address: string) => void;
  /** `isAnswered`: a form of the page was sent. */
  onClose?: (isAnswered: boolean) => void;
}

const marks: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'" };
const textOf = (html = '') =>
  html
    .replace(/<(\w+)[^>]*aria-hidden[^>]*>.*?<\/\1>|<[^>]*>/g, ' ')
    .replace(/&([\w#]+);/g, (whole, name: string) => marks[name] ?? whole)
    .replace(/\s+/g, ' ')
    .trim();
const attribute = (tag: string, name: string) => textOf(tag.match(new RegExp(`\\b${name}="([^"]*)"`))?.[1]);
const elements = (html: string, name: string) =>
  [...html.matchAll(new RegExp(`<${name}\\b([^>]*)>([^]*?)</${name}>`, 'g'))].map(([, tag = '', inner]) => ({
    tag,
    text: textOf(inner),
  }));

/** The links and buttons of a web page; its scripts don't run. */
const buttonsOf = (html: string, address: string, go: (address: string, form?: string) => unknown) => ({
  ...Object.fromEntries(
    elements(html, 'a').map(({ tag, text }) => [text, () => void go(attribute(tag, 'href'))]),
  ),
  ...Object.fromEntries(
    elements(html, 'button').map(({ tag, text }) => {
      const field = [attribute(tag, 'name'), attribute(tag, 'value')].map(encodeURIComponent).join('=');
      return [text, () => void go(address, field)];
    }),
  ),
});

/** Shows a page of the local network over the app, and returns a function that closes it. */
export const openPage = (start: string, { onReturn, onClose }: PageListener = {}) => {
  let close = openDialog({ title: start, buttons: {} });
  let isAnswered = false;
  const leave = () => {
    close();
    onClose?.(isAnswered);
  };
  const go = async (address: string, form?: string) => {
    close();
    isAnswered ||= form !== undefined;
    if (address.startsWith('ravelo:')) {
      onReturn?.(address);
      return;
    }
    const url = address.startsWith('/') ? machine.network + address : address;
    const headers = { 'content-type': 'application/x-www-form-urlencoded' };
    const posting = form === undefined ? {} : { method: 'POST', headers, body: form };
    const answer = await load({ url, keepsRedirects: true, ...posting }).catch(() => undefined);
    if (answer?.headers.location) {
      await go(answer.headers.location);
      return;
    }
    const page = answer?.body ?? '';
    const buttons = { ...buttonsOf(page, url, go), 'Close the page': leave };
    close = openDialog({ title: elements(page, 'title')[0]?.text ?? url, buttons, onBack: leave });
  };
  void go(start);
  return () => close();
};

/** Android's browser is another app, so this one is in the background meanwhile. */
const openOnAndroid = async (url: string) => {
  const comeBack = (address?: string) => {
    if (address) emit('url', { url: address });
    setInBackground(false);
  };
  setInBackground(true);
  openPage(url, { onReturn: comeBack, onClose: () => comeBack() });
  return { type: 'opened' };
};

let closePage: (() => void) | undefined;
const openOnIPhone = (url: string) =>
  new Promise<object>(resolve => {
    const end = (answer: object) => {
      closePage = undefined;
      resolve(answer);
    };
    const close = openPage(url, {
      onReturn: address => end({ type: 'success', url: address }),
      onClose: () => end({ type: 'cancel' }),
    });
    closePage = () => {
      close();
      end({ type: 'dismiss' });
    };
  });

export const browserModules = {
  ExpoWebBrowser: expoModule({
    openBrowserAsync: onAndroid(openOnAndroid) ?? openOnIPhone,
    ...onIPhone({ openAuthSessionAsync: openOnIPhone, dismissBrowser: async () => closePage?.() }),
  }),
};

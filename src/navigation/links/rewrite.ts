import { createLogger } from '@/utils/logger';

const logger = createLogger('deeplinks');

const SCHEME = 'ravelo://';
const inLanguage = (word: string) => new RegExp(`/(?:[a-zA-Z]{2}/)?${word}`);
const pages = {
  voucher: inLanguage('tickets/voucher/'),
  ride: inLanguage('rit/'),
  stop: inLanguage('haltes'),
  line: inLanguage('lijnen/'),
  tickets: inLanguage('tickets'),
};

interface Page {
  /** The last segment of the path. */
  id: string;
  query: URLSearchParams;
}

// Encoded, so that a value from an address can't change the rest of the path.
const part = (value: string | null) => encodeURIComponent(value ?? '');

/** Parses an address of the website that shows one stop, line or ride; undefined without an id. */
const readPage = (address: string, word: RegExp): Page | undefined => {
  const found = word.exec(address);
  if (!found) return undefined;
  const [path = '', query = ''] = (address.split('#')[0] ?? '').split(/\?(.*)/s);
  const behind = path.slice(found.index + found[0].length - 1).replace(/\/$/, '');
  if (!behind.includes('/')) return undefined;
  try {
    return {
      id: decodeURIComponent(behind.slice(behind.lastIndexOf('/') + 1)),
      query: new URLSearchParams(query),
    };
  } catch {
    logger.warn('Could not parse ride ID');
    return undefined;
  }
};

const rideAt = ({ id, query }: Page) =>
  query.has('tripId') && `ride/${part(id)}/${part(query.get('tripId'))}/${part(query.get('stopId'))}`;

const stopAt = ({ id, query }: Page) => id && `stop/${part(id)}/${part(query.get('tripStart'))}`;

/** The id of a line's page consists of its entity, one digit, and its number. */
const lineAt = ({ id, query }: Page) =>
  query.has('richtingCode') &&
  `line/${part(id.slice(0, 1))}/${part(query.get('richtingCode'))}/${part(id.slice(1))}/${part(query.get('tripStart'))}`;

const voucherAt = (address: string) => {
  const code = pages.voucher.test(address) && address.replace(pages.voucher, '').replace(/[?#].*/s, '');
  return code && `products/buy/voucher-${code.replaceAll('/', '%2F')}`;
};

/** The app's own path of the tickets contains the same word, so it is excluded. */
const isTicketsPage = (address: string) => pages.tickets.test(address) && !/^\/?products\//.test(address);

const pathInApp = (path: string) => {
  if (path.startsWith('faq')) {
    const rest = path.replace('faq/', '');
    return rest.startsWith('id') ? path : `faq/id/${rest}`;
  }
  if (path.startsWith('subscriptions')) {
    const startsLinking = path.replace('subscriptions/', '') === 'true';
    return `products/subscriptions${startsLinking ? '/startLinkingPivex' : ''}`;
  }
  if (path.startsWith('tickets')) return 'products/tickets';
  if (path.startsWith('products/')) {
    const rest = path.replace('products/', '');
    return /^(tickets|subscriptions)/.test(rest) ? path : `products/buy/${rest.replace('buy/', '')}`;
  }
  return path;
};

/** Converts an address of the website, or a short link into the app, to a path of the link table. */
export const getDeeplinkForPath = (address: string): string => {
  const path = address.replace(SCHEME, '');
  const ride = readPage(path, pages.ride);
  const stop = readPage(path, pages.stop);
  const line = readPage(path, pages.line);
  return (
    voucherAt(path) ||
    (ride && rideAt(ride)) ||
    (stop && stopAt(stop)) ||
    (line && lineAt(line)) ||
    (isTicketsPage(path) && 'products/buy') ||
    pathInApp(path)
  );
};

/** Links to a sheet above the tabs have to wait at start until the tabs are mounted. */
export const avoidDirectDeeplinkOnBoot = (path: string): boolean => /^(detour|ride|line|stop)\//.test(path);

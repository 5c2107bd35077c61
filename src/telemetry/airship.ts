import { AIRSHIP_APP_KEY, AIRSHIP_APP_SECRET, WEBSITE_ADDRESS } from '@/config/buildConfig';
import { createLogger } from '@/utils/logger';
import * as service from '@/device/pushService';

const logger = createLogger('airship');

interface Connections {
  /** Opens the screen that shows one message. */
  openMessage: (id: string) => void;
  /** Rejects for a link that the app doesn't open. */
  openLink: (address: string) => Promise<void>;
}
let connections: Connections | undefined;

/** Called once at start: injects what lies on a higher floor. */
export const connectAirship = (given: Connections) => {
  connections = given;
};

/** For example "https://*.ravelo.example/*" for https://www.ravelo.example. */
const ownAddresses = (website: string) =>
  website.startsWith('https://') ? [website.replace(/^https:\/\/(www\.)?([^/]+).*$/, 'https://*.$2/*')] : [];

/** Only the names of the fields are logged: a push can contain a link with a voucher code. */
const fieldsOf = (push: unknown) => Object.keys(push ?? {}).join(', ');

const listen = (onNotificationOpened: () => void) => {
  service.addListener('notificationResponse', ({ pushPayload, isForeground, actionId }) => {
    logger.debug(`Opened a push with ${fieldsOf(pushPayload)}`);
    logger.debug(`In the foreground: ${isForeground}`);
    logger.debug(`Action: ${actionId}`);
    onNotificationOpened();
  });
  service.addListener('deepLink', ({ deepLink }) => {
    logger.debug('Received a deep link');
    connections?.openLink(deepLink).catch(error => logger.error('The link could not be opened', error));
  });
  service.addListener('displayMessageCenter', ({ messageId }) => {
    if (messageId) connections?.openMessage(messageId);
  });
  service.addListener('pushReceived', event => logger.debug(`Received a push with ${fieldsOf(event)}`));
  service.addListener('channelCreated', ({ channelId }) => logger.debug(`Channel created: ${channelId}`));
  service.addListener('pushTokenReceived', () => logger.debug('Push token received'));
  service.addListener('notificationStatusChanged', status => {
    logger.debug(`User notifications opted in: ${status.isUserOptedIn}`);
    logger.debug(`User notifications options: ${JSON.stringify(status)}`);
  });
  service.addListener('messageCenterUpdated', ({ messageUnreadCount, messageCount }) => {
    logger.debug(`Message center updated - unread: ${messageUnreadCount}`);
    logger.debug(`Message center updated - total messages: ${messageCount}`);
  });
};

let isListening = false;

export const init = async (onNotificationOpened: () => void) => {
  logger.debug('Init Airship');
  // Runs after every change of consent, but the listeners must be added only once.
  if (!isListening) listen(onNotificationOpened);
  isListening = true;
  service.takeOff({
    appKey: AIRSHIP_APP_KEY,
    appSecret: AIRSHIP_APP_SECRET,
    site: 'eu',
    android: { icon: 'notification_icon', accentColor: '#2B3034', defaultChannelId: 'ravelo' },
    urlAllowList: ownAddresses(WEBSITE_ADDRESS),
  });
};

export const captureEvent = async (name: string, properties: object) => {
  try {
    await service.addCustomEvent(name, properties);
  } catch {
    console.error('Something went wrong when sending analytics to Airship', name, properties);
  }
};

export const captureScreen = async (screen: string) => {
  try {
    await service.trackScreen(screen);
  } catch {
    console.error('Something went wrong when sending screen tracker to Airship', screen);
  }
};

export const addSegmentationTag = (tag: string) => service.addTag(tag);
export const removeSegmentationTag = (tag: string) => service.removeTag(tag);

export const setSegmentationAttribute = (name: string, value: string | number | boolean | Date) =>
  service.setAttribute(name, typeof value === 'boolean' ? String(value) : value);
export const removeSegmentationAttribute = (name: string) => service.removeAttribute(name);

export const setUserId = (userId?: string) =>
  userId ? service.identifyContact(userId) : service.resetContact();

export const registerTicketActivity = () => {
  const now = new Date();
  logger.debug('Setting attribute last_ticket_activation_or_purchase', now);
  service.setAttribute('last_ticket_activation_or_purchase', now);
};

let ticketCount = -1;

/** Updates the tag that tells whether the traveller has tickets, when their number changes. */
export const registerTicketPresence = (tickets?: readonly { expires?: string | null }[] | null) => {
  const count = tickets?.length ?? 0;
  if (count === ticketCount) return;
  ticketCount = count;
  if (!tickets || count === 0) {
    logger.debug('Removing tag has_tickets');
    service.removeTag('has_tickets');
    logger.debug('Removing attribute ticket_nearest_to_expiry');
    service.removeAttribute('ticket_nearest_to_expiry');
    return;
  }
  for (const tag of ['had_tickets', 'has_tickets']) {
    logger.debug(`Adding tag ${tag}`);
    service.addTag(tag);
  }
  const expiries = tickets
    .map(ticket => Date.parse(ticket.expires ?? ''))
    .filter(time => !Number.isNaN(time));
  if (!expiries.length) return;
  const nearest = new Date(Math.min(...expiries));
  logger.debug('Setting attribute ticket_nearest_to_expiry', nearest);
  service.setAttribute('ticket_nearest_to_expiry', nearest);
};

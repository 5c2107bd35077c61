import type * as Library from '@ua/react-native-airship';
import { createLogger } from '@/utils/logger';
import { logOnce } from '@/utils/logOnce';
import { untilIdle } from '@/utils/untilIdle';
import { addListener, displayMessage, emit } from './parts/pushEvents';
import type { PushFeature, PushMessage, PushSettings } from './types/pushService';

export { addListener, displayMessage };
export type { PushFeature, PushMessage };

type Service = (typeof Library)['default'];

const logger = createLogger('airship');

/** Undefined until the service is started; resolves to undefined where it can't be. */
let service: Promise<Service | undefined> | undefined;

const passOn = ({ default: airship, EventType }: typeof Library) => {
  airship.addListener(EventType.NotificationResponse, event => emit('notificationResponse', event));
  airship.addListener(EventType.DeepLink, event => emit('deepLink', event));
  airship.addListener(EventType.DisplayMessageCenter, event => emit('displayMessageCenter', event));
  airship.addListener(EventType.PushReceived, event => emit('pushReceived', event));
  airship.addListener(EventType.ChannelCreated, event => emit('channelCreated', event));
  airship.addListener(EventType.PushTokenReceived, event => emit('pushTokenReceived', event));
  airship.addListener(EventType.PushNotificationStatusChangedStatus, ({ status }) =>
    emit('notificationStatusChanged', status),
  );
  airship.addListener(EventType.MessageCenterUpdated, event => emit('messageCenterUpdated', event));
};

const load = async ({ appKey, appSecret, site, android, urlAllowList }: PushSettings) => {
  await untilIdle();
  const library = await import('@ua/react-native-airship');
  const airship = library.default;
  await airship.takeOff({
    default: { appKey, appSecret },
    site,
    android: { notificationConfig: android },
    urlAllowList,
    // All off at first: each feature needs its own consent.
    enabledFeatures: [],
  });
  // The app has its own screens for messages.
  airship.messageCenter.setAutoLaunchDefaultMessageCenter(false);
  passOn(library);
  return airship;
};

/** The features that the app has enabled. Until the first call, those of the last run apply. */
const allowed = new Set<PushFeature>();
let settleFeatures = () => {};
const areFeaturesSettled = new Promise<void>(resolve => {
  settleFeatures = resolve;
});

/** Every feature needs tags and the contact. Messages over the app are enabled together with the message centre. */
const featuresOf = (chosen: ReadonlySet<PushFeature>) =>
  [
    ...chosen,
    ...(chosen.size ? ['tags_and_attributes', 'contacts'] : []),
    ...(chosen.has('message_center') ? ['in_app_automation'] : []),
  ] as Library.Feature[];

/**
 * Calls that must wait until a feature is enabled, since the service drops what comes earlier; only the latest call
 * per subject is kept.
 */
const unsaid = new Map<string, (airship: Service) => Promise<unknown>>();
let mayHear = false;

const catchUp = async () => {
  const airship = await service;
  if (!airship || !mayHear) return;
  const words = [...unsaid.values()];
  unsaid.clear();
  for (const say of words) say(airship).catch(error => logger.info('The push service refused', error));
};
const mention = (subject: string, say: (airship: Service) => Promise<unknown>) => {
  unsaid.delete(subject);
  unsaid.set(subject, say);
  void catchUp();
};

let applied = Promise.resolve();
let isWaiting = false;
const apply = async () => {
  const airship = await service;
  isWaiting = false;
  if (!airship) return;
  await airship.privacyManager.setEnabledFeatures(featuresOf(allowed));
  mayHear = allowed.size > 0;
  await catchUp();
};
/** Combines several changes into one: the service deletes its data when a feature is off even for a moment. */
const applyFeatures = () => {
  if (!isWaiting) {
    isWaiting = true;
    applied = apply();
  }
  return applied;
};

export const enableFeatures = async (enabled: PushFeature[]) => {
  enabled.forEach(feature => allowed.add(feature));
  if (enabled.includes('message_center')) settleFeatures();
  await applyFeatures();
};
export const disableFeatures = async (disabled: PushFeature[]) => {
  disabled.forEach(feature => allowed.delete(feature));
  if (disabled.includes('message_center')) settleFeatures();
  await applyFeatures();
};

export const takeOff = (settings: PushSettings) => {
  if (service) return;
  if (!settings.appKey) return logOnce(logger, 'No push arrives: EXPO_PUBLIC_AIRSHIP_APP_KEY is not set');
  service = load(settings).catch(error => {
    logger.error('The push service could not start', error);
    return undefined;
  });
  areFeaturesSettled.then(applyFeatures).catch(error => logger.info('The push service refused', error));
};

/** Available once the service has registered the phone. */
export const getChannelId = async () => (await (await service)?.channel.waitForChannelId()) ?? undefined;

export const getNamedUserId = async () => (await (await service)?.contact.getNamedUserId()) ?? undefined;
export const identifyContact = (userId: string) =>
  mention('contact', ({ contact }) => contact.identify(userId));
export const resetContact = () => mention('contact', ({ contact }) => contact.reset());

export const getMessages = async (): Promise<PushMessage[]> => {
  await areFeaturesSettled;
  await applied.catch(() => undefined);
  const airship = allowed.has('message_center') && (await service);
  if (!airship) return [];
  const messages = await airship.messageCenter.getMessages();
  return messages.map(message => ({ ...message, sentDate: new Date(message.sentDate).toISOString() }));
};
export const markMessageRead = async (id: string) => (await service)?.messageCenter.markMessageRead(id);
export const deleteMessage = async (id: string) => (await service)?.messageCenter.deleteMessage(id);

export const addCustomEvent = async (eventName: string, properties: object) =>
  (await service)?.analytics.addCustomEvent({ eventName, properties: properties as Library.JsonObject });
export const trackScreen = async (screen: string) => (await service)?.analytics.trackScreen(screen);

export const getTags = async () => (await (await service)?.channel.getTags()) ?? [];
export const addTag = (tag: string) => mention(`tag ${tag}`, ({ channel }) => channel.addTag(tag));
export const removeTag = (tag: string) => mention(`tag ${tag}`, ({ channel }) => channel.removeTag(tag));

export const addTagsToGroup = (group: string, tags: string[]) =>
  mention(`joined ${group}`, ({ channel }) => channel.editTagGroups().addTags(group, tags).apply());
export const removeTagsFromGroup = (group: string, tags: string[]) =>
  mention(`left ${group}`, ({ channel }) => channel.editTagGroups().removeTags(group, tags).apply());

export const setAttribute = (name: string, value: string | number | Date) =>
  mention(`attribute ${name}`, ({ channel }) => channel.editAttributes().setAttribute(name, value).apply());
export const removeAttribute = (name: string) =>
  mention(`attribute ${name}`, ({ channel }) => channel.editAttributes().removeAttribute(name).apply());

export const setLocale = (language: string) =>
  mention('locale', ({ locale }) => locale.setLocaleOverride(language));

export const setUserNotificationsEnabled = async (isEnabled: boolean) =>
  mention('notifications', ({ push }) => push.setUserNotificationsEnabled(isEnabled));

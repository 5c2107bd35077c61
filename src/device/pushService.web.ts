import { request } from '@/utils/http';
import { localOrigin } from '@/utils/localOrigin';
import { postToCollector } from '@/utils/postToCollector';
import { randomUUID } from '@/utils/uuid';
import { addAppStateListener } from './appState';
import { addListener, displayMessage, emit } from './parts/pushEvents';
import { MMKVStorage } from './storage';
import type { PushFeature, PushMessage, PushSettings } from './types/pushService';

export { addListener, displayMessage };
export type { PushFeature, PushMessage };

const CHANNEL = 'push-channel';
let channelId: string | undefined;

export const getChannelId = async () => channelId;

/** Set after the last feature was disabled: nothing more is sent. */
let isSilent = false;

/** Only sent while the service runs; failures are ignored. */
const tell = async (call: string, data: object = {}) => {
  if (channelId && !isSilent) await postToCollector('push', { channelId, call, ...data });
};

/** Calls that must wait until a feature is enabled; only the latest call per subject is kept. */
const unsaid = new Map<string, () => void>();

const LOCALE = 'push-locale';
/** Messages come in the language that was sent last, so fetching them waits for this. */
let localeTold = Promise.resolve();

const mention = (
  call: string,
  data: { name?: string; tag?: string; group?: string } & Record<string, unknown> = {},
) => {
  const say = () => {
    const told = tell(call, data).catch(() => undefined);
    const language = call === 'setLocale' && String(data.language);
    if (!language || language === MMKVStorage.getString(LOCALE)) return;
    MMKVStorage.set(LOCALE, language);
    localeTold = told;
  };
  if (channelId && !isSilent) return say();
  const subject = [
    call.replace(/^(add|remove|set|identify|reset)/, ''),
    data.name,
    data.tag,
    data.group,
  ].join(' ');
  unsaid.delete(subject);
  unsaid.set(subject, say);
};
const catchUp = () => {
  if (isSilent) return;
  for (const say of unsaid.values()) say();
  unsaid.clear();
};

let namedUserId: string | undefined;
export const getNamedUserId = async () => namedUserId;
export const identifyContact = (userId: string) => {
  namedUserId = userId;
  mention('identifyContact', { userId });
};
export const resetContact = () => {
  namedUserId = undefined;
  mention('resetContact');
};

/** The features that the app has enabled. Until the first call the number of messages is unknown. */
const features = new Set<PushFeature>();
let settleFeatures = () => {};
const areFeaturesSettled = new Promise<void>(resolve => {
  settleFeatures = resolve;
});

const messagesAddress = () => `${localOrigin()}/push/${channelId}/messages`;

const fetchMessages = async (): Promise<PushMessage[]> => {
  await areFeaturesSettled;
  if (!channelId || !localOrigin() || !features.has('message_center')) return [];
  await localeTold;
  const { text } = await request(messagesAddress(), { timeout: 10_000 });
  return JSON.parse(text) as PushMessage[];
};

let asked: Promise<PushMessage[]> | undefined;
const share = (messages: Promise<PushMessage[]>) => {
  const end = () => {
    if (asked === messages) asked = undefined;
  };
  asked = messages;
  messages.then(end, end);
  return messages;
};

/** Callers share a request that is under way. */
export const getMessages = () => asked ?? share(fetchMessages());

/** Fetches the messages and tells the listeners their number. Listeners that then read the messages get the same answer. */
const refreshMessages = () =>
  share(
    fetchMessages().then(messages => {
      const messageUnreadCount = messages.filter(message => !message.isRead).length;
      emit('messageCenterUpdated', { messageUnreadCount, messageCount: messages.length });
      return messages;
    }),
  );

const changeMessage = async (method: 'POST' | 'DELETE', path: string) => {
  if (!channelId || !localOrigin()) return;
  await request(`${messagesAddress()}/${path}`, { method, timeout: 10_000 });
  await refreshMessages();
};
export const markMessageRead = (id: string) => changeMessage('POST', `${encodeURIComponent(id)}/read`);
export const deleteMessage = (id: string) => changeMessage('DELETE', encodeURIComponent(id));

export const takeOff = (settings: PushSettings) => {
  if (!settings.appKey || channelId) return;
  const known = MMKVStorage.getString(CHANNEL);
  channelId = known ?? randomUUID();
  if (!known) {
    MMKVStorage.set(CHANNEL, channelId);
    emit('channelCreated', { channelId });
  }
  catchUp();
  addAppStateListener(state => {
    if (state === 'active') void refreshMessages().catch(() => undefined);
  });
};

export const addCustomEvent = (name: string, properties: object) =>
  tell('addCustomEvent', { name, properties });
export const trackScreen = (screen: string) => tell('trackScreen', { screen });

/** Only tags that were set in this run. */
const tags = new Set<string>();
export const getTags = async () => [...tags];
export const addTag = (tag: string) => {
  tags.add(tag);
  mention('addTag', { tag });
};
export const removeTag = (tag: string) => {
  tags.delete(tag);
  mention('removeTag', { tag });
};
export const addTagsToGroup = (group: string, tags: string[]) => mention('addTagsToGroup', { group, tags });
export const removeTagsFromGroup = (group: string, tags: string[]) =>
  mention('removeTagsFromGroup', { group, tags });
export const setAttribute = (name: string, value: string | number | Date) =>
  mention('setAttribute', { name, value });
export const removeAttribute = (name: string) => mention('removeAttribute', { name });
export const setLocale = (language: string) => mention('setLocale', { language });

/** Messages are only available while their feature is enabled. */
const changeFeatures = async (
  call: string,
  changed: PushFeature[],
  change: (feature: PushFeature) => void,
) => {
  const hadMessages = features.has('message_center');
  changed.forEach(change);
  if (features.size) isSilent = false;
  const telling = tell(call, { features: changed });
  isSilent = !features.size;
  catchUp();
  if (changed.includes('message_center')) settleFeatures();
  if (features.has('message_center') !== hadMessages) void refreshMessages().catch(() => undefined);
  await telling;
};
export const enableFeatures = (enabled: PushFeature[]) =>
  changeFeatures('enableFeatures', enabled, feature => features.add(feature));
export const disableFeatures = (disabled: PushFeature[]) =>
  changeFeatures('disableFeatures', disabled, feature => features.delete(feature));

export const setUserNotificationsEnabled = (isEnabled: boolean) =>
  tell('setUserNotificationsEnabled', { isEnabled });

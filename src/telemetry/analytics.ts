import { isAnalyticsConsentGiven, isPushConsentGiven } from '@/store/consents';
import { getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import * as airship from './airship';
import * as sentry from './sentry';
import * as appCenter from './sinks/appCenterAnalytics';
import * as eventHub from './sinks/eventHubAnalytics';
import * as amplitude from './sinks/amplitudeEventSender';
import { buildEventData, setEventUser, type EventData } from './sinks/eventData';
import * as firebase from './sinks/firebaseAnalytics';
import * as instabug from './sinks/instabugService';
import * as mopinion from './sinks/mopinion';

export {
  addSegmentationTag,
  removeSegmentationAttribute,
  removeSegmentationTag,
  setSegmentationAttribute,
} from './airship';

const logger = createLogger('analytics');

type Sink = (tag: string, data: EventData) => unknown;

/** Every event goes to all of these, in this order. */
const sinks: Sink[] = [
  firebase.captureEvent,
  eventHub.captureEvent,
  appCenter.captureEvent,
  airship.captureEvent,
  amplitude.captureEvent,
  mopinion.captureEvent,
];

interface HeldEvent {
  tag: string;
  data: EventData;
}
/** Recorded before consent was given; lost when the app ends. */
let heldEvents: HeldEvent[] = [];

export const getCachedEvents = () => heldEvents;
export const resetCachedEvents = () => {
  heldEvents = [];
};

const mayMeasure = () => isAnalyticsConsentGiven(getState());

/** Sends an error to the crash reporter. Never throws. */
export const captureException = async (error: unknown, context?: sentry.ReportContext) => {
  if ((error as { code?: unknown } | null | undefined)?.code === 'no-internet') return;
  try {
    await sentry.captureException(error, context);
  } catch (failure) {
    logger.warn('The error could not be reported', failure);
  }
};

/** Sends an event to all services, if there is consent. */
export const sendEvent = async (tag: string, data: EventData = {}) => {
  try {
    if (!mayMeasure()) return;
    logger.debug(tag);
    logger.debug(data);
    for (const sink of sinks) Promise.resolve(sink(tag, data)).catch(error => console.error(error));
  } catch {
    // Analytics must never cause an error for the traveller.
  }
};

/** Sends an event if there is consent; else keeps it until there is. */
export const logEvent = async (tag: string, data: object = {}) => {
  try {
    const event = buildEventData(data);
    if (mayMeasure()) void sendEvent(tag, event);
    else heldEvents.push({ tag, data: event });
  } catch {
    // As above.
  }
};
export const captureEvent = logEvent;

export const captureScreen = async (screen: string) => {
  try {
    if (mayMeasure()) await airship.captureScreen(screen);
  } catch (error) {
    await captureException(error);
  }
};

export const setUserId = (userId?: string) => {
  firebase.setUserId(userId).catch(error => console.error(error));
  airship.setUserId(userId);
  setEventUser(userId);
};

/** Called at start and after each change of the consent. */
export const intializeServices = () => {
  logger.info('Initializing analytics services');
  if (mayMeasure()) {
    sentry.init();
    firebase.init().catch(error => logger.warn('Events cannot be counted', error));
    instabug.init();
  } else firebase.stop().catch(error => logger.warn('Events are still counted', error));
  if (isPushConsentGiven(getState())) void airship.init(() => void logEvent('PRESS_PUSH_NOTIFICATION'));
};

export const showFeedbackDialog = async (kind = 'instabug') => {
  if (kind === 'instabug') await instabug.showFeedbackDialog();
};

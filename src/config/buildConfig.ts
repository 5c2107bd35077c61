import { localIds, localOrigin } from './localNetwork';

export { BUILD, isDeveloperBuild, type Build } from '@/utils/buildFlavour';

// The bundler replaces each `process.env.EXPO_PUBLIC_…` by its value, so the names must be written in full. In a web
// build all values are public.

const isOn = (text?: string) => text === 'true';
const local = localOrigin();

/** Source branch, shown with the version. */
export const BRANCH = process.env.EXPO_PUBLIC_BRANCH ?? '';

export const ENABLE_INSTABUG = isOn(process.env.EXPO_PUBLIC_ENABLE_INSTABUG);
export const ENABLE_ANALYTICS = isOn(process.env.EXPO_PUBLIC_ENABLE_ANALYTICS);
export const ENABLE_APPCENTER = isOn(process.env.EXPO_PUBLIC_ENABLE_APPCENTER);
export const ENABLE_CRASHLYTICS = isOn(process.env.EXPO_PUBLIC_ENABLE_CRASHLYTICS);
/** The joint city ticket, whose software is only part of some builds. */
export const ENABLE_TOLVIA = isOn(process.env.EXPO_PUBLIC_ENABLE_TOLVIA);
export const ENABLE_CODEPUSH = isOn(process.env.EXPO_PUBLIC_ENABLE_CODEPUSH);

/** "local" selects the local network's push and crash services, which only work in a browser. */
const keyOf = (key = '') => (key === 'local' && typeof document === 'undefined' ? '' : key);

export const INSTABUG_TOKEN = process.env.EXPO_PUBLIC_INSTABUG_TOKEN ?? '';
export const AIRSHIP_APP_KEY = keyOf(process.env.EXPO_PUBLIC_AIRSHIP_APP_KEY);
export const AIRSHIP_APP_SECRET = process.env.EXPO_PUBLIC_AIRSHIP_APP_SECRET ?? '';
export const SENTRY_DSN = keyOf(process.env.EXPO_PUBLIC_SENTRY_DSN);
export const AMPLITUDE_KEY = process.env.EXPO_PUBLIC_AMPLITUDE_KEY ?? '';
/** Receives the feedback on crowdedness. */
export const AMPLITUDE_ADDRESS = process.env.EXPO_PUBLIC_AMPLITUDE_ADDRESS || local;
export const MOPINION_ID = process.env.EXPO_PUBLIC_MOPINION_ID ?? '';

/** The operator's API gateway: remote configuration and consents. */
export const API_HOST = process.env.EXPO_PUBLIC_API_HOST || local;
export const API_SUBSCRIPTION_KEY = process.env.EXPO_PUBLIC_API_SUBSCRIPTION_KEY ?? '';

/** Base addresses of the four environments; the remote configuration can override them. */
export const BFF_ENDPOINTS = {
  D: process.env.EXPO_PUBLIC_BFF_D || local,
  A: process.env.EXPO_PUBLIC_BFF_A || local,
  S: process.env.EXPO_PUBLIC_BFF_S || local,
  P: process.env.EXPO_PUBLIC_BFF_P || local,
};

export const WEBSITE_ADDRESS = process.env.EXPO_PUBLIC_WEBSITE_ADDRESS || local;
/**
 * The prefixes of links that open the app, separated by commas: the website's hosts for development, web platform,
 * test and acceptance, then the bare domain and the one with "www".
 */
export const WEBSITE_PREFIXES = (
  process.env.EXPO_PUBLIC_WEBSITE_PREFIXES ||
  'https://dev.ravelo.example,https://web-dev.ravelo.example,https://test.ravelo.example,https://acc.ravelo.example,https://ravelo.example,https://www.ravelo.example'
).split(',');
/** Information on what replaced the on-demand bus. */
export const KELBO_ADDRESS = process.env.EXPO_PUBLIC_KELBO_ADDRESS || `${WEBSITE_ADDRESS}/nl/kelbo`;
/** Where travellers manage their travel passes. */
export const CUSTOMER_PORTAL_ADDRESS =
  process.env.EXPO_PUBLIC_CUSTOMER_PORTAL_ADDRESS || `${WEBSITE_ADDRESS}/nl/mijn-ravelo`;
/** The operator's page on a social network, and the group of the beta testers. */
export const SOCIAL_PAGE_ADDRESS =
  process.env.EXPO_PUBLIC_SOCIAL_PAGE_ADDRESS || `${WEBSITE_ADDRESS}/social/ravelo`;
export const TESTERS_GROUP_ADDRESS =
  process.env.EXPO_PUBLIC_TESTERS_GROUP_ADDRESS || `${WEBSITE_ADDRESS}/social/ravelo-testers`;
/** Where travellers choose which e-mails they get. */
export const MAIL_PREFERENCES_ADDRESS =
  process.env.EXPO_PUBLIC_MAIL_PREFERENCES_ADDRESS || `${WEBSITE_ADDRESS}/mail/preferences`;
/** The app's page in the Android store, for the store's app and for a browser. */
export const PLAY_STORE_LINK =
  process.env.EXPO_PUBLIC_PLAY_STORE_LINK || 'market://details?id=com.quorvane.ravelo';
export const PLAY_STORE_ADDRESS =
  process.env.EXPO_PUBLIC_PLAY_STORE_ADDRESS || `${WEBSITE_ADDRESS}/store/ravelo`;
export const HELP_ADDRESS = process.env.EXPO_PUBLIC_HELP_ADDRESS || local;
export const APP_STORE_ADDRESS = process.env.EXPO_PUBLIC_APP_STORE_ADDRESS ?? '';

export const LOGIN_DOMAIN = process.env.EXPO_PUBLIC_LOGIN_DOMAIN || local;
export const LOGIN_CLIENT_ID = process.env.EXPO_PUBLIC_LOGIN_CLIENT_ID || localIds.loginClient;

/** Receives the answers to consent questions; they are read through the API gateway. */
export const CONSENT_RECEIPT_ADDRESS = process.env.EXPO_PUBLIC_CONSENT_RECEIPT_ADDRESS || local;
export const CONSENT_API_KEY = process.env.EXPO_PUBLIC_CONSENT_API_KEY ?? '';
export const CONSENT_DEVICE_KEY = process.env.EXPO_PUBLIC_CONSENT_DEVICE_KEY ?? '';
export const CONSENT_ACCOUNT_KEY = process.env.EXPO_PUBLIC_CONSENT_ACCOUNT_KEY ?? '';
export const PREFERENCE_CENTRE_ID = process.env.EXPO_PUBLIC_PREFERENCE_CENTRE_ID || localIds.preferenceCentre;
export const CONSENT_IDS = {
  travelInformation:
    process.env.EXPO_PUBLIC_CONSENT_TRAVEL_INFORMATION || localIds.consents.travelInformation,
  notifications: process.env.EXPO_PUBLIC_CONSENT_NOTIFICATIONS || localIds.consents.notifications,
  analytics: process.env.EXPO_PUBLIC_CONSENT_ANALYTICS || localIds.consents.analytics,
  location: process.env.EXPO_PUBLIC_CONSENT_LOCATION || localIds.consents.location,
  offers: process.env.EXPO_PUBLIC_CONSENT_OFFERS || localIds.consents.offers,
};

/** The content service: emergency messages, questions and answers, news. */
export const CONTENT_ADDRESS = process.env.EXPO_PUBLIC_CONTENT_ADDRESS || local;
export const CONTENT_SPACE_ID = process.env.EXPO_PUBLIC_CONTENT_SPACE_ID ?? '';
export const CONTENT_API_KEY = process.env.EXPO_PUBLIC_CONTENT_API_KEY ?? '';

/** The server of the base map; its paths begin with `/map/`. */
export const MAP_ADDRESS = process.env.EXPO_PUBLIC_MAP_ADDRESS || local;

export const VEHICLE_STREAM_ADDRESS = process.env.EXPO_PUBLIC_VEHICLE_STREAM_ADDRESS || local;
/** Opens directions in a web map outside the app. */
export const DIRECTIONS_ADDRESS = process.env.EXPO_PUBLIC_DIRECTIONS_ADDRESS || 'https://www.google.com';
/** Signs the tokens for a vehicle's event stream. */
export const VEHICLE_STREAM_KEY = process.env.EXPO_PUBLIC_VEHICLE_STREAM_KEY ?? '';

/** Decrypts the beacons' frames (16 hexadecimal characters), and the trailer that a valid frame ends in (4). */
export const BEACON_CIPHER_KEY = process.env.EXPO_PUBLIC_BEACON_CIPHER_KEY ?? '';
export const BEACON_TRAILER = process.env.EXPO_PUBLIC_BEACON_TRAILER ?? '';

export const ADYEN_CLIENT_KEY = process.env.EXPO_PUBLIC_ADYEN_CLIENT_KEY ?? '';
/** The number to which tickets by text message are sent. */
export const SMS_TICKET_NUMBER = process.env.EXPO_PUBLIC_SMS_TICKET_NUMBER ?? '';

/** Name, public domain and send key of the hub that collects analytics events. */
export const EVENT_HUB_NAMESPACE = process.env.EXPO_PUBLIC_EVENT_HUB_NAMESPACE ?? '';
export const EVENT_HUB_DOMAIN = process.env.EXPO_PUBLIC_EVENT_HUB_DOMAIN ?? '';
export const EVENT_HUB_KEY = process.env.EXPO_PUBLIC_EVENT_HUB_KEY ?? '';

// Leave these unset in a web build.
export const DEVELOPER_CODE_WORD = process.env.EXPO_PUBLIC_DEVELOPER_CODE_WORD ?? '';
export const STATUS_KEY = process.env.EXPO_PUBLIC_STATUS_KEY ?? '';
export const CODE_PUSH_TEST_KEY_IOS = process.env.EXPO_PUBLIC_CODE_PUSH_TEST_KEY_IOS ?? '';
export const CODE_PUSH_TEST_KEY_ANDROID = process.env.EXPO_PUBLIC_CODE_PUSH_TEST_KEY_ANDROID ?? '';

import { localIds, localOrigin } from './localNetwork';

export { BUILD, isDeveloperBuild, type Build } from '@/utils/buildFlavour';

// The bundler replaces each `process.env.EXPO_PUBLIC_…` by its text: the names must stand here in full.
// In a web build anybody can read what stands in them.

const isOn = (text?: string) => text === 'true';
const local = localOrigin();

/** Source branch, shown with the version. */
export const BRANCH = process.env.EXPO_PUBLIC_BRANCH ?? '';

export const ENABLE_INSTABUG = isOn(process.env.EXPO_PUBLIC_ENABLE_INSTABUG);
export const ENABLE_ANALYTICS = isOn(process.env.EXPO_PUBLIC_ENABLE_ANALYTICS);
export const ENABLE_APPCENTER = isOn(process.env.EXPO_PUBLIC_ENABLE_APPCENTER);
export const ENABLE_CRASHLYTICS = isOn(process.env.EXPO_PUBLIC_ENABLE_CRASHLYTICS);
/** The ticket that holds with several companies; its software is part of some builds alone. */
export const ENABLE_TOLVIA = isOn(process.env.EXPO_PUBLIC_ENABLE_TOLVIA);
export const ENABLE_CODEPUSH = isOn(process.env.EXPO_PUBLIC_ENABLE_CODEPUSH);

/** "local" opens the local network's own push and crash service, which serve browsers alone. */
const keyOf = (key = '') => (key === 'local' && typeof document === 'undefined' ? '' : key);

export const INSTABUG_TOKEN = process.env.EXPO_PUBLIC_INSTABUG_TOKEN ?? '';
export const AIRSHIP_APP_KEY = keyOf(process.env.EXPO_PUBLIC_AIRSHIP_APP_KEY);
export const AIRSHIP_APP_SECRET = process.env.EXPO_PUBLIC_AIRSHIP_APP_SECRET ?? '';
export const SENTRY_DSN = keyOf(process.env.EXPO_PUBLIC_SENTRY_DSN);
export const AMPLITUDE_KEY = process.env.EXPO_PUBLIC_AMPLITUDE_KEY ?? '';
/** Takes what travellers say about how busy it is. */
export const AMPLITUDE_ADDRESS = process.env.EXPO_PUBLIC_AMPLITUDE_ADDRESS || local;
export const MOPINION_ID = process.env.EXPO_PUBLIC_MOPINION_ID ?? '';

/** The operator's API gateway: remote configuration and consents. */
export const API_HOST = process.env.EXPO_PUBLIC_API_HOST || local;
export const API_SUBSCRIPTION_KEY = process.env.EXPO_PUBLIC_API_SUBSCRIPTION_KEY ?? '';

/** Base addresses of the backend's four environments, until the remote configuration names others. */
export const BFF_ENDPOINTS = {
  D: process.env.EXPO_PUBLIC_BFF_D || local,
  A: process.env.EXPO_PUBLIC_BFF_A || local,
  S: process.env.EXPO_PUBLIC_BFF_S || local,
  P: process.env.EXPO_PUBLIC_BFF_P || local,
};

export const WEBSITE_ADDRESS = process.env.EXPO_PUBLIC_WEBSITE_ADDRESS || local;
/**
 * Where links into the app may stand, separated by commas: the website's hosts for development, its web platform,
 * test and acceptance, then the bare domain and the one with "www".
 */
export const WEBSITE_PREFIXES = (
  process.env.EXPO_PUBLIC_WEBSITE_PREFIXES ||
  'https://dev.ravelo.example,https://web-dev.ravelo.example,https://test.ravelo.example,https://acc.ravelo.example,https://ravelo.example,https://www.ravelo.example'
).split(',');
/** What became of the on-demand bus that the flexible transport replaced. */
export const KELBO_ADDRESS = process.env.EXPO_PUBLIC_KELBO_ADDRESS || `${WEBSITE_ADDRESS}/nl/kelbo`;
/** Where travellers look after their travel passes themselves. */
export const CUSTOMER_PORTAL_ADDRESS =
  process.env.EXPO_PUBLIC_CUSTOMER_PORTAL_ADDRESS || `${WEBSITE_ADDRESS}/nl/mijn-ravelo`;
/** The operator's page on a social network, and the one of those who test the app. */
export const SOCIAL_PAGE_ADDRESS =
  process.env.EXPO_PUBLIC_SOCIAL_PAGE_ADDRESS || `${WEBSITE_ADDRESS}/social/ravelo`;
export const TESTERS_GROUP_ADDRESS =
  process.env.EXPO_PUBLIC_TESTERS_GROUP_ADDRESS || `${WEBSITE_ADDRESS}/social/ravelo-testers`;
/** Where travellers say which letters they want. */
export const MAIL_PREFERENCES_ADDRESS =
  process.env.EXPO_PUBLIC_MAIL_PREFERENCES_ADDRESS || `${WEBSITE_ADDRESS}/mail/preferences`;
/** The app's own page in the Android store: the link that the store's app takes, and the same page on the web. */
export const PLAY_STORE_LINK =
  process.env.EXPO_PUBLIC_PLAY_STORE_LINK || 'market://details?id=com.quorvane.ravelo';
export const PLAY_STORE_ADDRESS =
  process.env.EXPO_PUBLIC_PLAY_STORE_ADDRESS || `${WEBSITE_ADDRESS}/store/ravelo`;
export const HELP_ADDRESS = process.env.EXPO_PUBLIC_HELP_ADDRESS || local;
export const APP_STORE_ADDRESS = process.env.EXPO_PUBLIC_APP_STORE_ADDRESS ?? '';

export const LOGIN_DOMAIN = process.env.EXPO_PUBLIC_LOGIN_DOMAIN || local;
export const LOGIN_CLIENT_ID = process.env.EXPO_PUBLIC_LOGIN_CLIENT_ID || localIds.loginClient;

/** The consent vendor's receipts; reading consents goes through the API gateway. */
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

/** The content service: emergency messages, questions, news. */
export const CONTENT_ADDRESS = process.env.EXPO_PUBLIC_CONTENT_ADDRESS || local;
export const CONTENT_SPACE_ID = process.env.EXPO_PUBLIC_CONTENT_SPACE_ID ?? '';
export const CONTENT_API_KEY = process.env.EXPO_PUBLIC_CONTENT_API_KEY ?? '';

/** Where the base map comes from: `/map/…` below it. */
export const MAP_ADDRESS = process.env.EXPO_PUBLIC_MAP_ADDRESS || local;

export const VEHICLE_STREAM_ADDRESS = process.env.EXPO_PUBLIC_VEHICLE_STREAM_ADDRESS || local;
/** The web map that shows the way outside the app. */
export const DIRECTIONS_ADDRESS = process.env.EXPO_PUBLIC_DIRECTIONS_ADDRESS || 'https://www.google.com';
/** Signs the tokens that open a vehicle's stream. */
export const VEHICLE_STREAM_KEY = process.env.EXPO_PUBLIC_VEHICLE_STREAM_KEY ?? '';

/** What the vehicles' beacons are enciphered with (16 hexadecimal characters) and end in (4 of them). */
export const BEACON_CIPHER_KEY = process.env.EXPO_PUBLIC_BEACON_CIPHER_KEY ?? '';
export const BEACON_TRAILER = process.env.EXPO_PUBLIC_BEACON_TRAILER ?? '';

export const ADYEN_CLIENT_KEY = process.env.EXPO_PUBLIC_ADYEN_CLIENT_KEY ?? '';
/** Short code of the text messages that buy a ticket. */
export const SMS_TICKET_NUMBER = process.env.EXPO_PUBLIC_SMS_TICKET_NUMBER ?? '';

/** Name and public domain of the hub that collects the analytics events, with the key that may send to it. */
export const EVENT_HUB_NAMESPACE = process.env.EXPO_PUBLIC_EVENT_HUB_NAMESPACE ?? '';
export const EVENT_HUB_DOMAIN = process.env.EXPO_PUBLIC_EVENT_HUB_DOMAIN ?? '';
export const EVENT_HUB_KEY = process.env.EXPO_PUBLIC_EVENT_HUB_KEY ?? '';

// These stay unset in a web build.
export const DEVELOPER_CODE_WORD = process.env.EXPO_PUBLIC_DEVELOPER_CODE_WORD ?? '';
export const STATUS_KEY = process.env.EXPO_PUBLIC_STATUS_KEY ?? '';
export const CODE_PUSH_TEST_KEY_IOS = process.env.EXPO_PUBLIC_CODE_PUSH_TEST_KEY_IOS ?? '';
export const CODE_PUSH_TEST_KEY_ANDROID = process.env.EXPO_PUBLIC_CODE_PUSH_TEST_KEY_ANDROID ?? '';

import {
  API_HOST,
  API_SUBSCRIPTION_KEY,
  CONSENT_ACCOUNT_KEY,
  CONSENT_DEVICE_KEY,
  CONSENT_IDS,
  CONSENT_RECEIPT_ADDRESS,
  EVENT_HUB_KEY,
  EVENT_HUB_NAMESPACE,
  HELP_ADDRESS,
  LOGIN_CLIENT_ID,
  LOGIN_DOMAIN,
  PREFERENCE_CENTRE_ID,
  WEBSITE_ADDRESS,
} from '../buildConfig';
import type {
  ConsentPurposes,
  ConsentServiceSettings,
  EventHubSettings,
  InLanguages,
  LoginSettings,
} from './document';

export const login: LoginSettings = {
  sessionDurationInMilliseconds: 34_186_669_000,
  domain: LOGIN_DOMAIN,
  clientId: LOGIN_CLIENT_ID,
  scope: 'openid profile offline_access email',
  audience: `${LOGIN_DOMAIN}/api/v2/`,
  profileService: `${API_HOST}/profile`,
};

export const consentService: ConsentServiceSettings = {
  deviceCollectionPointKey: CONSENT_DEVICE_KEY,
  accountCollectionPointKey: CONSENT_ACCOUNT_KEY,
  consentReceiptUrl: `${CONSENT_RECEIPT_ADDRESS}/request/v1/consentreceipts`,
  consentBaseUrl: `${API_HOST}/consent/v1`,
  consentSubscriptionKey: API_SUBSCRIPTION_KEY,
  prefCenterId: PREFERENCE_CENTRE_ID,
};

export const consentPurposes: ConsentPurposes = {
  locationConsentIds: [CONSENT_IDS.location],
  notificationsConsentIds: [CONSENT_IDS.notifications],
  analyticsConsentId: CONSENT_IDS.analytics,
  deviceConsentIds: [CONSENT_IDS.notifications, CONSENT_IDS.analytics, CONSENT_IDS.location],
  personalizedTravelInformationId: CONSENT_IDS.travelInformation,
};

export const eventHub: EventHubSettings = {
  servicebusNamespace: EVENT_HUB_NAMESPACE,
  eventhubPath: 'apptracking',
  shareAccessName: 'apptracking-send-auth',
  shareAccessKey: EVENT_HUB_KEY,
  interval: 60,
};

const inEachLanguage = (address: (language: keyof InLanguages) => string): InLanguages => ({
  nl: address('nl'),
  fr: address('fr'),
  en: address('en'),
});

export const contactForm = inEachLanguage(language => `${HELP_ADDRESS}/hc/${language}/requests/new`);
export const crowdednessPage = inEachLanguage(language => `${WEBSITE_ADDRESS}/${language}/crowdedness`);
export const privacyPage = inEachLanguage(language => `${WEBSITE_ADDRESS}/${language}/privacy`);
export const cookiePage = inEachLanguage(language => `${WEBSITE_ADDRESS}/${language}/cookies`);
export const activationHelpPage = `${HELP_ADDRESS}/hc/activate-ticket`;

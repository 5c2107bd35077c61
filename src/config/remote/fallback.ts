import { ADYEN_CLIENT_KEY, BFF_ENDPOINTS, CONTENT_API_KEY, VEHICLE_STREAM_ADDRESS } from '../buildConfig';
import type { RemoteConfig } from './document';
import { consentCopy, smsTickets } from './offers';
import { consentService, contactForm, crowdednessPage, eventHub, login } from './services';

/** Used until a document has been fetched. */
export const fallbackRemoteConfig: RemoteConfig = {
  bffEndpoints: { D: BFF_ENDPOINTS.D, A: BFF_ENDPOINTS.A, P: BFF_ENDPOINTS.P },
  auth0: login,
  consentAxiosConfig: consentService,
  consentCopyConfig: consentCopy,
  eventHub: { ...eventHub, interval: 15 },
  inAppRatingIntervalInDays: 180,
  contentfulApiKey: CONTENT_API_KEY,
  contactFormUrl: contactForm,
  crowdednessExplanationLink: crowdednessPage,
  vehicleLocationStreamBaseUrl: VEHICLE_STREAM_ADDRESS,
  vehicleLocationMaxAgeInSeconds: 90,
  activeAndBoughtProductsPollingInterval: 30_000,
  smsTickets: smsTickets('3,25', '9,25', '0,25', 'Day ticket via SMS'),
  adyen: { environment: 'europe', clientKey: ADYEN_CLIENT_KEY },
  beaconInactiveDuration: 10,
  beaconVisibleStopUpdateDelay: 5,
  digitalTravelDepartureFilterThresholdInSeconds: 120,
  activateDigitalTravelCardProps: { maxNumberOfDismisses: 3, numberOfDaysBetween: 7 },
  lastWidgetBannerSuggestionResetTimestamp: 0,
  lastSupportedVersion: '4.12.0',
  enableAirship: true,
  enableAirship_inbox: true,
  enableMopinion: true,
  enableThreeds2: false,
  enableShow_departure_debug_view: false,
};

import { BFF_ENDPOINTS, CONTENT_API_KEY, VEHICLE_STREAM_ADDRESS, VEHICLE_STREAM_KEY } from './buildConfig';
import type { RemoteConfig } from './remote/document';
import { consentCopy, consents, smsTickets } from './remote/offers';
import {
  activationHelpPage,
  consentPurposes,
  consentService,
  contactForm,
  eventHub,
  login,
} from './remote/services';

type Document = RemoteConfig | null | undefined;

/** A value that is missing or null gives the default; one that is there replaces the default whole. */
const getter =
  <Key extends keyof RemoteConfig>(key: Key, standard: NonNullable<RemoteConfig[Key]>) =>
  (document: Document): NonNullable<RemoteConfig[Key]> =>
    document?.[key] ?? standard;

export const getBffEndpoints = getter('bffEndpoints', BFF_ENDPOINTS);
export const getAuth0Config = getter('auth0', login);
export const getConsentAxiosConfig = getter('consentAxiosConfig', consentService);
export const getConsentPermissionConfig = getter('consentPermissionConfig', consentPurposes);
export const getConsentCopyConfig = getter('consentCopyConfig', consentCopy);
export const getDefaultConsents = getter('defaultConsents', consents);
export const getEventHub = getter('eventHub', eventHub);
export const getMopinionDelays = getter('mopinion', {});
export const getMopinionSkipConfirmationList = getter('mopinionSkipConfirmationList', []);
export const getInAppRatingIntervalInDays = getter('inAppRatingIntervalInDays', 180);
export const getContentfulApiKey = getter('contentfulApiKey', CONTENT_API_KEY);
export const getContactFormUrl = getter('contactFormUrl', contactForm);
export const getCrowdednessExplanationLink = getter('crowdednessExplanationLink', {
  nl: null,
  fr: null,
  en: null,
});
export const getActivateTicketFailedInformationURL = getter(
  'activateTicketFailedInformationURL',
  activationHelpPage,
);
export const getRealtimeStopUpdateInterval = getter('realtimeStopUpdateIntervalV2', 45_000);
export const getRealtimeRideUpdateInterval = getter('realtimeRideUpdateIntervalV2', 45_000);
export const getVehicleLocationStreamBaseUrl = getter('vehicleLocationStreamBaseUrl', VEHICLE_STREAM_ADDRESS);
/** The local network makes a new key at each start and hands it out here. */
export const getVehicleLocationStreamKey = getter('vehicleLocationStreamKey', VEHICLE_STREAM_KEY);
export const getVehicleLocationMaxAgeInSeconds = getter('vehicleLocationMaxAgeInSeconds', 90);
export const getVehicleLocationBeforeDepartureInSeconds = getter(
  'vehicleLocationBeforeDepartureInSeconds',
  120,
);
export const getActiveAndBoughtProductsPollingInterval = getter(
  'activeAndBoughtProductsPollingInterval',
  30_000,
);
export const getTicketBackgroundScanDurationInMs = getter('ticketBackgroundScanDurationInMs', 4000);
export const getSMSTickets = getter('smsTickets', smsTickets('2,65', '7,65', '0,15'));
export const getAdyenEnvironment = (document: Document) => document?.adyen?.environment ?? '';
export const getAdyenClientKey = (document: Document) => document?.adyen?.clientKey ?? '';
export const getBeaconFrozenIntervalInMilliseconds = getter('beaconFrozenIntervalInMilliseconds', 5000);
export const getBeaconInactiveDuration = getter('beaconInactiveDuration', 10);
export const getBeaconVisibleStopUpdateDelay = getter('beaconVisibleStopUpdateDelay', 5);
export const getDigitalTravelDepartureFilterThresholdInSeconds = getter(
  'digitalTravelDepartureFilterThresholdInSeconds',
  120,
);
export const getDigitalTravelVehicleNotFoundButtonTimeoutInMs = getter(
  'digitalTravelVehicleNotFoundButtonTimeoutInMs',
  3000,
);
export const getDigitalTravelDialogVehicleNotFoundButtonTimeoutInMs = getter(
  'digitalTravelDialogVehicleNotFoundButtonTimeoutInMs',
  5000,
);
export const getDigitalTravelIntermediateBeaconScanTimeoutInMs = getter(
  'digitalTravelIntermediateBeaconScanTimeoutInMs',
  3000,
);
export const getRevisionNotificationDelayInSeconds = getter('revisionNotificationDelayInSeconds', 90);
export const getActivateDigitalTravelCardProps = getter('activateDigitalTravelCardProps', {
  maxNumberOfDismisses: 3,
  numberOfDaysBetween: 7,
});
export const getStopNotificationGeofenceRadius = getter('stopNotificationGeofenceRadius', 320);
export const getLastWidgetBannerSuggestionResetTimestamp = getter(
  'lastWidgetBannerSuggestionResetTimestamp',
  0,
);
export const getTolviaPendingOrderExpiryInMinutes = getter('tolviaPendingOrderExpiryInMinutes', 60);

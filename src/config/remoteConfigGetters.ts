import { BFF_ENDPOINTS, CONTENT_API_KEY, VEHICLE_STREAM_ADDRESS, VEHICLE_STREAM_KEY } from './buildConfig';
import type { RemoteConfig } from './remote/document';
import { hasFormOf } from './remote/form';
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

/**
 * Returns the default when the value is missing or has the wrong structure; else the value replaces the default as a
 * whole. `optional` lists the fields that may be missing.
 */
const getter =
  <Key extends keyof RemoteConfig>(
    key: Key,
    standard: NonNullable<RemoteConfig[Key]>,
    optional?: (field: string) => boolean,
  ) =>
  (document: Document): NonNullable<RemoteConfig[Key]> => {
    const value = document?.[key];
    return (hasFormOf(standard, value, optional) ? value : undefined) ?? standard;
  };

const anyField = () => true;

type Amount = {
  [Key in keyof RemoteConfig]-?: number extends RemoteConfig[Key] ? Key : never;
}[keyof RemoteConfig];

/** The longest delay of a timer; a longer one would fire at once. */
const MAX_DELAY = 2 ** 31 - 1;

const amount =
  (key: Amount, standard: number, least = 0) =>
  (document: Document): number => {
    const value: unknown = document?.[key];
    return typeof value === 'number' && value >= least && value <= MAX_DELAY ? value : standard;
  };

/** In milliseconds. At least a second, so that no server is polled without pause. */
const interval = (key: Amount, standard: number) => amount(key, standard, 1000);

export const getBffEndpoints = getter('bffEndpoints', BFF_ENDPOINTS, anyField);
export const getAuth0Config = getter('auth0', login, field => !['domain', 'clientId'].includes(field));
export const getConsentAxiosConfig = getter('consentAxiosConfig', consentService);
export const getConsentPermissionConfig = getter('consentPermissionConfig', consentPurposes);
export const getConsentCopyConfig = getter('consentCopyConfig', consentCopy, anyField);
export const getDefaultConsents = getter('defaultConsents', consents);
export const getEventHub = getter('eventHub', eventHub);
export const getMopinionDelays = getter('mopinion', {});
export const getMopinionSkipConfirmationList = getter('mopinionSkipConfirmationList', []);
export const getInAppRatingIntervalInDays = amount('inAppRatingIntervalInDays', 180);
export const getContentfulApiKey = getter('contentfulApiKey', CONTENT_API_KEY);
export const getContactFormUrl = getter('contactFormUrl', contactForm, anyField);
export const getCrowdednessExplanationLink = getter('crowdednessExplanationLink', {
  nl: null,
  fr: null,
  en: null,
});
export const getActivateTicketFailedInformationURL = getter(
  'activateTicketFailedInformationURL',
  activationHelpPage,
);
export const getRealtimeStopUpdateInterval = interval('realtimeStopUpdateIntervalV2', 45_000);
export const getRealtimeRideUpdateInterval = interval('realtimeRideUpdateIntervalV2', 45_000);
export const getVehicleLocationStreamBaseUrl = getter('vehicleLocationStreamBaseUrl', VEHICLE_STREAM_ADDRESS);
/** The local network creates a new key at each start and sends it here. */
export const getVehicleLocationStreamKey = getter('vehicleLocationStreamKey', VEHICLE_STREAM_KEY);
export const getVehicleLocationMaxAgeInSeconds = amount('vehicleLocationMaxAgeInSeconds', 90);
export const getVehicleLocationBeforeDepartureInSeconds = amount(
  'vehicleLocationBeforeDepartureInSeconds',
  120,
);
export const getActiveAndBoughtProductsPollingInterval = interval(
  'activeAndBoughtProductsPollingInterval',
  30_000,
);
export const getTicketBackgroundScanDurationInMs = amount('ticketBackgroundScanDurationInMs', 4000);
export const getSMSTickets = getter('smsTickets', smsTickets('2,65', '7,65', '0,15'));
export const getAdyenEnvironment = (document: Document) => document?.adyen?.environment ?? '';
export const getAdyenClientKey = (document: Document) => document?.adyen?.clientKey ?? '';
export const getBeaconFrozenIntervalInMilliseconds = amount('beaconFrozenIntervalInMilliseconds', 5000);
export const getBeaconInactiveDuration = amount('beaconInactiveDuration', 10);
export const getBeaconVisibleStopUpdateDelay = amount('beaconVisibleStopUpdateDelay', 5);
export const getDigitalTravelDepartureFilterThresholdInSeconds = amount(
  'digitalTravelDepartureFilterThresholdInSeconds',
  120,
);
export const getDigitalTravelVehicleNotFoundButtonTimeoutInMs = amount(
  'digitalTravelVehicleNotFoundButtonTimeoutInMs',
  3000,
);
export const getDigitalTravelDialogVehicleNotFoundButtonTimeoutInMs = amount(
  'digitalTravelDialogVehicleNotFoundButtonTimeoutInMs',
  5000,
);
export const getDigitalTravelIntermediateBeaconScanTimeoutInMs = amount(
  'digitalTravelIntermediateBeaconScanTimeoutInMs',
  3000,
);
export const getRevisionNotificationDelayInSeconds = amount('revisionNotificationDelayInSeconds', 90);
export const getActivateDigitalTravelCardProps = getter('activateDigitalTravelCardProps', {
  maxNumberOfDismisses: 3,
  numberOfDaysBetween: 7,
});
export const getStopNotificationGeofenceRadius = amount('stopNotificationGeofenceRadius', 320);
export const getLastWidgetBannerSuggestionResetTimestamp = getter(
  'lastWidgetBannerSuggestionResetTimestamp',
  0,
);
export const getTolviaPendingOrderExpiryInMinutes = amount('tolviaPendingOrderExpiryInMinutes', 60);

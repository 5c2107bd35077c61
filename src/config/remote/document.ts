export interface InLanguages<Value = string> {
  nl: Value;
  fr: Value;
  en: Value;
}

export interface LoginSettings {
  sessionDurationInMilliseconds: number;
  domain: string;
  clientId: string;
  scope: string;
  audience: string;
  profileService: string;
}

export interface ConsentServiceSettings {
  deviceCollectionPointKey: string;
  accountCollectionPointKey: string;
  consentReceiptUrl: string;
  consentBaseUrl: string;
  consentSubscriptionKey: string;
  prefCenterId: string;
}

/** Which consent is needed for what, and which consents are stored per device instead of per account. */
export interface ConsentPurposes {
  locationConsentIds: string[];
  notificationsConsentIds: string[];
  analyticsConsentId: string;
  deviceConsentIds: string[];
  personalizedTravelInformationId: string;
}

export interface ConsentCopy {
  mainText: string;
  moreInfo: { privacyPolicyUrl: string; cookiePolicyUrl: string };
}

export interface Consent {
  id: string;
  name: InLanguages;
  description: InLanguages;
  status: 'GIVEN' | 'REJECTED' | 'NOT_ASKED';
}

export interface EventHubSettings {
  servicebusNamespace: string;
  eventhubPath: string;
  shareAccessName: string;
  shareAccessKey: string;
  /** In seconds. */
  interval: number;
}

export interface SmsTicket {
  /** With euro sign and decimal comma. */
  price: string;
  recipient: string;
  smsContent: string;
  name: InLanguages;
  description: InLanguages;
}

/** The versions of the app that have the feature, both bounds included. */
interface ReleasedFeature {
  enabled: boolean;
  minVersion?: string;
  maxVersion?: string;
}

/** What the operator can change without a new release. Every field may be missing. */
export interface RemoteConfig {
  bffEndpoints?: Partial<Record<string, string>> | null;
  auth0?: LoginSettings | null;
  consentAxiosConfig?: ConsentServiceSettings | null;
  consentPermissionConfig?: ConsentPurposes | null;
  consentCopyConfig?: Partial<InLanguages<ConsentCopy>> | null;
  defaultConsents?: Consent[] | null;
  eventHub?: EventHubSettings | null;
  mopinion?: Partial<Record<string, number>> | null;
  mopinionSkipConfirmationList?: string[] | null;
  inAppRatingIntervalInDays?: number | null;
  contentfulApiKey?: string | null;
  contactFormUrl?: Partial<InLanguages> | null;
  crowdednessExplanationLink?: Partial<InLanguages<string | null>> | null;
  activateTicketFailedInformationURL?: string | null;
  realtimeStopUpdateIntervalV2?: number | null;
  realtimeRideUpdateIntervalV2?: number | null;
  vehicleLocationStreamBaseUrl?: string | null;
  vehicleLocationStreamKey?: string | null;
  vehicleLocationMaxAgeInSeconds?: number | null;
  vehicleLocationBeforeDepartureInSeconds?: number | null;
  activeAndBoughtProductsPollingInterval?: number | null;
  ticketBackgroundScanDurationInMs?: number | null;
  smsTickets?: SmsTicket[] | null;
  adyen?: { environment?: string | null; clientKey?: string | null } | null;
  beaconFrozenIntervalInMilliseconds?: number | null;
  beaconInactiveDuration?: number | null;
  beaconVisibleStopUpdateDelay?: number | null;
  digitalTravelDepartureFilterThresholdInSeconds?: number | null;
  digitalTravelVehicleNotFoundButtonTimeoutInMs?: number | null;
  digitalTravelDialogVehicleNotFoundButtonTimeoutInMs?: number | null;
  digitalTravelIntermediateBeaconScanTimeoutInMs?: number | null;
  revisionNotificationDelayInSeconds?: number | null;
  activateDigitalTravelCardProps?: { maxNumberOfDismisses: number; numberOfDaysBetween: number } | null;
  stopNotificationGeofenceRadius?: number | null;
  lastWidgetBannerSuggestionResetTimestamp?: number | null;
  tolviaPendingOrderExpiryInMinutes?: number | null;
  lastSupportedVersion?: string;
  featureToggles?: Partial<Record<string, ReleasedFeature>>;
  /** "enable" and the id of a legacy toggle, capitalised. */
  [legacyToggle: `enable${string}`]: boolean | undefined;
}

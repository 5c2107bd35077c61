import { gql } from './gql';
import type * as Apollo from '@apollo/client';
import * as ApolloReactHooks from './apolloHooks';
export type Maybe<T> = T | null;
export type InputMaybe<T> = Maybe<T>;
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
const defaultOptions = {} as const;
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
};

/** An entrance or exit of a station. */
export type AccessPointStep = {
  __typename?: 'AccessPointStep';
  arrivalName?: Maybe<Scalars['String']['output']>;
  arrivalTimestamp?: Maybe<Scalars['String']['output']>;
  type?: Maybe<RouteStepType>;
};

export type ActivateProductInput = {
  boughtProductId: Scalars['String']['input'];
  deviceId?: InputMaybe<Scalars['String']['input']>;
  /** 0 and 0 if the position is unknown. */
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
};

/** The ticket that was activated. */
export type ActivatedProduct = {
  __typename?: 'ActivatedProduct';
  id: Scalars['String']['output'];
};

export type ActiveProduct = {
  __typename?: 'ActiveProduct';
  firstName?: Maybe<Scalars['String']['output']>;
  id: Scalars['String']['output'];
  lastName?: Maybe<Scalars['String']['output']>;
  licensePlate?: Maybe<Scalars['String']['output']>;
  price?: Maybe<Scalars['Int']['output']>;
  productInfo?: Maybe<ProductInfo>;
  qrCode?: Maybe<Scalars['String']['output']>;
  travellers?: Maybe<Scalars['Int']['output']>;
  validFrom?: Maybe<Scalars['String']['output']>;
  validUntil?: Maybe<Scalars['String']['output']>;
};

export type AlternativeAndReplacementLines = {
  __typename?: 'AlternativeAndReplacementLines';
  alternatives?: Maybe<Array<Line>>;
  replacements?: Maybe<Array<Line>>;
};

export type AlternativeAndReplacementLinesInput = {
  lineId: Scalars['String']['input'];
  timestamp?: InputMaybe<Scalars['String']['input']>;
};

export type AlternativeLinesInput = {
  lineId: Scalars['String']['input'];
  timestamp?: InputMaybe<Scalars['String']['input']>;
};

export type AnnouncementEvent = ChangeLineEvent | ChangeStopEvent | Detour | DetourV2 | Disturbance | NewLineEvent | NewStopEvent | RemoveLineEvent | RemoveStopEvent;

export type Announcements = {
  __typename?: 'Announcements';
  active?: Maybe<Array<AnnouncementEvent>>;
  banner?: Maybe<TranslatedValue>;
  bannerCount?: Maybe<Scalars['Int']['output']>;
  future?: Maybe<Array<AnnouncementEvent>>;
  timestamp?: Maybe<Scalars['String']['output']>;
};

export const AppView = {
  Favorites: 'FAVORITES',
  Line: 'LINE',
  NearbyStop: 'NEARBY_STOP',
  Search: 'SEARCH',
  Stop: 'STOP'
} as const;

export type AppView = typeof AppView[keyof typeof AppView];
export type Badge = {
  __typename?: 'Badge';
  accessibilityLabel?: Maybe<TranslatedValue>;
  badgeType?: Maybe<BadgeType>;
  label?: Maybe<TranslatedValue>;
  /** The badge isn't shown after this time. */
  validUntil?: Maybe<Scalars['String']['output']>;
  /** The screens that show the badge; by default all. */
  views?: Maybe<Array<AppView>>;
};

export const BadgeType = {
  Blue: 'BLUE',
  Green: 'GREEN',
  Grey: 'GREY',
  Red: 'RED'
} as const;

export type BadgeType = typeof BadgeType[keyof typeof BadgeType];
/** The data about a vehicle whose beacon was received. */
export type BeaconInfo = {
  __typename?: 'BeaconInfo';
  block?: Maybe<Scalars['String']['output']>;
  crowdedness?: Maybe<Occupancy>;
  dataSource?: Maybe<BeaconInfoDataSource>;
  line?: Maybe<Line>;
  stopId?: Maybe<Scalars['String']['output']>;
  tripId?: Maybe<Scalars['String']['output']>;
  vehicleNumber: Scalars['String']['output'];
  zone?: Maybe<Scalars['String']['output']>;
};

export const BeaconInfoDataSource = {
  Beacon: 'BEACON',
  Timetable: 'TIMETABLE',
  VehicleApi: 'VEHICLE_API'
} as const;

export type BeaconInfoDataSource = typeof BeaconInfoDataSource[keyof typeof BeaconInfoDataSource];
export type BeaconInfoInput = {
  block?: InputMaybe<Scalars['String']['input']>;
  journey?: InputMaybe<Scalars['Int']['input']>;
  lineGroupId?: InputMaybe<Scalars['String']['input']>;
  stopId?: InputMaybe<Scalars['String']['input']>;
  vehicleNumber: Scalars['String']['input'];
  zone?: InputMaybe<Scalars['String']['input']>;
};

/** One reading of a vehicle's beacon. */
export type BeaconInput = {
  beaconStop?: InputMaybe<Scalars['Int']['input']>;
  block?: InputMaybe<Scalars['Int']['input']>;
  /** In dBm. */
  connectionStrength?: InputMaybe<Scalars['Float']['input']>;
  dataSource?: InputMaybe<BeaconInfoDataSource>;
  /** The decrypted payload, as hex. */
  decryptedMessage?: InputMaybe<Scalars['String']['input']>;
  journey?: InputMaybe<Scalars['Int']['input']>;
  line?: InputMaybe<Scalars['Int']['input']>;
  /** The received frame, as hex. */
  originalMessage?: InputMaybe<Scalars['String']['input']>;
  /** Milliseconds since 1970. */
  stopChangePerformed?: InputMaybe<Scalars['Float']['input']>;
  /** Milliseconds since 1970. */
  timestamp?: InputMaybe<Scalars['Float']['input']>;
  /** UNKNOWN, UPDATING or FROZEN. */
  updateState?: InputMaybe<Scalars['String']['input']>;
  /** LOADING, SUCCESS, BEACON_INFO_NOT_FOUND or ERROR. */
  vehicleDataState?: InputMaybe<Scalars['String']['input']>;
  vehicleNumber: Scalars['String']['input'];
  visibleStop?: InputMaybe<Scalars['Int']['input']>;
  zone?: InputMaybe<Scalars['Int']['input']>;
};

export type BeaconScanForTicketInput = {
  /** Strongest signal first. */
  beacons: Array<BeaconInput>;
  scanDurationInMs?: InputMaybe<Scalars['Int']['input']>;
  ticketId: Scalars['String']['input'];
  timestamp?: InputMaybe<Scalars['String']['input']>;
};

export type BeaconScanInput = {
  beacons: Array<BeaconInput>;
  scanDurationInMs?: InputMaybe<Scalars['Int']['input']>;
  timestamp?: InputMaybe<Scalars['String']['input']>;
};

export type BoardingEventInput = {
  beaconScan?: InputMaybe<BeaconScanInput>;
  block?: InputMaybe<Scalars['String']['input']>;
  boardingDurationInMs?: InputMaybe<Scalars['Int']['input']>;
  boardingScreen?: InputMaybe<BoardingScreen>;
  boardingType: BoardingEventType;
  cardNumber: Scalars['String']['input'];
  coordinate?: InputMaybe<CoordinateInput>;
  dataSource?: InputMaybe<BeaconInfoDataSource>;
  stopId?: InputMaybe<Scalars['String']['input']>;
  tripId?: InputMaybe<Scalars['String']['input']>;
  vehicleNumber?: InputMaybe<Scalars['String']['input']>;
  zone?: InputMaybe<Scalars['String']['input']>;
};

export const BoardingEventType = {
  Revision: 'REVISION',
  Start: 'START',
  Transfer: 'TRANSFER'
} as const;

export type BoardingEventType = typeof BoardingEventType[keyof typeof BoardingEventType];
export const BoardingScreen = {
  Home: 'HOME',
  Stop: 'STOP',
  SubscriptionsTab: 'SUBSCRIPTIONS_TAB',
  Trip: 'TRIP'
} as const;

export type BoardingScreen = typeof BoardingScreen[keyof typeof BoardingScreen];
export type BoughtProduct = {
  __typename?: 'BoughtProduct';
  campaignName?: Maybe<TranslatedValue>;
  expires?: Maybe<Scalars['String']['output']>;
  id: Scalars['String']['output'];
  isActivatable: Scalars['Boolean']['output'];
  isCloseToExpiry: Scalars['Boolean']['output'];
  isInTransfer: Scalars['Boolean']['output'];
  nrOfTicketsLeft?: Maybe<Scalars['Int']['output']>;
  productInfo?: Maybe<ProductInfo>;
  /** The voucher code, while the ticket is being passed on. */
  transferCode?: Maybe<Scalars['String']['output']>;
  /** When it was received from another traveller. */
  transferredOn?: Maybe<Scalars['String']['output']>;
  travellers?: Maybe<Scalars['Int']['output']>;
};

export type BusStep = {
  __typename?: 'BusStep';
  arrivalStop?: Maybe<RouteStop>;
  departureStop?: Maybe<RouteStop>;
  detours?: Maybe<Array<RouteDetour>>;
  intermediateStops?: Maybe<Array<RouteStop>>;
  lineBox?: Maybe<RouteLineBox>;
  lineDestination?: Maybe<Scalars['String']['output']>;
  nrOfStopsNotServed?: Maybe<Scalars['Int']['output']>;
  operator?: Maybe<TransportOperator>;
  polyline?: Maybe<Scalars['String']['output']>;
  routeStepBackgroundColor?: Maybe<Scalars['String']['output']>;
  timelineColor?: Maybe<Scalars['String']['output']>;
  timelineLabelBackgroundColor?: Maybe<Scalars['String']['output']>;
  type?: Maybe<RouteStepType>;
};

export type BuyableProduct = {
  __typename?: 'BuyableProduct';
  maxTravellersLimit?: Maybe<Scalars['Int']['output']>;
  minTravellersLimit?: Maybe<Scalars['Int']['output']>;
  orderAmountLimit?: Maybe<OrderAmountLimit>;
  orderLimit?: Maybe<Scalars['Int']['output']>;
  productInfo?: Maybe<ProductInfo>;
  promotion?: Maybe<Promotion>;
};

export const CaptureTravelContext = {
  Auto: 'AUTO',
  Manual: 'MANUAL'
} as const;

export type CaptureTravelContext = typeof CaptureTravelContext[keyof typeof CaptureTravelContext];
export const CarrierStatus = {
  Deactivated: 'DEACTIVATED',
  Expired: 'EXPIRED',
  Ok: 'OK',
  Requested: 'REQUESTED',
  ToRenew: 'TO_RENEW'
} as const;

export type CarrierStatus = typeof CarrierStatus[keyof typeof CarrierStatus];
export type ChangeLineEvent = {
  __typename?: 'ChangeLineEvent';
  addedStops?: Maybe<Array<StopChangeForLine>>;
  allowPopup: Scalars['Boolean']['output'];
  cardAccessibilityLabel?: Maybe<TranslatedValue>;
  cardDescription?: Maybe<TranslatedValue>;
  cardTitle?: Maybe<TranslatedValue>;
  dateBadge?: Maybe<TranslatedValue>;
  dateBadgeAccessible?: Maybe<TranslatedValue>;
  id: Scalars['String']['output'];
  newLineColors?: Maybe<LineColors>;
  newLineDescription?: Maybe<Scalars['String']['output']>;
  newLinePublicNr?: Maybe<Scalars['String']['output']>;
  oldLineColors?: Maybe<LineColors>;
  oldLineDescription?: Maybe<Scalars['String']['output']>;
  oldLinePublicNr?: Maybe<Scalars['String']['output']>;
  removedStops?: Maybe<Array<StopChangeForLine>>;
  routeLabel?: Maybe<TranslatedValue>;
  timestamp?: Maybe<Scalars['String']['output']>;
  timetableLabel?: Maybe<TranslatedValue>;
};

export type ChangeStopEvent = {
  __typename?: 'ChangeStopEvent';
  addedLines?: Maybe<Array<LineChangeForStop>>;
  allowPopup: Scalars['Boolean']['output'];
  cardAccessibilityLabel?: Maybe<TranslatedValue>;
  cardDescription?: Maybe<TranslatedValue>;
  cardTitle?: Maybe<TranslatedValue>;
  changedLinesLabel?: Maybe<TranslatedValue>;
  dateBadge?: Maybe<TranslatedValue>;
  dateBadgeAccessible?: Maybe<TranslatedValue>;
  id: Scalars['String']['output'];
  locationLabel?: Maybe<TranslatedValue>;
  nameLabel?: Maybe<TranslatedValue>;
  /** Only set if the stop moves. */
  newLocation?: Maybe<Coordinate>;
  removedLines?: Maybe<Array<LineChangeForStop>>;
  visualAccessibilityLabel?: Maybe<TranslatedValue>;
  wheelchairAccessibilityLabel?: Maybe<TranslatedValue>;
  wheelchairAssistanceAccessibilityLabel?: Maybe<TranslatedValue>;
};

export type ConsumeVoucherByCodeInput = {
  code: Scalars['String']['input'];
};

/** A position in degrees. In saved places and favorite routes, -1, -1 means the current location. */
export type Coordinate = {
  __typename?: 'Coordinate';
  ln: Scalars['Float']['output'];
  lt: Scalars['Float']['output'];
};

export type CoordinateInput = {
  ln: Scalars['Float']['input'];
  lt: Scalars['Float']['input'];
};

export type CreateGaltiroOrderInput = {
  orderLine: GaltiroOrderLineInput;
  orderMeta: GaltiroOrderMetaInput;
};

export type CreateOrderInput = {
  orderLine: OrderLineInput;
};

export type CustomEventInput = {
  /** JSON text. */
  data?: InputMaybe<Scalars['String']['input']>;
  eventName: Scalars['String']['input'];
};

export type DbsProductsInput = {
  location?: InputMaybe<CoordinateInput>;
};

export type DeleteStoredPaymentMethodInput = {
  id: Scalars['String']['input'];
};

export type Detour = {
  __typename?: 'Detour';
  affectedLines?: Maybe<Array<Line>>;
  canceledStops?: Maybe<Array<Stop>>;
  dateBadge?: Maybe<TranslatedValue>;
  dateBadgeAccessible?: Maybe<TranslatedValue>;
  /** Markdown. */
  detourDescription?: Maybe<TranslatedValue>;
  detourTitle?: Maybe<TranslatedValue>;
  from?: Maybe<Scalars['String']['output']>;
  id: Scalars['String']['output'];
  replacementStops?: Maybe<Array<Stop>>;
  temporaryStops?: Maybe<Array<Stop>>;
  to?: Maybe<Scalars['String']['output']>;
};

/** Contains either a line or a stop. */
export type DetourInput = {
  combinedDetourId?: InputMaybe<Scalars['String']['input']>;
  lineId?: InputMaybe<Scalars['String']['input']>;
  networkEventId?: InputMaybe<Scalars['String']['input']>;
  stopId?: InputMaybe<Scalars['String']['input']>;
  timestamp?: InputMaybe<Scalars['String']['input']>;
};

export type DetourPeriod = {
  __typename?: 'DetourPeriod';
  accessibilityLabel?: Maybe<TranslatedValue>;
  from?: Maybe<Scalars['String']['output']>;
  label?: Maybe<TranslatedValue>;
  to?: Maybe<Scalars['String']['output']>;
};

/** The effects of a detour on the stops of one line. */
export type DetourSection = {
  __typename?: 'DetourSection';
  canceledStopIds?: Maybe<Array<Scalars['String']['output']>>;
  lineId: Scalars['String']['output'];
  replacementAndTemporaryStopIds?: Maybe<Array<Scalars['String']['output']>>;
};

export const DetourType = {
  Continuous: 'CONTINUOUS',
  Recurring: 'RECURRING'
} as const;

export type DetourType = typeof DetourType[keyof typeof DetourType];
export type DetourV2 = {
  __typename?: 'DetourV2';
  activeDates?: Maybe<Array<DetourPeriod>>;
  affectedLines?: Maybe<Array<Line>>;
  affectedStops?: Maybe<Array<Stop>>;
  detourType?: Maybe<DetourType>;
  futureDates?: Maybe<Array<DetourPeriod>>;
  id: Scalars['String']['output'];
  sections?: Maybe<Array<DetourSection>>;
  title?: Maybe<TranslatedValue>;
};

export type DigitalTravelWidgetResult = {
  __typename?: 'DigitalTravelWidgetResult';
  id: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

export type Disturbance = {
  __typename?: 'Disturbance';
  disturbanceBadge?: Maybe<TranslatedValue>;
  disturbanceDescription?: Maybe<TranslatedValue>;
};

export type EncryptPrivateInfoInput = {
  /** The operator's certificate, or an empty text. */
  x509: Scalars['String']['input'];
};

/** The traveller's name, encrypted for the operator for which a ticket is activated. */
export type EncryptedPrivateInfo = {
  __typename?: 'EncryptedPrivateInfo';
  firstName?: Maybe<Scalars['String']['output']>;
  key?: Maybe<Scalars['String']['output']>;
  lastName?: Maybe<Scalars['String']['output']>;
  pem?: Maybe<Scalars['String']['output']>;
};

export type FavoriteInput = {
  id: Scalars['String']['input'];
};

export const FavoriteLinesWidgetError = {
  GenericError: 'GENERIC_ERROR',
  NotLoggedIn: 'NOT_LOGGED_IN'
} as const;

export type FavoriteLinesWidgetError = typeof FavoriteLinesWidgetError[keyof typeof FavoriteLinesWidgetError];
export type FavoriteLinesWidgetResult = {
  __typename?: 'FavoriteLinesWidgetResult';
  data?: Maybe<Array<LineGroup>>;
  error?: Maybe<FavoriteLinesWidgetError>;
  id: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

export const FavoriteLocationsWidgetError = {
  GenericError: 'GENERIC_ERROR',
  NotLoggedIn: 'NOT_LOGGED_IN'
} as const;

export type FavoriteLocationsWidgetError = typeof FavoriteLocationsWidgetError[keyof typeof FavoriteLocationsWidgetError];
export type FavoriteLocationsWidgetResult = {
  __typename?: 'FavoriteLocationsWidgetResult';
  data?: Maybe<Array<Location>>;
  error?: Maybe<FavoriteLocationsWidgetError>;
  id: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

export const FavoriteRoutesWidgetError = {
  GenericError: 'GENERIC_ERROR',
  NotLoggedIn: 'NOT_LOGGED_IN'
} as const;

export type FavoriteRoutesWidgetError = typeof FavoriteRoutesWidgetError[keyof typeof FavoriteRoutesWidgetError];
export type FavoriteRoutesWidgetResult = {
  __typename?: 'FavoriteRoutesWidgetResult';
  data?: Maybe<Array<Route>>;
  error?: Maybe<FavoriteRoutesWidgetError>;
  id: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

export const FavoriteStopsWidgetError = {
  GenericError: 'GENERIC_ERROR',
  NotLoggedIn: 'NOT_LOGGED_IN'
} as const;

export type FavoriteStopsWidgetError = typeof FavoriteStopsWidgetError[keyof typeof FavoriteStopsWidgetError];
export type FavoriteStopsWidgetInput = {
  id: Scalars['String']['input'];
  includePassages?: InputMaybe<Scalars['Boolean']['input']>;
  type: Scalars['String']['input'];
};

export type FavoriteStopsWidgetResult = {
  __typename?: 'FavoriteStopsWidgetResult';
  data?: Maybe<Array<StopWithPassages>>;
  error?: Maybe<FavoriteStopsWidgetError>;
  id: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

/** Several favorites, in the requested order. */
export type FavoritesInput = {
  ids: Array<Scalars['String']['input']>;
};

export type FollowYourRideWidgetResult = {
  __typename?: 'FollowYourRideWidgetResult';
  id: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

export type GaltiroOrder = {
  __typename?: 'GaltiroOrder';
  amount?: Maybe<Scalars['Int']['output']>;
  id: Scalars['String']['output'];
  orderNeedsPayment: Scalars['Boolean']['output'];
  paymentReference?: Maybe<Scalars['String']['output']>;
  transactionId?: Maybe<Scalars['String']['output']>;
};

export type GaltiroOrderLineInput = {
  productCode: Scalars['String']['input'];
  quantity: Scalars['Int']['input'];
  travellers?: InputMaybe<Scalars['Int']['input']>;
  unitPrice: Scalars['Int']['input'];
};

export type GaltiroOrderMetaInput = {
  totalPrice: Scalars['Int']['input'];
  transactionId: Scalars['String']['input'];
};

export type GenerateVoucherInput = {
  /** The bought ticket to pass on. */
  id: Scalars['String']['input'];
};

export type GetVehicleInput = {
  vehicleNumber: Scalars['String']['input'];
};

export type LicensePlateValidation = {
  __typename?: 'LicensePlateValidation';
  result: Scalars['Boolean']['output'];
};

/** One direction of a line on one service day. */
export type Line = {
  __typename?: 'Line';
  badges?: Maybe<Array<Badge>>;
  colors?: Maybe<LineColors>;
  /** The service day, as dd/MM/yyyy. */
  date: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  destination?: Maybe<Scalars['String']['output']>;
  directionCode?: Maybe<Scalars['String']['output']>;
  entityNumber?: Maybe<Scalars['Int']['output']>;
  /** `entityNumber` × 1000 + `number` in decimals, followed by `directionCode`. */
  id: Scalars['String']['output'];
  isChanged: Scalars['Boolean']['output'];
  isFlex: Scalars['Boolean']['output'];
  isNew: Scalars['Boolean']['output'];
  isRemoved: Scalars['Boolean']['output'];
  /** The last day with a timetable. */
  lastInPlanning?: Maybe<Scalars['String']['output']>;
  /** The same for both directions of a line. Favorite lines are stored by this id. */
  lineGroupId?: Maybe<Scalars['String']['output']>;
  lineIdInOtherDirection?: Maybe<Scalars['String']['output']>;
  lineType?: Maybe<LineType>;
  /** The first day with a timetable. */
  nextInPlanning?: Maybe<Scalars['String']['output']>;
  number?: Maybe<Scalars['Int']['output']>;
  /** The number that is shown to travellers. */
  numberPublic?: Maybe<Scalars['String']['output']>;
  travelType?: Maybe<TravelType>;
};

export type LineAnnouncementsInput = {
  lineId: Scalars['String']['input'];
  timestamp?: InputMaybe<Scalars['String']['input']>;
};

export type LineChangeForStop = {
  __typename?: 'LineChangeForStop';
  line?: Maybe<Line>;
  reason?: Maybe<LineChangeForStopReason>;
  reasonLabel?: Maybe<TranslatedValue>;
};

export const LineChangeForStopReason = {
  LineAdded: 'LINE_ADDED',
  LineRemoved: 'LINE_REMOVED',
  NewlyServed: 'NEWLY_SERVED',
  NoLongerServed: 'NO_LONGER_SERVED'
} as const;

export type LineChangeForStopReason = typeof LineChangeForStopReason[keyof typeof LineChangeForStopReason];
/** Colours as #rrggbb. */
export type LineColors = {
  __typename?: 'LineColors';
  backgroundBorderColor?: Maybe<Scalars['String']['output']>;
  backgroundColor?: Maybe<Scalars['String']['output']>;
  foregroundBorderColor?: Maybe<Scalars['String']['output']>;
  foregroundColor?: Maybe<Scalars['String']['output']>;
};

/** A favorite line with its directions. */
export type LineGroup = {
  __typename?: 'LineGroup';
  id: Scalars['String']['output'];
  lines?: Maybe<Array<Line>>;
};

export type LineInput = {
  lineId: Scalars['String']['input'];
  timestamp?: InputMaybe<Scalars['String']['input']>;
};

export type LinePassage = {
  __typename?: 'LinePassage';
  departureText?: Maybe<Scalars['String']['output']>;
  occupancy?: Maybe<Occupancy>;
  planned?: Maybe<PassageTimes>;
  realtime?: Maybe<PassageTimes>;
  realtimeStatuses?: Maybe<Array<RealtimeStatus>>;
  rideId: Scalars['String']['output'];
  serverTime?: Maybe<Scalars['String']['output']>;
};

export type LineTimetableCell = LinePassage | LineTimetableMidnightSeparator | LineTimetableNoPassage;

export type LineTimetableGrid = {
  __typename?: 'LineTimetableGrid';
  /** False if the line doesn't run on that day. */
  hasRides: Scalars['Boolean']['output'];
  /** One row for each stop. */
  rows?: Maybe<Array<LineTimetableRow>>;
};

export type LineTimetableInput = {
  date?: InputMaybe<Scalars['String']['input']>;
  lineId: Scalars['String']['input'];
};

export type LineTimetableMidnightSeparator = {
  __typename?: 'LineTimetableMidnightSeparator';
  label?: Maybe<TranslatedValue>;
};

export type LineTimetableNoPassage = {
  __typename?: 'LineTimetableNoPassage';
  label?: Maybe<TranslatedValue>;
};

export type LineTimetableRow = {
  __typename?: 'LineTimetableRow';
  badge?: Maybe<Badge>;
  /** One cell for each ride, the same number in every row. */
  columns?: Maybe<Array<LineTimetableCell>>;
  /** The columns whose cells are greyed out in this row. */
  greyedOutPassageIndices?: Maybe<Array<Scalars['Int']['output']>>;
  isServed: Scalars['Boolean']['output'];
  stopId: Scalars['String']['output'];
  stopName?: Maybe<Scalars['String']['output']>;
};

export const LineType = {
  Bus: 'BUS',
  Kelbolijn: 'KELBOLIJN',
  Ravelo: 'RAVELO',
  Tram: 'TRAM'
} as const;

export type LineType = typeof LineType[keyof typeof LineType];
export type LinkSubscriptionInput = {
  /** As yyyy-MM-dd. */
  birthDate: Scalars['String']['input'];
  /** The short (5 digits) or the long number (19 digits). */
  pivex: Scalars['String']['input'];
};

export type LinkSubscriptionNfcInput = {
  pivex: Scalars['String']['input'];
};

export type LinkSubscriptionNrnInput = {
  expirationDate?: InputMaybe<Scalars['String']['input']>;
  /** Digits only. */
  nationalRegistryNumber: Scalars['String']['input'];
  pivex: Scalars['String']['input'];
  serialNumber?: InputMaybe<Scalars['String']['input']>;
};

export type LinkTravelPivexCardIdInput = {
  /** The card's `internalPivexNumber`. */
  pivexCardNumber: Scalars['String']['input'];
};

export type LinkedCard = {
  __typename?: 'LinkedCard';
  pivex?: Maybe<Scalars['String']['output']>;
};

/** A saved place. */
export type Location = {
  __typename?: 'Location';
  /** The traveller's own name for it. */
  alias?: Maybe<Scalars['String']['output']>;
  category?: Maybe<Scalars['String']['output']>;
  coordinate?: Maybe<Coordinate>;
  id: Scalars['String']['output'];
  name?: Maybe<Scalars['String']['output']>;
  type?: Maybe<SuggestionType>;
};

export type LocationInput = {
  alias?: InputMaybe<Scalars['String']['input']>;
  category: Scalars['String']['input'];
  coordinate: CoordinateInput;
  id: Scalars['String']['input'];
  name: Scalars['String']['input'];
  type?: InputMaybe<SuggestionType>;
};

/** Additional data that a ticket needs, such as the number plate of the parked car. */
export const Metadata = {
  LicensePlate: 'LICENSE_PLATE'
} as const;

export type Metadata = typeof Metadata[keyof typeof Metadata];
export type MetroStep = {
  __typename?: 'MetroStep';
  arrivalStation?: Maybe<RouteStation>;
  departureStation?: Maybe<RouteStation>;
  intermediateStations?: Maybe<Array<RouteStation>>;
  lineBox?: Maybe<RouteLineBox>;
  lineDestination?: Maybe<Scalars['String']['output']>;
  operator?: Maybe<TransportOperator>;
  polyline?: Maybe<Scalars['String']['output']>;
  routeStepBackgroundColor?: Maybe<Scalars['String']['output']>;
  timelineColor?: Maybe<Scalars['String']['output']>;
  timelineLabelBackgroundColor?: Maybe<Scalars['String']['output']>;
  type?: Maybe<RouteStepType>;
};

export type Mutation = {
  __typename?: 'Mutation';
  activateProduct?: Maybe<ActivatedProduct>;
  addFavoriteLineGroup?: Maybe<Profile>;
  addFavoriteLocation?: Maybe<Profile>;
  addFavoriteRoute?: Maybe<Profile>;
  addFavoriteStop?: Maybe<Profile>;
  clearTravelState?: Maybe<TravelState>;
  /** Fails like `validateVoucherByCode`. */
  consumeVoucherByCode: Scalars['Boolean']['output'];
  /** Fails with TOO_MUCH_TICKETS_TODAY. */
  createGaltiroOrder?: Maybe<GaltiroOrder>;
  /** Returns the id of the new wallet, which is also the profile's `galtiroWalletId` afterwards. */
  createGaltiroWalletId?: Maybe<Scalars['String']['output']>;
  /** Fails with TOO_MUCH_TICKETS_TODAY. */
  createOrder?: Maybe<Order>;
  customEvent: Scalars['Boolean']['output'];
  deactivateDigitalTravel?: Maybe<TravelState>;
  /** Fails with CUSTOMER_HAS_ACTIVE_CONTRACTS. */
  deleteProfile: Scalars['Boolean']['output'];
  /** Returns the remaining payment methods. */
  deleteStoredPaymentMethod?: Maybe<StoredPaymentMethodList>;
  encryptPrivateInfo?: Maybe<EncryptedPrivateInfo>;
  /** Fails with GENERATE_VOUCHER_CONTRACT_INCOMPLETE or GENERATE_VOUCHER_CONTRACT_NOT_ALLOWED. */
  generateVoucher?: Maybe<Voucher>;
  /**
   * Fails with SUBSCRIPTIONS_NOT_UNIQUE, SUBSCRIPTIONS_INVALID_BIRTHDATE, SUBSCRIPTIONS_NRN_NEEDED,
   * SUBSCRIPTIONS_SERVICE_UNAVAILABLE or SUBSCRIPTIONS_SERVICE_UNKNOWN_ERROR.
   */
  linkSubscription?: Maybe<LinkedCard>;
  /** Fails with SUBSCRIPTIONS_NRN_NEEDED or SUBSCRIPTIONS_PIVEX_NOT_FOUND. */
  linkSubscriptionNfc?: Maybe<LinkedCard>;
  /** Fails with SUBSCRIPTIONS_NRN_NEEDED or SUBSCRIPTIONS_PIVEX_NOT_FOUND. */
  linkSubscriptionNrn?: Maybe<LinkedCard>;
  /** Fails with PIVEX_LINKED_TO_OTHER_CUSTOMER. */
  linkTravelPivexCardId?: Maybe<TravelState>;
  registerAirshipChannelId: Scalars['Boolean']['output'];
  registerBoardingEvent?: Maybe<TravelState>;
  removeFavoriteLineGroup?: Maybe<Profile>;
  removeFavoriteLocation?: Maybe<Profile>;
  removeFavoriteRoute?: Maybe<Profile>;
  removeFavoriteStop?: Maybe<Profile>;
  /** Removes the stops, routes and places with these ids. */
  removeFavorites?: Maybe<Profile>;
  removeHomeLocation?: Maybe<Profile>;
  reportBeaconScan?: Maybe<TravelState>;
  reportBeaconScanForTicket: Scalars['Boolean']['output'];
  resendVerificationEmail: Scalars['Boolean']['output'];
  revokeVoucher: Scalars['Boolean']['output'];
  setHomeLocation?: Maybe<Profile>;
  syncWidgets?: Maybe<WidgetsSync>;
  unlinkSubscription?: Maybe<UnlinkedCard>;
  unregisterAirshipChannelId: Scalars['Boolean']['output'];
  updateFavoriteLineGroupOrder?: Maybe<Profile>;
  updateFavoriteLocation?: Maybe<Profile>;
  updateFavoriteLocationOrder?: Maybe<Profile>;
  updateFavoriteRoute?: Maybe<Profile>;
  updateFavoriteRouteOrder?: Maybe<Profile>;
  updateFavoriteStopOrder?: Maybe<Profile>;
  updatePhoneNumber: Scalars['Boolean']['output'];
  updateProfile?: Maybe<Profile>;
  /** Fails with LICENSE_PLATE_REGISTRATION_NOT_FOUND. */
  validateLicensePlate?: Maybe<LicensePlateValidation>;
};


export type MutationActivateProductArgs = {
  input: ActivateProductInput;
};


export type MutationAddFavoriteLineGroupArgs = {
  input: FavoriteInput;
};


export type MutationAddFavoriteLocationArgs = {
  input: LocationInput;
};


export type MutationAddFavoriteRouteArgs = {
  input: RouteInput;
};


export type MutationAddFavoriteStopArgs = {
  input: FavoriteInput;
};


export type MutationConsumeVoucherByCodeArgs = {
  input: ConsumeVoucherByCodeInput;
};


export type MutationCreateGaltiroOrderArgs = {
  input: CreateGaltiroOrderInput;
};


export type MutationCreateOrderArgs = {
  input: CreateOrderInput;
};


export type MutationCustomEventArgs = {
  input: CustomEventInput;
};


export type MutationDeleteStoredPaymentMethodArgs = {
  input: DeleteStoredPaymentMethodInput;
};


export type MutationEncryptPrivateInfoArgs = {
  input: EncryptPrivateInfoInput;
};


export type MutationGenerateVoucherArgs = {
  input: GenerateVoucherInput;
};


export type MutationLinkSubscriptionArgs = {
  input: LinkSubscriptionInput;
};


export type MutationLinkSubscriptionNfcArgs = {
  input: LinkSubscriptionNfcInput;
};


export type MutationLinkSubscriptionNrnArgs = {
  input: LinkSubscriptionNrnInput;
};


export type MutationLinkTravelPivexCardIdArgs = {
  input: LinkTravelPivexCardIdInput;
};


export type MutationRegisterAirshipChannelIdArgs = {
  input: RegisterAirshipChannelIdInput;
};


export type MutationRegisterBoardingEventArgs = {
  input: BoardingEventInput;
};


export type MutationRemoveFavoriteLineGroupArgs = {
  input: FavoriteInput;
};


export type MutationRemoveFavoriteLocationArgs = {
  input: RemoveLocationInput;
};


export type MutationRemoveFavoriteRouteArgs = {
  input: FavoriteInput;
};


export type MutationRemoveFavoriteStopArgs = {
  input: FavoriteInput;
};


export type MutationRemoveFavoritesArgs = {
  input: FavoritesInput;
};


export type MutationReportBeaconScanArgs = {
  input: BeaconScanInput;
};


export type MutationReportBeaconScanForTicketArgs = {
  input: BeaconScanForTicketInput;
};


export type MutationRevokeVoucherArgs = {
  input: RevokeVoucherInput;
};


export type MutationSetHomeLocationArgs = {
  input: LocationInput;
};


export type MutationSyncWidgetsArgs = {
  input: WidgetsSyncInput;
};


export type MutationUnlinkSubscriptionArgs = {
  input: UnlinkSubscriptionInput;
};


export type MutationUnregisterAirshipChannelIdArgs = {
  input: UnregisterAirshipChannelIdInput;
};


export type MutationUpdateFavoriteLineGroupOrderArgs = {
  input: FavoritesInput;
};


export type MutationUpdateFavoriteLocationArgs = {
  input: UpdateLocationInput;
};


export type MutationUpdateFavoriteLocationOrderArgs = {
  input: FavoritesInput;
};


export type MutationUpdateFavoriteRouteArgs = {
  input: RouteInput;
};


export type MutationUpdateFavoriteRouteOrderArgs = {
  input: FavoritesInput;
};


export type MutationUpdateFavoriteStopOrderArgs = {
  input: FavoritesInput;
};


export type MutationUpdatePhoneNumberArgs = {
  input: UpdatePhoneNumberInput;
};


export type MutationUpdateProfileArgs = {
  input: UpdateProfileInput;
};


export type MutationValidateLicensePlateArgs = {
  input: ValidateLicenseInput;
};

export type NearbyStopsInput = {
  date?: InputMaybe<Scalars['String']['input']>;
  fetchClosestStopGroup?: InputMaybe<Scalars['Boolean']['input']>;
  ln: Scalars['Float']['input'];
  lt: Scalars['Float']['input'];
  /** In metres. */
  radius: Scalars['Float']['input'];
};

export type NearbyStopsWidgetResult = {
  __typename?: 'NearbyStopsWidgetResult';
  id: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

export type NewLineEvent = {
  __typename?: 'NewLineEvent';
  allowPopup: Scalars['Boolean']['output'];
  cardAccessibilityLabel?: Maybe<TranslatedValue>;
  cardDescription?: Maybe<TranslatedValue>;
  cardTitle?: Maybe<TranslatedValue>;
  dateBadge?: Maybe<TranslatedValue>;
  dateBadgeAccessible?: Maybe<TranslatedValue>;
  id: Scalars['String']['output'];
  lineLabel?: Maybe<TranslatedValue>;
  routeLabel?: Maybe<TranslatedValue>;
  timestamp?: Maybe<Scalars['String']['output']>;
  timetableLabel?: Maybe<TranslatedValue>;
  zappelLabel?: Maybe<TranslatedValue>;
};

export type NewStopEvent = {
  __typename?: 'NewStopEvent';
  addedLines?: Maybe<Array<LineChangeForStop>>;
  allowPopup: Scalars['Boolean']['output'];
  cardAccessibilityLabel?: Maybe<TranslatedValue>;
  cardDescription?: Maybe<TranslatedValue>;
  cardTitle?: Maybe<TranslatedValue>;
  dateBadge?: Maybe<TranslatedValue>;
  dateBadgeAccessible?: Maybe<TranslatedValue>;
  id: Scalars['String']['output'];
  stopLabel?: Maybe<TranslatedValue>;
  zappelLabel?: Maybe<TranslatedValue>;
};

export type NextStopPassages = {
  __typename?: 'NextStopPassages';
  passages?: Maybe<Array<StopPassage>>;
  stopId: Scalars['String']['output'];
};

export type NextStopPassagesInput = {
  stopIds: Array<Scalars['String']['input']>;
};

/** The expected crowdedness of a vehicle. Each estimate has its own id, by which the app caches it. */
export type Occupancy = {
  __typename?: 'Occupancy';
  id: Scalars['String']['output'];
  /** From 0 (empty) to 1 (full). */
  score?: Maybe<Scalars['Float']['output']>;
};

export type Order = {
  __typename?: 'Order';
  amount?: Maybe<Scalars['Int']['output']>;
  id: Scalars['String']['output'];
  orderNeedsPayment: Scalars['Boolean']['output'];
  paymentReference?: Maybe<Scalars['String']['output']>;
  status?: Maybe<Scalars['String']['output']>;
};

export type OrderAmountLimit = {
  __typename?: 'OrderAmountLimit';
  /** The number that can be ordered now. 0 blocks the purchase, for the given reason. */
  limit?: Maybe<Scalars['Int']['output']>;
  reason?: Maybe<TranslatedValue>;
};

export type OrderLineInput = {
  /** The number of tickets. */
  number: Scalars['Int']['input'];
  productCode: Scalars['String']['input'];
  /** The number of travellers per ticket. */
  travellers?: InputMaybe<Scalars['Int']['input']>;
};

export type OwnBicycleStep = {
  __typename?: 'OwnBicycleStep';
  distance?: Maybe<Scalars['Int']['output']>;
  minutes?: Maybe<Scalars['Int']['output']>;
  polyline?: Maybe<Scalars['String']['output']>;
  type?: Maybe<RouteStepType>;
};

/** Why a vehicle passes a stop without calling at it. */
export const PassageSkipReason = {
  Disturbed: 'DISTURBED',
  NotServed: 'NOT_SERVED',
  Replaced: 'REPLACED'
} as const;

export type PassageSkipReason = typeof PassageSkipReason[keyof typeof PassageSkipReason];
export type PassageTimes = {
  __typename?: 'PassageTimes';
  arrival?: Maybe<Scalars['String']['output']>;
  departure?: Maybe<Scalars['String']['output']>;
};

export type Person = {
  __typename?: 'Person';
  birthday?: Maybe<Scalars['String']['output']>;
  familyName?: Maybe<Scalars['String']['output']>;
  givenName?: Maybe<Scalars['String']['output']>;
};

export type PivexCarrier = {
  __typename?: 'PivexCarrier';
  canUnlink: Scalars['Boolean']['output'];
  cardNumber?: Maybe<Scalars['String']['output']>;
  carrierStatus?: Maybe<CarrierStatus>;
  cuid?: Maybe<Scalars['String']['output']>;
  digitalTravelAllowed: Scalars['Boolean']['output'];
  digitalTravelEnabled: Scalars['Boolean']['output'];
  expires?: Maybe<Scalars['String']['output']>;
  hasBeenSynced: Scalars['Boolean']['output'];
  id: Scalars['String']['output'];
  /** The card's number for digital travel. */
  internalPivexNumber?: Maybe<Scalars['String']['output']>;
  owner?: Maybe<Scalars['String']['output']>;
  printedPivexNumber?: Maybe<Scalars['String']['output']>;
  status?: Maybe<Scalars['String']['output']>;
  subscriptions?: Maybe<Array<Subscription>>;
  travelPassUuid: Scalars['String']['output'];
};

export type Preference = {
  __typename?: 'Preference';
  createdAt?: Maybe<Scalars['String']['output']>;
  key: Scalars['String']['output'];
  updatedAt?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['String']['output']>;
};

export type PreferenceInput = {
  key: Scalars['String']['input'];
  value?: InputMaybe<Scalars['String']['input']>;
};

export type ProductHistoryItem = {
  __typename?: 'ProductHistoryItem';
  campaign?: Maybe<TranslatedValue>;
  expires?: Maybe<Scalars['String']['output']>;
  id: Scalars['String']['output'];
  nrOfTicketsLeft?: Maybe<Scalars['Int']['output']>;
  price?: Maybe<Scalars['Int']['output']>;
  productInfo?: Maybe<ProductInfo>;
  purchaseTs?: Maybe<Scalars['String']['output']>;
  receivedAt?: Maybe<Scalars['String']['output']>;
  salesChannel?: Maybe<SalesChannel>;
  /** When it was passed on. */
  sentAt?: Maybe<Scalars['String']['output']>;
  travellers?: Maybe<Scalars['Int']['output']>;
  usage?: Maybe<Array<ProductUsageYear>>;
};

export type ProductHistoryMonth = {
  __typename?: 'ProductHistoryMonth';
  /** 0 for January to 11 for December. */
  month: Scalars['Int']['output'];
  products?: Maybe<Array<ProductHistoryItem>>;
};

export type ProductHistoryYear = {
  __typename?: 'ProductHistoryYear';
  months?: Maybe<Array<ProductHistoryMonth>>;
  year: Scalars['Int']['output'];
};

export type ProductInfo = {
  __typename?: 'ProductInfo';
  activeLongDescription?: Maybe<TranslatedValue>;
  activeShortDescription?: Maybe<TranslatedValue>;
  boughtLongDescription?: Maybe<TranslatedValue>;
  boughtShortDescription?: Maybe<TranslatedValue>;
  buyableLongDescription?: Maybe<TranslatedValue>;
  buyableShortDescription?: Maybe<TranslatedValue>;
  /** AUTO: the app reports the vehicles around it when the ticket is activated. */
  captureTravelContext?: Maybe<CaptureTravelContext>;
  description?: Maybe<TranslatedValue>;
  /** The article code, such as ML or M60. */
  id: Scalars['String']['output'];
  metadata?: Maybe<Array<Metadata>>;
  name?: Maybe<TranslatedValue>;
  /** Rides in one ticket. */
  nrOfTickets?: Maybe<Scalars['Int']['output']>;
  /** Of one ticket for one traveller. */
  price?: Maybe<Scalars['Int']['output']>;
  smsAlternative?: Maybe<TranslatedValue>;
  termsAndConditions?: Maybe<TranslatedValue>;
  type?: Maybe<ProductType>;
  validity?: Maybe<TranslatedValue>;
  validityLabelAfterActivation?: Maybe<TranslatedValue>;
  validityLabelAfterPurchase?: Maybe<TranslatedValue>;
};

export type ProductSection = {
  __typename?: 'ProductSection';
  items?: Maybe<Array<ProductSectionItem>>;
  title?: Maybe<TranslatedValue>;
};

export type ProductSectionItem = BuyableProduct | SubscribableProduct;

/** The types of products that this version of the app supports. */
export type ProductSectionsInput = {
  hasGroupTicketsPricingFix?: InputMaybe<Scalars['Boolean']['input']>;
  hasNonGroupTicketMultiPersonPricingFix?: InputMaybe<Scalars['Boolean']['input']>;
  hasValidityLabelSupport?: InputMaybe<Scalars['Boolean']['input']>;
  supportsCombiTickets?: InputMaybe<Scalars['Boolean']['input']>;
  supportsFreeTickets?: InputMaybe<Scalars['Boolean']['input']>;
  supportsGroupTickets?: InputMaybe<Scalars['Boolean']['input']>;
};

export const ProductType = {
  Dbs: 'DBS',
  Mticket: 'MTICKET'
} as const;

export type ProductType = typeof ProductType[keyof typeof ProductType];
export type ProductUsage = {
  __typename?: 'ProductUsage';
  activationTs?: Maybe<Scalars['String']['output']>;
  expirationTs?: Maybe<Scalars['String']['output']>;
  id: Scalars['String']['output'];
};

export type ProductUsageMonth = {
  __typename?: 'ProductUsageMonth';
  /** 0 for January to 11 for December. */
  month: Scalars['Int']['output'];
  usage?: Maybe<Array<ProductUsage>>;
};

export type ProductUsageYear = {
  __typename?: 'ProductUsageYear';
  months?: Maybe<Array<ProductUsageMonth>>;
  year: Scalars['Int']['output'];
};

export type Profile = {
  __typename?: 'Profile';
  auth0Id?: Maybe<Scalars['String']['output']>;
  brokenLineGroupIds?: Maybe<Array<Scalars['String']['output']>>;
  brokenStopIds?: Maybe<Array<Scalars['String']['output']>>;
  customerId?: Maybe<Scalars['String']['output']>;
  displayName?: Maybe<Scalars['String']['output']>;
  email: Scalars['String']['output'];
  emailVerified: Scalars['Boolean']['output'];
  galtiroWalletId?: Maybe<Scalars['String']['output']>;
  home?: Maybe<Location>;
  isBeta: Scalars['Boolean']['output'];
  lineGroups?: Maybe<Array<LineGroup>>;
  locations?: Maybe<Array<Location>>;
  person?: Maybe<Person>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
  preferences?: Maybe<Array<Preference>>;
  routes?: Maybe<Array<Route>>;
  stops?: Maybe<Array<Stop>>;
};

export type Promotion = {
  __typename?: 'Promotion';
  code?: Maybe<Scalars['String']['output']>;
  description?: Maybe<TranslatedValue>;
  /** The id of the banner image in the content service. */
  imageId?: Maybe<Scalars['String']['output']>;
  originalPrice?: Maybe<Scalars['Int']['output']>;
};

export type Query = {
  __typename?: 'Query';
  activeProducts?: Maybe<Array<ActiveProduct>>;
  alternativeAndReplacementLines?: Maybe<AlternativeAndReplacementLines>;
  alternativeLines?: Maybe<Array<Line>>;
  /** Fails with BEACON_INFO_NOT_FOUND if the vehicle's ride is unknown. */
  beaconInfo?: Maybe<BeaconInfo>;
  boughtProducts?: Maybe<Array<BoughtProduct>>;
  /** The tickets of the municipality at the given place. */
  dbsProductsForLocation?: Maybe<Array<BuyableProduct>>;
  detour?: Maybe<DetourV2>;
  line?: Maybe<Line>;
  lineAnnouncements?: Maybe<Announcements>;
  lineTimetableGrid?: Maybe<LineTimetableGrid>;
  linesForStopAndDetour?: Maybe<StopDetourLines>;
  nearbyStops?: Maybe<Array<Stop>>;
  nearbyStopsWithPassages?: Maybe<Array<StopWithPassages>>;
  nextStopPassages?: Maybe<Array<NextStopPassages>>;
  productHistory?: Maybe<Array<ProductHistoryYear>>;
  productSections?: Maybe<Array<ProductSection>>;
  profile?: Maybe<Profile>;
  /** Fails with TRIP_NOT_FOUND if the ride is over or unknown. */
  ridesTimetableV2?: Maybe<RidesTimetable>;
  routeAutoSuggestions?: Maybe<Array<RouteAutoSuggestion>>;
  /** Fails with ROUTEPLANNER_DATE_TOO_FAR_IN_FUTURE (in `meta`: `maxDate`, the last day that can be planned). */
  routeResults?: Maybe<Array<RouteResult>>;
  saldo?: Maybe<Saldo>;
  search?: Maybe<Array<SearchResult>>;
  stop?: Maybe<Stop>;
  stopAlternatives?: Maybe<StopAlternatives>;
  stopAnnouncements?: Maybe<Announcements>;
  stopTimetable?: Maybe<StopTimetable>;
  storedPaymentMethods?: Maybe<StoredPaymentMethodList>;
  subscriptions?: Maybe<Array<Subscription>>;
  subscriptionsByCard?: Maybe<Array<PivexCarrier>>;
  travelState?: Maybe<TravelState>;
  /**
   * Fails with VOUCHER_RATE_LIMIT_REACHED (in `meta`: `attempts`, `blockedUntil`), VOUCHER_NOT_FOUND,
   * VOUCHER_MAX_VOUCHERS_USED_FOR_CAMPAIGN, VOUCHER_NOT_YET_AVAILABLE, VOUCHER_EXPIRED, VOUCHER_OUT_OF_STOCK
   * or VOUCHER_LIMIT_REACHED_FOR_CUSTOMER.
   */
  validateVoucherByCode?: Maybe<Voucher>;
  /** Fails with NOT_FOUND if the vehicle has no current ride. */
  vehicle?: Maybe<Vehicle>;
  /** The data of the widgets named in the input. Works without a login, too: see the widgets' `error`. */
  widgets?: Maybe<WidgetsResult>;
};


export type QueryAlternativeAndReplacementLinesArgs = {
  input: AlternativeAndReplacementLinesInput;
};


export type QueryAlternativeLinesArgs = {
  input: AlternativeLinesInput;
};


export type QueryBeaconInfoArgs = {
  input: BeaconInfoInput;
};


export type QueryDbsProductsForLocationArgs = {
  input: DbsProductsInput;
};


export type QueryDetourArgs = {
  input: DetourInput;
};


export type QueryLineArgs = {
  input: LineInput;
};


export type QueryLineAnnouncementsArgs = {
  input: LineAnnouncementsInput;
};


export type QueryLineTimetableGridArgs = {
  input: LineTimetableInput;
};


export type QueryLinesForStopAndDetourArgs = {
  input: StopDetourLinesInput;
};


export type QueryNearbyStopsArgs = {
  input: NearbyStopsInput;
};


export type QueryNearbyStopsWithPassagesArgs = {
  input: NearbyStopsInput;
};


export type QueryNextStopPassagesArgs = {
  input: NextStopPassagesInput;
};


export type QueryProductSectionsArgs = {
  input: ProductSectionsInput;
};


export type QueryRidesTimetableV2Args = {
  input: RidesTimetableInput;
};


export type QueryRouteAutoSuggestionsArgs = {
  input: RouteAutoSuggestInput;
};


export type QueryRouteResultsArgs = {
  input: RouteQueryInput;
};


export type QuerySaldoArgs = {
  input: SaldoInput;
};


export type QuerySearchArgs = {
  input: SearchInput;
};


export type QueryStopArgs = {
  input: StopInput;
};


export type QueryStopAlternativesArgs = {
  input: StopAlternativesInput;
};


export type QueryStopAnnouncementsArgs = {
  input: StopAnnouncementsInput;
};


export type QueryStopTimetableArgs = {
  input: StopTimetableInput;
};


export type QuerySubscriptionsByCardArgs = {
  input?: InputMaybe<SubscriptionsByCardInput>;
};


export type QueryValidateVoucherByCodeArgs = {
  input: ValidateVoucherByCodeInput;
};


export type QueryVehicleArgs = {
  input: GetVehicleInput;
};


export type QueryWidgetsArgs = {
  input: WidgetsInput;
};

export const RealtimeStatus = {
  ArrivingAtStop: 'ARRIVING_AT_STOP',
  Atstop: 'ATSTOP',
  Cancelled: 'CANCELLED',
  Departed: 'DEPARTED',
  Early: 'EARLY',
  Late: 'LATE',
  Noboarding: 'NOBOARDING',
  Norealtime: 'NOREALTIME',
  NotServed: 'NOT_SERVED',
  Now: 'NOW',
  NoLiveTracking: 'NO_LIVE_TRACKING',
  OnTime: 'ON_TIME',
  Realtime: 'REALTIME'
} as const;

export type RealtimeStatus = typeof RealtimeStatus[keyof typeof RealtimeStatus];
export type RegisterAirshipChannelIdInput = {
  channelId: Scalars['String']['input'];
};

export type RemoveLineEvent = {
  __typename?: 'RemoveLineEvent';
  allowPopup: Scalars['Boolean']['output'];
  alternativeLinesButton?: Maybe<TranslatedValue>;
  cardAccessibilityLabel?: Maybe<TranslatedValue>;
  cardDescription?: Maybe<TranslatedValue>;
  cardTitle?: Maybe<TranslatedValue>;
  dateBadge?: Maybe<TranslatedValue>;
  dateBadgeAccessible?: Maybe<TranslatedValue>;
  id: Scalars['String']['output'];
  lineLabel?: Maybe<TranslatedValue>;
  screenTitle?: Maybe<TranslatedValue>;
  timestamp?: Maybe<Scalars['String']['output']>;
};

export type RemoveLocationInput = {
  /** The place's id. */
  key: Scalars['String']['input'];
};

export type RemoveStopEvent = {
  __typename?: 'RemoveStopEvent';
  allowPopup: Scalars['Boolean']['output'];
  cardAccessibilityLabel?: Maybe<TranslatedValue>;
  cardDescription?: Maybe<TranslatedValue>;
  cardTitle?: Maybe<TranslatedValue>;
  dateBadge?: Maybe<TranslatedValue>;
  dateBadgeAccessible?: Maybe<TranslatedValue>;
  id: Scalars['String']['output'];
  nearbyStopsButton?: Maybe<TranslatedValue>;
  screenTitle?: Maybe<TranslatedValue>;
  stopLabel?: Maybe<TranslatedValue>;
  timestamp?: Maybe<Scalars['String']['output']>;
};

export type RevokeVoucherInput = {
  /** The bought ticket that is no longer passed on. */
  id: Scalars['String']['input'];
};

/** One stop of a ride. */
export type RidePassage = {
  __typename?: 'RidePassage';
  badge?: Maybe<Badge>;
  /** The vehicle's next stop. */
  isHighlighted: Scalars['Boolean']['output'];
  occupancy?: Maybe<Occupancy>;
  planned?: Maybe<PassageTimes>;
  realtime?: Maybe<PassageTimes>;
  realtimeStatuses?: Maybe<Array<RealtimeStatus>>;
  serverTime?: Maybe<Scalars['String']['output']>;
  stop?: Maybe<Stop>;
  /** 1 for the first call of the ride at this stop, 2 for the second. */
  visitNr: Scalars['Int']['output'];
};

export type RidesTimetable = {
  __typename?: 'RidesTimetable';
  crowdedness?: Maybe<Occupancy>;
  destination?: Maybe<Scalars['String']['output']>;
  /** The course of each detour. */
  detourPatterns?: Maybe<Array<Array<Coordinate>>>;
  hasNoLiveTracking: Scalars['Boolean']['output'];
  isRideCancelled: Scalars['Boolean']['output'];
  passages?: Maybe<Array<RidePassage>>;
  /** The course of the ride, if requested by the input. */
  patternActual?: Maybe<Array<Coordinate>>;
  vehicleNumber?: Maybe<Scalars['String']['output']>;
};

export const RidesTimetableFetchReason = {
  BeaconTripIdChange: 'BEACON_TRIP_ID_CHANGE',
  ErrorStateRefreshButton: 'ERROR_STATE_REFRESH_BUTTON',
  Focus: 'FOCUS',
  Initial: 'INITIAL',
  Interval: 'INTERVAL',
  NextRidePressed: 'NEXT_RIDE_PRESSED',
  PreviousRidePressed: 'PREVIOUS_RIDE_PRESSED',
  RefreshButton: 'REFRESH_BUTTON'
} as const;

export type RidesTimetableFetchReason = typeof RidesTimetableFetchReason[keyof typeof RidesTimetableFetchReason];
export type RidesTimetableInput = {
  date?: InputMaybe<Scalars['String']['input']>;
  fetchReason?: InputMaybe<RidesTimetableFetchReason>;
  forceData?: InputMaybe<Scalars['Boolean']['input']>;
  includePattern?: InputMaybe<Scalars['Boolean']['input']>;
  lineId: Scalars['String']['input'];
  tripId: Scalars['String']['input'];
};

/** A favorite route. */
export type Route = {
  __typename?: 'Route';
  arrival?: Maybe<RouteEnd>;
  departure?: Maybe<RouteEnd>;
  id: Scalars['String']['output'];
  maxWalkDistance?: Maybe<Scalars['Int']['output']>;
  transfers?: Maybe<Scalars['Int']['output']>;
  transports?: Maybe<Array<Transport>>;
};

export type RouteAutoSuggestInput = {
  /** Places near here come first. */
  coordinate?: InputMaybe<CoordinateInput>;
  query: Scalars['String']['input'];
};

export type RouteAutoSuggestion = {
  __typename?: 'RouteAutoSuggestion';
  address?: Maybe<Scalars['String']['output']>;
  coordinate?: Maybe<Coordinate>;
  id: Scalars['String']['output'];
  name?: Maybe<Scalars['String']['output']>;
  type?: Maybe<SuggestionType>;
};

/** A detour that affects a step. Not a `Detour`, since it has no id. */
export type RouteDetour = {
  __typename?: 'RouteDetour';
  affectedLines?: Maybe<Array<Line>>;
  affectedStops?: Maybe<Array<Stop>>;
  description?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
};

export type RouteEnd = {
  __typename?: 'RouteEnd';
  coordinate?: Maybe<Coordinate>;
  name?: Maybe<Scalars['String']['output']>;
  type?: Maybe<SuggestionType>;
};

export type RouteEndInput = {
  coordinate: CoordinateInput;
  name?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<SuggestionType>;
};

export type RouteInput = {
  arrival: RouteEndInput;
  departure: RouteEndInput;
  id: Scalars['String']['input'];
  maxWalkDistance?: InputMaybe<Scalars['Int']['input']>;
  transfers?: InputMaybe<Scalars['Int']['input']>;
  transports?: InputMaybe<Array<Transport>>;
};

export type RouteLineBox = {
  __typename?: 'RouteLineBox';
  backgroundColor?: Maybe<Scalars['String']['output']>;
  borderColor?: Maybe<Scalars['String']['output']>;
  /** The line number as shown. */
  line?: Maybe<Scalars['String']['output']>;
  textColor?: Maybe<Scalars['String']['output']>;
};

export type RouteQueryInput = {
  /** The number of journeys to return. */
  alternatives?: InputMaybe<Scalars['Int']['input']>;
  arrival: CoordinateInput;
  departure: CoordinateInput;
  /** nl, fr or en. */
  language?: InputMaybe<Scalars['String']['input']>;
  maxWalkDistance?: InputMaybe<Scalars['Int']['input']>;
  timestamp?: InputMaybe<Scalars['String']['input']>;
  timestampChoice?: InputMaybe<TimestampChoice>;
  /** The maximum number of transfers. */
  transfers?: InputMaybe<Scalars['Int']['input']>;
  transports?: InputMaybe<Array<Transport>>;
  walkingSpeed?: InputMaybe<WalkingSpeed>;
};

export type RouteResult = {
  __typename?: 'RouteResult';
  arrivalTimestamp?: Maybe<Scalars['String']['output']>;
  bikingMinutes?: Maybe<Scalars['Int']['output']>;
  departureTimestamp?: Maybe<Scalars['String']['output']>;
  id: Scalars['String']['output'];
  nrOfStopsNotServed?: Maybe<Scalars['Int']['output']>;
  nrOfTransfers?: Maybe<Scalars['Int']['output']>;
  /** False if the journey isn't possible, for example because of a detour. */
  routeIsPossible: Scalars['Boolean']['output'];
  steps?: Maybe<Array<RouteResultStep>>;
  totalMinutes?: Maybe<Scalars['Int']['output']>;
  walkingMinutes?: Maybe<Scalars['Int']['output']>;
};

export type RouteResultStep = AccessPointStep | BusStep | MetroStep | OwnBicycleStep | SharedBicycleStep | SharedScooterStep | TrainStep | TramStep | WaitingStep | WalkingStep;

export type RouteStation = {
  __typename?: 'RouteStation';
  coordinate?: Maybe<Coordinate>;
  delayInMins?: Maybe<Scalars['Int']['output']>;
  isRealtime: Scalars['Boolean']['output'];
  name?: Maybe<Scalars['String']['output']>;
  timestamp?: Maybe<Scalars['String']['output']>;
};

export const RouteStepType = {
  AccessPoint: 'ACCESS_POINT',
  Bus: 'BUS',
  Metro: 'METRO',
  OwnBicycle: 'OWN_BICYCLE',
  SharedBicycle: 'SHARED_BICYCLE',
  SharedScooter: 'SHARED_SCOOTER',
  Train: 'TRAIN',
  Tram: 'TRAM',
  Waiting: 'WAITING',
  Walking: 'WALKING'
} as const;

export type RouteStepType = typeof RouteStepType[keyof typeof RouteStepType];
/** A vehicle's call at a stop. Without a service day, so not a `Stop`. */
export type RouteStop = {
  __typename?: 'RouteStop';
  accessibility?: Maybe<Array<Scalars['String']['output']>>;
  badges?: Maybe<Array<Badge>>;
  coordinate?: Maybe<Coordinate>;
  /** Negative if the vehicle is early. */
  delayInMins?: Maybe<Scalars['Int']['output']>;
  isRealtime: Scalars['Boolean']['output'];
  isServed: Scalars['Boolean']['output'];
  name?: Maybe<Scalars['String']['output']>;
  stopId?: Maybe<Scalars['String']['output']>;
  timestamp?: Maybe<Scalars['String']['output']>;
};

/** The balance of a ticket card. */
export type Saldo = {
  __typename?: 'Saldo';
  cardNumber?: Maybe<Scalars['String']['output']>;
  /** Shown instead of the balance. */
  errorMessage?: Maybe<TranslatedValue>;
  /** Rides left. */
  saldo?: Maybe<Scalars['Int']['output']>;
  status?: Maybe<Scalars['String']['output']>;
  updatedAt?: Maybe<Scalars['String']['output']>;
  validations?: Maybe<Array<SaldoValidation>>;
};

export type SaldoInput = {
  cardNumber: Scalars['String']['input'];
};

export type SaldoValidation = {
  __typename?: 'SaldoValidation';
  timestamp?: Maybe<Scalars['String']['output']>;
  /** Rides taken. */
  value?: Maybe<Scalars['Int']['output']>;
};

export const SalesChannel = {
  App: 'app',
  Support: 'support',
  Unknown: 'unknown',
  Voucher: 'voucher',
  Web: 'web'
} as const;

export type SalesChannel = typeof SalesChannel[keyof typeof SalesChannel];
export type SearchInput = {
  coordinates?: InputMaybe<CoordinateInput>;
  /** The number of results to skip; a page has 25. */
  offset?: InputMaybe<Scalars['Int']['input']>;
  /** The search text. A prefix can limit the results to stops or lines. */
  query: Scalars['String']['input'];
};

export type SearchResult = Line | Stop;

export type SharedBicycleStep = {
  __typename?: 'SharedBicycleStep';
  arrivalName?: Maybe<Scalars['String']['output']>;
  arrivalTimestamp?: Maybe<Scalars['String']['output']>;
  departureName?: Maybe<Scalars['String']['output']>;
  departureTimestamp?: Maybe<Scalars['String']['output']>;
  distance?: Maybe<Scalars['Int']['output']>;
  minutes?: Maybe<Scalars['Int']['output']>;
  operator?: Maybe<TransportOperator>;
  operatorName?: Maybe<Scalars['String']['output']>;
  polyline?: Maybe<Scalars['String']['output']>;
  routeStepBackgroundColor?: Maybe<Scalars['String']['output']>;
  timelineColor?: Maybe<Scalars['String']['output']>;
  timelineLabelBackgroundColor?: Maybe<Scalars['String']['output']>;
  type?: Maybe<RouteStepType>;
};

export type SharedScooterStep = {
  __typename?: 'SharedScooterStep';
  arrivalName?: Maybe<Scalars['String']['output']>;
  arrivalTimestamp?: Maybe<Scalars['String']['output']>;
  departureName?: Maybe<Scalars['String']['output']>;
  departureTimestamp?: Maybe<Scalars['String']['output']>;
  distance?: Maybe<Scalars['Int']['output']>;
  minutes?: Maybe<Scalars['Int']['output']>;
  operator?: Maybe<TransportOperator>;
  operatorName?: Maybe<Scalars['String']['output']>;
  polyline?: Maybe<Scalars['String']['output']>;
  routeStepBackgroundColor?: Maybe<Scalars['String']['output']>;
  timelineColor?: Maybe<Scalars['String']['output']>;
  timelineLabelBackgroundColor?: Maybe<Scalars['String']['output']>;
  type?: Maybe<RouteStepType>;
};

/** One stop on one service day. */
export type Stop = {
  __typename?: 'Stop';
  /** The impairments with which the stop can be used: MOTORISCHE_BEPERKING, MOTORISCH_MET_ASSIST, VISUELE_BEPERKING. */
  accessibility?: Maybe<Array<Scalars['String']['output']>>;
  address?: Maybe<Scalars['String']['output']>;
  badges?: Maybe<Array<Badge>>;
  coordinate?: Maybe<Coordinate>;
  /** The service day, as dd/MM/yyyy. */
  date: Scalars['String']['output'];
  destinations?: Maybe<Array<Scalars['String']['output']>>;
  disruptions?: Maybe<Scalars['String']['output']>;
  /** In metres, from the centre of a search for nearby stops; otherwise null. */
  distance?: Maybe<Scalars['Int']['output']>;
  flexDestinations?: Maybe<Array<TranslatedValue>>;
  id: Scalars['String']['output'];
  isChanged: Scalars['Boolean']['output'];
  isFlexOnly: Scalars['Boolean']['output'];
  isKelboOnly: Scalars['Boolean']['output'];
  isNew: Scalars['Boolean']['output'];
  isRemoved: Scalars['Boolean']['output'];
  isServed: Scalars['Boolean']['output'];
  isTemporaryStop: Scalars['Boolean']['output'];
  /** The last day with a timetable. */
  lastInPlanning?: Maybe<Scalars['String']['output']>;
  lineDestinations?: Maybe<Array<Scalars['String']['output']>>;
  lines?: Maybe<Array<Line>>;
  name?: Maybe<Scalars['String']['output']>;
  /** The first day with a timetable. */
  nextInPlanning?: Maybe<Scalars['String']['output']>;
  /** The stop that replaces this one. */
  redirectId?: Maybe<Scalars['String']['output']>;
};

export type StopAlternatives = {
  __typename?: 'StopAlternatives';
  stops?: Maybe<Array<Stop>>;
};

export type StopAlternativesInput = {
  lineId: Scalars['String']['input'];
  stopId: Scalars['String']['input'];
  timestamp?: InputMaybe<Scalars['String']['input']>;
};

export type StopAnnouncementsInput = {
  stopId: Scalars['String']['input'];
  timestamp?: InputMaybe<Scalars['String']['input']>;
};

export type StopChangeForLine = {
  __typename?: 'StopChangeForLine';
  reason?: Maybe<StopChangeForLineReason>;
  reasonLabel?: Maybe<TranslatedValue>;
  stop?: Maybe<Stop>;
};

export const StopChangeForLineReason = {
  NewlyServed: 'NEWLY_SERVED',
  NoLongerServed: 'NO_LONGER_SERVED',
  StopAdded: 'STOP_ADDED',
  StopRemoved: 'STOP_REMOVED'
} as const;

export type StopChangeForLineReason = typeof StopChangeForLineReason[keyof typeof StopChangeForLineReason];
export type StopDetourLines = {
  __typename?: 'StopDetourLines';
  lines?: Maybe<Array<Line>>;
};

export type StopDetourLinesInput = {
  detourId?: InputMaybe<Scalars['String']['input']>;
  stopId: Scalars['String']['input'];
  timestamp?: InputMaybe<Scalars['String']['input']>;
};

export type StopInput = {
  stopId: Scalars['String']['input'];
  timestamp?: InputMaybe<Scalars['String']['input']>;
};

/** One departure at a stop. */
export type StopPassage = {
  __typename?: 'StopPassage';
  departureText?: Maybe<Scalars['String']['output']>;
  isLastStop: Scalars['Boolean']['output'];
  line?: Maybe<Line>;
  occupancy?: Maybe<Occupancy>;
  planned?: Maybe<PassageTimes>;
  /** Null without live data. */
  realtime?: Maybe<PassageTimes>;
  realtimeStatuses?: Maybe<Array<RealtimeStatus>>;
  rideId: Scalars['String']['output'];
  /** The server's time at the moment of the answer. */
  serverTime?: Maybe<Scalars['String']['output']>;
  vehicleNumber?: Maybe<Scalars['String']['output']>;
};

export type StopTimetable = {
  __typename?: 'StopTimetable';
  passages?: Maybe<Array<StopPassage>>;
};

export const StopTimetableFetchReason = {
  ErrorStateRefreshButton: 'ERROR_STATE_REFRESH_BUTTON',
  Focus: 'FOCUS',
  Initial: 'INITIAL',
  Interval: 'INTERVAL',
  PullToRefresh: 'PULL_TO_REFRESH',
  RefreshButton: 'REFRESH_BUTTON',
  StopChange: 'STOP_CHANGE',
  TimestampChange: 'TIMESTAMP_CHANGE'
} as const;

export type StopTimetableFetchReason = typeof StopTimetableFetchReason[keyof typeof StopTimetableFetchReason];
export type StopTimetableInput = {
  /** The time from which departures are requested. */
  date?: InputMaybe<Scalars['String']['input']>;
  fetchReason?: InputMaybe<StopTimetableFetchReason>;
  stopId: Scalars['String']['input'];
};

export type StopWithPassages = {
  __typename?: 'StopWithPassages';
  passages?: Maybe<Array<StopPassage>>;
  stop?: Maybe<Stop>;
};

export type StoredPaymentMethod = {
  __typename?: 'StoredPaymentMethod';
  brand?: Maybe<StoredPaymentMethodBrand>;
  brandName?: Maybe<Scalars['String']['output']>;
  /** Masked, so that it can be shown. */
  cardNumber?: Maybe<Scalars['String']['output']>;
  expirationMonth?: Maybe<Scalars['String']['output']>;
  expirationYear?: Maybe<Scalars['String']['output']>;
  id: Scalars['String']['output'];
  type?: Maybe<StoredPaymentMethodType>;
};

export const StoredPaymentMethodBrand = {
  Amex: 'AMEX',
  Bancontact: 'BANCONTACT',
  Ideal: 'IDEAL',
  Maestro: 'MAESTRO',
  Mastercard: 'MASTERCARD',
  Payconiq: 'PAYCONIQ',
  Unknown: 'UNKNOWN',
  Visa: 'VISA'
} as const;

export type StoredPaymentMethodBrand = typeof StoredPaymentMethodBrand[keyof typeof StoredPaymentMethodBrand];
export type StoredPaymentMethodList = {
  __typename?: 'StoredPaymentMethodList';
  customerId: Scalars['String']['output'];
  storedPaymentMethods?: Maybe<Array<StoredPaymentMethod>>;
};

export const StoredPaymentMethodType = {
  Bancontact: 'BANCONTACT',
  Creditcard: 'CREDITCARD',
  Ideal: 'IDEAL',
  Payconiq: 'PAYCONIQ',
  Unknown: 'UNKNOWN'
} as const;

export type StoredPaymentMethodType = typeof StoredPaymentMethodType[keyof typeof StoredPaymentMethodType];
export type SubscribableProduct = {
  __typename?: 'SubscribableProduct';
  bullets?: Maybe<Array<TranslatedValue>>;
  id: Scalars['String']['output'];
  name?: Maybe<TranslatedValue>;
  topRightBoldText?: Maybe<TranslatedValue>;
  topRightLightText?: Maybe<TranslatedValue>;
};

export type Subscription = {
  __typename?: 'Subscription';
  cardNr?: Maybe<Scalars['String']['output']>;
  expires?: Maybe<Scalars['String']['output']>;
  id: Scalars['String']['output'];
  isNewSubscription: Scalars['Boolean']['output'];
  name?: Maybe<Scalars['String']['output']>;
  owner?: Maybe<Scalars['String']['output']>;
  renewalUrl?: Maybe<Scalars['String']['output']>;
  starts?: Maybe<Scalars['String']['output']>;
  status?: Maybe<SubscriptionStatus>;
  travelContractStatus?: Maybe<TravelContractStatus>;
};

export const SubscriptionStatus = {
  Active: 'ACTIVE',
  CloseToExpiry: 'CLOSE_TO_EXPIRY',
  Expired: 'EXPIRED',
  NotPrintedYet: 'NOT_PRINTED_YET'
} as const;

export type SubscriptionStatus = typeof SubscriptionStatus[keyof typeof SubscriptionStatus];
export type SubscriptionsByCardInput = {
  includeAbtContracts?: InputMaybe<Scalars['Boolean']['input']>;
};

export const SuggestionType = {
  Adres: 'ADRES',
  Halte: 'HALTE',
  Home: 'HOME',
  Ravelostore: 'RAVELOSTORE',
  School: 'SCHOOL',
  Station: 'STATION',
  Werk: 'WERK'
} as const;

export type SuggestionType = typeof SuggestionType[keyof typeof SuggestionType];
export type TicketsWidgetResult = {
  __typename?: 'TicketsWidgetResult';
  id: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

export const TimestampChoice = {
  Arrival: 'ARRIVAL',
  Departure: 'DEPARTURE'
} as const;

export type TimestampChoice = typeof TimestampChoice[keyof typeof TimestampChoice];
export type TrainStep = {
  __typename?: 'TrainStep';
  arrivalStation?: Maybe<RouteStation>;
  departureStation?: Maybe<RouteStation>;
  intermediateStations?: Maybe<Array<RouteStation>>;
  lineBox?: Maybe<RouteLineBox>;
  lineDestination?: Maybe<Scalars['String']['output']>;
  operator?: Maybe<TransportOperator>;
  polyline?: Maybe<Scalars['String']['output']>;
  routeStepBackgroundColor?: Maybe<Scalars['String']['output']>;
  timelineColor?: Maybe<Scalars['String']['output']>;
  timelineLabelBackgroundColor?: Maybe<Scalars['String']['output']>;
  type?: Maybe<RouteStepType>;
};

export type TramStep = {
  __typename?: 'TramStep';
  arrivalStop?: Maybe<RouteStop>;
  departureStop?: Maybe<RouteStop>;
  detours?: Maybe<Array<RouteDetour>>;
  intermediateStops?: Maybe<Array<RouteStop>>;
  lineBox?: Maybe<RouteLineBox>;
  lineDestination?: Maybe<Scalars['String']['output']>;
  nrOfStopsNotServed?: Maybe<Scalars['Int']['output']>;
  operator?: Maybe<TransportOperator>;
  polyline?: Maybe<Scalars['String']['output']>;
  routeStepBackgroundColor?: Maybe<Scalars['String']['output']>;
  timelineColor?: Maybe<Scalars['String']['output']>;
  timelineLabelBackgroundColor?: Maybe<Scalars['String']['output']>;
  type?: Maybe<RouteStepType>;
};

/** A text in the three languages of the app. */
export type TranslatedValue = {
  __typename?: 'TranslatedValue';
  en?: Maybe<Scalars['String']['output']>;
  fr?: Maybe<Scalars['String']['output']>;
  nl?: Maybe<Scalars['String']['output']>;
};

export const Transport = {
  Bike: 'BIKE',
  Bus: 'BUS',
  Metro: 'METRO',
  OnDemandBus: 'ON_DEMAND_BUS',
  SharedBikeScooter: 'SHARED_BIKE_SCOOTER',
  Train: 'TRAIN',
  Tram: 'TRAM'
} as const;

export type Transport = typeof Transport[keyof typeof Transport];
/** The operator of a step: Ravelo, its partners, then the other operators of the region. */
export const TransportOperator = {
  AnkerCoach: 'ANKER_COACH',
  DuinBus: 'DUIN_BUS',
  EekhoornScooter: 'EEKHOORN_SCOOTER',
  GrensRail: 'GRENS_RAIL',
  HaasBike: 'HAAS_BIKE',
  HavenTram: 'HAVEN_TRAM',
  HeideBus: 'HEIDE_BUS',
  KompasCoach: 'KOMPAS_COACH',
  KrekelScooter: 'KREKEL_SCOOTER',
  LibelScooter: 'LIBEL_SCOOTER',
  LindeBus: 'LINDE_BUS',
  MerelBike: 'MEREL_BIKE',
  MergelBus: 'MERGEL_BUS',
  MierScooter: 'MIER_SCOOTER',
  MusScooter: 'MUS_SCOOTER',
  NachtRail: 'NACHT_RAIL',
  NoorderRail: 'NOORDER_RAIL',
  OosterRail: 'OOSTER_RAIL',
  OtterBike: 'OTTER_BIKE',
  PolderBus: 'POLDER_BUS',
  Quva: 'QUVA',
  Ravelo: 'RAVELO',
  RingTram: 'RING_TRAM',
  SpreeuwBike: 'SPREEUW_BIKE',
  SterMetro: 'STER_METRO',
  Unknown: 'UNKNOWN',
  VeerBus: 'VEER_BUS',
  VinkBike: 'VINK_BIKE',
  Wov: 'WOV',
  Zerl: 'ZERL',
  ZwaluwCoach: 'ZWALUW_COACH'
} as const;

export type TransportOperator = typeof TransportOperator[keyof typeof TransportOperator];
export type TravelContext = {
  __typename?: 'TravelContext';
  boardingStop?: Maybe<Stop>;
  line?: Maybe<Line>;
  tripFinished: Scalars['Boolean']['output'];
  tripId?: Maybe<Scalars['String']['output']>;
  vehicleNumber?: Maybe<Scalars['String']['output']>;
};

export const TravelContractStatus = {
  Closed: 'CLOSED',
  Expired: 'EXPIRED',
  Ok: 'OK',
  ToRenew: 'TO_RENEW'
} as const;

export type TravelContractStatus = typeof TravelContractStatus[keyof typeof TravelContractStatus];
export type TravelState = {
  __typename?: 'TravelState';
  activeUntil?: Maybe<Scalars['String']['output']>;
  boardingTimestamp?: Maybe<Scalars['String']['output']>;
  context?: Maybe<TravelContext>;
  isTravelAllowed: Scalars['Boolean']['output'];
  isTravelling: Scalars['Boolean']['output'];
  linkedPivexCardNumber?: Maybe<Scalars['String']['output']>;
  qrCode?: Maybe<Scalars['String']['output']>;
};

export const TravelType = {
  Bus: 'bus',
  Kelbo: 'kelbo',
  Metro: 'metro',
  Train: 'train',
  Tram: 'tram',
  Trein: 'trein'
} as const;

export type TravelType = typeof TravelType[keyof typeof TravelType];
export type Trip = {
  __typename?: 'Trip';
  destination?: Maybe<Scalars['String']['output']>;
  id: Scalars['String']['output'];
  line?: Maybe<Line>;
  passages?: Maybe<Array<TripPassage>>;
};

export type TripPassage = {
  __typename?: 'TripPassage';
  isServed: Scalars['Boolean']['output'];
  line?: Maybe<Line>;
  occupancy?: Maybe<Occupancy>;
  planned?: Maybe<PassageTimes>;
  realtime?: Maybe<PassageTimes>;
  realtimeStatuses?: Maybe<Array<RealtimeStatus>>;
  serverTime?: Maybe<Scalars['String']['output']>;
  stop?: Maybe<Stop>;
  visitNr: Scalars['Int']['output'];
};

export type UnlinkSubscriptionInput = {
  travelPassUuid: Scalars['String']['input'];
};

export type UnlinkedCard = {
  __typename?: 'UnlinkedCard';
  travelPassUuid: Scalars['String']['output'];
};

export type UnregisterAirshipChannelIdInput = {
  auth0id?: InputMaybe<Scalars['String']['input']>;
  channelId: Scalars['String']['input'];
};

export type UpdateLocationInput = {
  alias?: InputMaybe<Scalars['String']['input']>;
  category?: InputMaybe<Scalars['String']['input']>;
  coordinate?: InputMaybe<CoordinateInput>;
  id: Scalars['String']['input'];
  name?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<SuggestionType>;
};

export type UpdatePhoneNumberInput = {
  phoneNumber: Scalars['String']['input'];
};

export type UpdateProfileInput = {
  birthday?: InputMaybe<Scalars['String']['input']>;
  familyName?: InputMaybe<Scalars['String']['input']>;
  givenName?: InputMaybe<Scalars['String']['input']>;
  isBeta?: InputMaybe<Scalars['Boolean']['input']>;
  /** The complete list, which replaces the stored one. */
  preferences?: InputMaybe<Array<PreferenceInput>>;
};

export type ValidateLicenseInput = {
  licensePlate: Scalars['String']['input'];
  /** The active ticket's id. */
  ticketUuid: Scalars['String']['input'];
};

export type ValidateVoucherByCodeInput = {
  code: Scalars['String']['input'];
};

export type Vehicle = {
  __typename?: 'Vehicle';
  trip?: Maybe<Trip>;
  vehicleLocation?: Maybe<VehicleLocation>;
  vehicleNumber: Scalars['String']['output'];
};

export type VehicleLocation = {
  __typename?: 'VehicleLocation';
  currentStopId?: Maybe<Scalars['String']['output']>;
  lastStopId?: Maybe<Scalars['String']['output']>;
  location?: Maybe<Coordinate>;
  locationTimestamp?: Maybe<Scalars['String']['output']>;
  nextStopId?: Maybe<Scalars['String']['output']>;
};

export type Voucher = {
  __typename?: 'Voucher';
  campaignCode?: Maybe<Scalars['String']['output']>;
  code?: Maybe<Scalars['String']['output']>;
  description?: Maybe<TranslatedValue>;
  id: Scalars['String']['output'];
};

export type WaitingStep = {
  __typename?: 'WaitingStep';
  minutes?: Maybe<Scalars['Int']['output']>;
  type?: Maybe<RouteStepType>;
};

export const WalkingSpeed = {
  Fast: 'FAST',
  Normal: 'NORMAL',
  Slow: 'SLOW'
} as const;

export type WalkingSpeed = typeof WalkingSpeed[keyof typeof WalkingSpeed];
/** `polyline`, here and in the other steps, is the step's path in the flexible polyline encoding. */
export type WalkingStep = {
  __typename?: 'WalkingStep';
  distance?: Maybe<Scalars['Int']['output']>;
  minutes?: Maybe<Scalars['Int']['output']>;
  polyline?: Maybe<Scalars['String']['output']>;
  type?: Maybe<RouteStepType>;
};

export type WidgetInput = {
  id: Scalars['String']['input'];
  /** Such as TICKETS_WIDGET. */
  type: Scalars['String']['input'];
};

export type WidgetsInput = {
  digitalTravelWidgets?: InputMaybe<Array<WidgetInput>>;
  favoriteLinesWidgets?: InputMaybe<Array<WidgetInput>>;
  favoriteLocationsWidgets?: InputMaybe<Array<WidgetInput>>;
  favoriteRoutesWidgets?: InputMaybe<Array<WidgetInput>>;
  favoriteStopsWidgets?: InputMaybe<Array<FavoriteStopsWidgetInput>>;
  followYourRideWidgets?: InputMaybe<Array<WidgetInput>>;
  nearbyStopsWidgets?: InputMaybe<Array<WidgetInput>>;
  ticketsWidgets?: InputMaybe<Array<WidgetInput>>;
};

/** The requested widgets, in one list for each type; the others are empty. */
export type WidgetsResult = {
  __typename?: 'WidgetsResult';
  digitalTravelWidgets?: Maybe<Array<DigitalTravelWidgetResult>>;
  favoriteLinesWidgets?: Maybe<Array<FavoriteLinesWidgetResult>>;
  favoriteLocationsWidgets?: Maybe<Array<FavoriteLocationsWidgetResult>>;
  favoriteRoutesWidgets?: Maybe<Array<FavoriteRoutesWidgetResult>>;
  favoriteStopsWidgets?: Maybe<Array<FavoriteStopsWidgetResult>>;
  followYourRideWidgets?: Maybe<Array<FollowYourRideWidgetResult>>;
  nearbyStopsWidgets?: Maybe<Array<NearbyStopsWidgetResult>>;
  ticketsWidgets?: Maybe<Array<TicketsWidgetResult>>;
};

/** The home screen's configuration as JSON text: `widgets` and `lastUpdatedAt`. */
export type WidgetsSync = {
  __typename?: 'WidgetsSync';
  configJson?: Maybe<Scalars['String']['output']>;
};

export type WidgetsSyncInput = {
  configJson: Scalars['String']['input'];
};

export type StopAnnouncementsQueryVariables = Exact<{
  input: StopAnnouncementsInput;
}>;


export type StopAnnouncementsQuery = { __typename?: 'Query', stopAnnouncements?: (
    { __typename?: 'Announcements' }
    & AnnouncementsFragmentFragment
  ) | null };

export type LineAnnouncementsQueryVariables = Exact<{
  input: LineAnnouncementsInput;
}>;


export type LineAnnouncementsQuery = { __typename?: 'Query', lineAnnouncements?: (
    { __typename?: 'Announcements' }
    & AnnouncementsFragmentFragment
  ) | null };

export type AnnouncementsFragmentFragment = { __typename?: 'Announcements', bannerCount?: number | null, timestamp?: string | null, banner?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, active?: Array<
    | (
      { __typename?: 'ChangeLineEvent' }
      & ChangeLineEventFragmentFragment
    )
    | (
      { __typename?: 'ChangeStopEvent' }
      & ChangeStopEventFragmentFragment
    )
    | (
      { __typename?: 'Detour' }
      & DetourFragmentFragment
    )
    | (
      { __typename?: 'DetourV2' }
      & DetourV2FragmentFragment
    )
    | (
      { __typename?: 'Disturbance' }
      & DisturbanceFragmentFragment
    )
    | (
      { __typename?: 'NewLineEvent' }
      & NewLineEventFragmentFragment
    )
    | (
      { __typename?: 'NewStopEvent' }
      & NewStopEventFragmentFragment
    )
    | (
      { __typename?: 'RemoveLineEvent' }
      & RemoveLineEventFragmentFragment
    )
    | (
      { __typename?: 'RemoveStopEvent' }
      & RemoveStopEventFragmentFragment
    )
  > | null, future?: Array<
    | (
      { __typename?: 'ChangeLineEvent' }
      & ChangeLineEventFragmentFragment
    )
    | (
      { __typename?: 'ChangeStopEvent' }
      & ChangeStopEventFragmentFragment
    )
    | (
      { __typename?: 'Detour' }
      & DetourFragmentFragment
    )
    | (
      { __typename?: 'DetourV2' }
      & DetourV2FragmentFragment
    )
    | (
      { __typename?: 'Disturbance' }
      & DisturbanceFragmentFragment
    )
    | (
      { __typename?: 'NewLineEvent' }
      & NewLineEventFragmentFragment
    )
    | (
      { __typename?: 'NewStopEvent' }
      & NewStopEventFragmentFragment
    )
    | (
      { __typename?: 'RemoveLineEvent' }
      & RemoveLineEventFragmentFragment
    )
    | (
      { __typename?: 'RemoveStopEvent' }
      & RemoveStopEventFragmentFragment
    )
  > | null };

export type NewStopEventFragmentFragment = { __typename?: 'NewStopEvent', id: string, allowPopup: boolean, dateBadge?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, dateBadgeAccessible?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardTitle?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, zappelLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardAccessibilityLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, stopLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, addedLines?: Array<(
    { __typename?: 'LineChangeForStop' }
    & LineChangeForStopFragmentFragment
  )> | null };

export type RemoveStopEventFragmentFragment = { __typename?: 'RemoveStopEvent', id: string, allowPopup: boolean, timestamp?: string | null, dateBadge?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, dateBadgeAccessible?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardTitle?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardAccessibilityLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, stopLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, nearbyStopsButton?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, screenTitle?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null };

export type ChangeStopEventFragmentFragment = { __typename?: 'ChangeStopEvent', id: string, allowPopup: boolean, dateBadge?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, dateBadgeAccessible?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardTitle?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardAccessibilityLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, nameLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, locationLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, newLocation?: { __typename?: 'Coordinate', lt: number, ln: number } | null, wheelchairAccessibilityLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, wheelchairAssistanceAccessibilityLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, visualAccessibilityLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, changedLinesLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, addedLines?: Array<(
    { __typename?: 'LineChangeForStop' }
    & LineChangeForStopFragmentFragment
  )> | null, removedLines?: Array<(
    { __typename?: 'LineChangeForStop' }
    & LineChangeForStopFragmentFragment
  )> | null };

export type LineChangeForStopFragmentFragment = { __typename?: 'LineChangeForStop', reason?: LineChangeForStopReason | null, line?: (
    { __typename?: 'Line' }
    & LineFragmentFragment
  ) | null, reasonLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null };

export type NewLineEventFragmentFragment = { __typename?: 'NewLineEvent', id: string, timestamp?: string | null, allowPopup: boolean, dateBadge?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, dateBadgeAccessible?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardTitle?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardAccessibilityLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, routeLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, timetableLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, lineLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, zappelLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null };

export type RemoveLineEventFragmentFragment = { __typename?: 'RemoveLineEvent', id: string, timestamp?: string | null, allowPopup: boolean, dateBadge?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, dateBadgeAccessible?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardTitle?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardAccessibilityLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, lineLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, screenTitle?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, alternativeLinesButton?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null };

export type ChangeLineEventFragmentFragment = { __typename?: 'ChangeLineEvent', id: string, timestamp?: string | null, allowPopup: boolean, newLineDescription?: string | null, newLinePublicNr?: string | null, oldLineDescription?: string | null, oldLinePublicNr?: string | null, dateBadge?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, dateBadgeAccessible?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardTitle?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, cardAccessibilityLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, routeLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, timetableLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, newLineColors?: { __typename?: 'LineColors', backgroundColor?: string | null, backgroundBorderColor?: string | null, foregroundColor?: string | null, foregroundBorderColor?: string | null } | null, oldLineColors?: { __typename?: 'LineColors', backgroundColor?: string | null, backgroundBorderColor?: string | null, foregroundColor?: string | null, foregroundBorderColor?: string | null } | null, addedStops?: Array<(
    { __typename?: 'StopChangeForLine' }
    & StopChangeForLineFragmentFragment
  )> | null, removedStops?: Array<(
    { __typename?: 'StopChangeForLine' }
    & StopChangeForLineFragmentFragment
  )> | null };

export type StopChangeForLineFragmentFragment = { __typename?: 'StopChangeForLine', reason?: StopChangeForLineReason | null, stop?: (
    { __typename?: 'Stop' }
    & StopFragmentFragment
  ) | null, reasonLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null };

export type SubscriptionsQueryVariables = Exact<{ [key: string]: never; }>;


export type SubscriptionsQuery = { __typename?: 'Query', subscriptions?: Array<{ __typename?: 'Subscription', id: string, name?: string | null, owner?: string | null, cardNr?: string | null, status?: SubscriptionStatus | null, expires?: string | null, renewalUrl?: string | null, starts?: string | null }> | null };

export type SubscriptionsByCardQueryVariables = Exact<{
  input?: InputMaybe<SubscriptionsByCardInput>;
}>;


export type SubscriptionsByCardQuery = { __typename?: 'Query', subscriptionsByCard?: Array<{ __typename?: 'PivexCarrier', id: string, travelPassUuid: string, cardNumber?: string | null, internalPivexNumber?: string | null, printedPivexNumber?: string | null, cuid?: string | null, owner?: string | null, expires?: string | null, hasBeenSynced: boolean, status?: string | null, digitalTravelEnabled: boolean, digitalTravelAllowed: boolean, carrierStatus?: CarrierStatus | null, canUnlink: boolean, subscriptions?: Array<{ __typename?: 'Subscription', id: string, name?: string | null, owner?: string | null, cardNr?: string | null, status?: SubscriptionStatus | null, expires?: string | null, renewalUrl?: string | null, starts?: string | null, travelContractStatus?: TravelContractStatus | null, isNewSubscription: boolean }> | null }> | null };

export type LinkSubscriptionMutationVariables = Exact<{
  input: LinkSubscriptionInput;
}>;


export type LinkSubscriptionMutation = { __typename?: 'Mutation', linkSubscription?: { __typename?: 'LinkedCard', pivex?: string | null } | null };

export type LinkSubscriptionNfcMutationVariables = Exact<{
  input: LinkSubscriptionNfcInput;
}>;


export type LinkSubscriptionNfcMutation = { __typename?: 'Mutation', linkSubscriptionNfc?: { __typename?: 'LinkedCard', pivex?: string | null } | null };

export type LinkSubscriptionNrnMutationVariables = Exact<{
  input: LinkSubscriptionNrnInput;
}>;


export type LinkSubscriptionNrnMutation = { __typename?: 'Mutation', linkSubscriptionNrn?: { __typename?: 'LinkedCard', pivex?: string | null } | null };

export type UnlinkSubscriptionMutationVariables = Exact<{
  input: UnlinkSubscriptionInput;
}>;


export type UnlinkSubscriptionMutation = { __typename?: 'Mutation', unlinkSubscription?: { __typename?: 'UnlinkedCard', travelPassUuid: string } | null };

export type CreateTolviaWalletIdMutationVariables = Exact<{ [key: string]: never; }>;


export type CreateTolviaWalletIdMutation = { __typename?: 'Mutation', createGaltiroWalletId?: string | null };

export type CreateTolviaOrderMutationVariables = Exact<{
  input: CreateGaltiroOrderInput;
}>;


export type CreateTolviaOrderMutation = { __typename?: 'Mutation', createGaltiroOrder?: { __typename?: 'GaltiroOrder', amount?: number | null, id: string, orderNeedsPayment: boolean, paymentReference?: string | null, transactionId?: string | null } | null };

export type EncryptPrivateInfoMutationVariables = Exact<{
  input: EncryptPrivateInfoInput;
}>;


export type EncryptPrivateInfoMutation = { __typename?: 'Mutation', encryptPrivateInfo?: { __typename?: 'EncryptedPrivateInfo', key?: string | null, firstName?: string | null, lastName?: string | null, pem?: string | null } | null };

export type DetourQueryVariables = Exact<{
  input: DetourInput;
}>;


export type DetourQuery = { __typename?: 'Query', detour?: (
    { __typename?: 'DetourV2' }
    & DetourV2FragmentFragment
  ) | null };

export type StopDetourLinesQueryVariables = Exact<{
  input: StopDetourLinesInput;
}>;


export type StopDetourLinesQuery = { __typename?: 'Query', linesForStopAndDetour?: { __typename?: 'StopDetourLines', lines?: Array<(
      { __typename?: 'Line' }
      & LineFragmentFragment
    )> | null } | null };

export type StopAlternativesQueryVariables = Exact<{
  input: StopAlternativesInput;
}>;


export type StopAlternativesQuery = { __typename?: 'Query', stopAlternatives?: { __typename?: 'StopAlternatives', stops?: Array<(
      { __typename?: 'Stop' }
      & StopFragmentFragment
    )> | null } | null };

export type AlternativeLinesQueryVariables = Exact<{
  input: AlternativeLinesInput;
}>;


export type AlternativeLinesQuery = { __typename?: 'Query', alternativeLines?: Array<(
    { __typename?: 'Line' }
    & LineFragmentFragment
  )> | null };

export type AlternativeAndReplacementLinesQueryVariables = Exact<{
  input: AlternativeAndReplacementLinesInput;
}>;


export type AlternativeAndReplacementLinesQuery = { __typename?: 'Query', alternativeAndReplacementLines?: { __typename?: 'AlternativeAndReplacementLines', alternatives?: Array<(
      { __typename?: 'Line' }
      & LineFragmentFragment
    )> | null, replacements?: Array<(
      { __typename?: 'Line' }
      & LineFragmentFragment
    )> | null } | null };

export type DetourFragmentFragment = { __typename?: 'Detour', id: string, from?: string | null, to?: string | null, detourTitle?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, detourDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, dateBadge?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, dateBadgeAccessible?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, affectedLines?: Array<(
    { __typename?: 'Line' }
    & LineFragmentFragment
  )> | null, canceledStops?: Array<(
    { __typename?: 'Stop' }
    & StopFragmentFragment
  )> | null, replacementStops?: Array<(
    { __typename?: 'Stop' }
    & StopFragmentFragment
  )> | null, temporaryStops?: Array<(
    { __typename?: 'Stop' }
    & StopFragmentFragment
  )> | null };

export type DetourV2FragmentFragment = { __typename?: 'DetourV2', id: string, detourType?: DetourType | null, title?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, activeDates?: Array<{ __typename?: 'DetourPeriod', from?: string | null, to?: string | null, accessibilityLabel?: (
      { __typename?: 'TranslatedValue' }
      & TranslatedFragmentFragment
    ) | null, label?: (
      { __typename?: 'TranslatedValue' }
      & TranslatedFragmentFragment
    ) | null }> | null, futureDates?: Array<{ __typename?: 'DetourPeriod', from?: string | null, to?: string | null, accessibilityLabel?: (
      { __typename?: 'TranslatedValue' }
      & TranslatedFragmentFragment
    ) | null, label?: (
      { __typename?: 'TranslatedValue' }
      & TranslatedFragmentFragment
    ) | null }> | null, affectedStops?: Array<(
    { __typename?: 'Stop' }
    & StopFragmentFragment
  )> | null, affectedLines?: Array<(
    { __typename?: 'Line' }
    & LineFragmentFragment
  )> | null, sections?: Array<{ __typename?: 'DetourSection', lineId: string, canceledStopIds?: Array<string> | null, replacementAndTemporaryStopIds?: Array<string> | null }> | null };

export type DisturbanceFragmentFragment = { __typename?: 'Disturbance', disturbanceDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, disturbanceBadge?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null };

export type RegisterAirshipChannelIdMutationVariables = Exact<{
  input: RegisterAirshipChannelIdInput;
}>;


export type RegisterAirshipChannelIdMutation = { __typename?: 'Mutation', registerAirshipChannelId: boolean };

export type UnregisterAirshipChannelIdMutationVariables = Exact<{
  input: UnregisterAirshipChannelIdInput;
}>;


export type UnregisterAirshipChannelIdMutation = { __typename?: 'Mutation', unregisterAirshipChannelId: boolean };

export type CustomEventMutationVariables = Exact<{
  input: CustomEventInput;
}>;


export type CustomEventMutation = { __typename?: 'Mutation', customEvent: boolean };

export type AddFavoriteStopMutationVariables = Exact<{
  id: Scalars['String']['input'];
}>;


export type AddFavoriteStopMutation = { __typename?: 'Mutation', addFavoriteStop?: { __typename?: 'Profile', email: string, stops?: Array<(
      { __typename?: 'Stop' }
      & StopFragmentFragment
    )> | null } | null };

export type RemoveFavoriteStopMutationVariables = Exact<{
  id: Scalars['String']['input'];
}>;


export type RemoveFavoriteStopMutation = { __typename?: 'Mutation', removeFavoriteStop?: { __typename?: 'Profile', email: string, stops?: Array<(
      { __typename?: 'Stop' }
      & StopFragmentFragment
    )> | null } | null };

export type UpdateFavoriteStopOrderMutationVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type UpdateFavoriteStopOrderMutation = { __typename?: 'Mutation', updateFavoriteStopOrder?: { __typename?: 'Profile', email: string, stops?: Array<(
      { __typename?: 'Stop' }
      & StopFragmentFragment
    )> | null } | null };

export type AddFavoriteLineGroupMutationVariables = Exact<{
  id: Scalars['String']['input'];
}>;


export type AddFavoriteLineGroupMutation = { __typename?: 'Mutation', addFavoriteLineGroup?: { __typename?: 'Profile', email: string, lineGroups?: Array<{ __typename?: 'LineGroup', id: string, lines?: Array<(
        { __typename?: 'Line' }
        & LineFragmentFragment
      )> | null }> | null } | null };

export type RemoveFavoriteLineGroupMutationVariables = Exact<{
  id: Scalars['String']['input'];
}>;


export type RemoveFavoriteLineGroupMutation = { __typename?: 'Mutation', removeFavoriteLineGroup?: { __typename?: 'Profile', email: string, lineGroups?: Array<{ __typename?: 'LineGroup', id: string, lines?: Array<(
        { __typename?: 'Line' }
        & LineFragmentFragment
      )> | null }> | null } | null };

export type UpdateFavoriteLineGroupOrderMutationVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type UpdateFavoriteLineGroupOrderMutation = { __typename?: 'Mutation', updateFavoriteLineGroupOrder?: { __typename?: 'Profile', email: string, lineGroups?: Array<{ __typename?: 'LineGroup', id: string, lines?: Array<(
        { __typename?: 'Line' }
        & LineFragmentFragment
      )> | null }> | null } | null };

export type AddFavoriteLocationMutationVariables = Exact<{
  id: Scalars['String']['input'];
  name: Scalars['String']['input'];
  alias?: InputMaybe<Scalars['String']['input']>;
  category: Scalars['String']['input'];
  type?: InputMaybe<SuggestionType>;
  coordinate: CoordinateInput;
}>;


export type AddFavoriteLocationMutation = { __typename?: 'Mutation', addFavoriteLocation?: { __typename?: 'Profile', email: string, locations?: Array<{ __typename?: 'Location', id: string, name?: string | null, alias?: string | null, category?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null }> | null } | null };

export type UpdateFavoriteLocationMutationVariables = Exact<{
  id: Scalars['String']['input'];
  name?: InputMaybe<Scalars['String']['input']>;
  alias?: InputMaybe<Scalars['String']['input']>;
  category?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<SuggestionType>;
  coordinate?: InputMaybe<CoordinateInput>;
}>;


export type UpdateFavoriteLocationMutation = { __typename?: 'Mutation', updateFavoriteLocation?: { __typename?: 'Profile', email: string, locations?: Array<{ __typename?: 'Location', id: string, name?: string | null, alias?: string | null, category?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null }> | null } | null };

export type RemoveFavoriteLocationMutationVariables = Exact<{
  id: Scalars['String']['input'];
}>;


export type RemoveFavoriteLocationMutation = { __typename?: 'Mutation', removeFavoriteLocation?: { __typename?: 'Profile', email: string, locations?: Array<{ __typename?: 'Location', id: string, name?: string | null, alias?: string | null, category?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null }> | null } | null };

export type UpdateFavoriteLocationOrderMutationVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type UpdateFavoriteLocationOrderMutation = { __typename?: 'Mutation', updateFavoriteLocationOrder?: { __typename?: 'Profile', email: string, locations?: Array<{ __typename?: 'Location', id: string, name?: string | null, alias?: string | null, category?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null }> | null } | null };

export type AddFavoriteRouteMutationVariables = Exact<{
  input: RouteInput;
}>;


export type AddFavoriteRouteMutation = { __typename?: 'Mutation', addFavoriteRoute?: { __typename?: 'Profile', email: string, routes?: Array<(
      { __typename?: 'Route' }
      & FavoriteRouteFragmentFragment
    )> | null } | null };

export type UpdateFavoriteRouteMutationVariables = Exact<{
  input: RouteInput;
}>;


export type UpdateFavoriteRouteMutation = { __typename?: 'Mutation', updateFavoriteRoute?: { __typename?: 'Profile', email: string, routes?: Array<(
      { __typename?: 'Route' }
      & FavoriteRouteFragmentFragment
    )> | null } | null };

export type RemoveFavoriteRouteMutationVariables = Exact<{
  id: Scalars['String']['input'];
}>;


export type RemoveFavoriteRouteMutation = { __typename?: 'Mutation', removeFavoriteRoute?: { __typename?: 'Profile', email: string, routes?: Array<(
      { __typename?: 'Route' }
      & FavoriteRouteFragmentFragment
    )> | null } | null };

export type UpdateFavoriteRouteOrderMutationVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type UpdateFavoriteRouteOrderMutation = { __typename?: 'Mutation', updateFavoriteRouteOrder?: { __typename?: 'Profile', email: string, routes?: Array<(
      { __typename?: 'Route' }
      & FavoriteRouteFragmentFragment
    )> | null } | null };

export type RemoveFavoritesMutationVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type RemoveFavoritesMutation = { __typename?: 'Mutation', removeFavorites?: { __typename?: 'Profile', email: string, stops?: Array<(
      { __typename?: 'Stop' }
      & StopFragmentFragment
    )> | null, routes?: Array<(
      { __typename?: 'Route' }
      & FavoriteRouteFragmentFragment
    )> | null, locations?: Array<{ __typename?: 'Location', id: string, name?: string | null, alias?: string | null, category?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null }> | null } | null };

export type SetHomeLocationMutationVariables = Exact<{
  id: Scalars['String']['input'];
  name: Scalars['String']['input'];
  alias?: InputMaybe<Scalars['String']['input']>;
  category: Scalars['String']['input'];
  type?: InputMaybe<SuggestionType>;
  coordinate: CoordinateInput;
}>;


export type SetHomeLocationMutation = { __typename?: 'Mutation', setHomeLocation?: { __typename?: 'Profile', email: string, home?: { __typename?: 'Location', id: string, name?: string | null, alias?: string | null, category?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null } | null };

export type RemoveHomeLocationMutationVariables = Exact<{ [key: string]: never; }>;


export type RemoveHomeLocationMutation = { __typename?: 'Mutation', removeHomeLocation?: { __typename?: 'Profile', email: string, home?: { __typename?: 'Location', id: string, name?: string | null, alias?: string | null, category?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null } | null };

export type FavoriteRouteFragmentFragment = { __typename?: 'Route', id: string, transports?: Array<Transport> | null, transfers?: number | null, maxWalkDistance?: number | null, departure?: { __typename?: 'RouteEnd', name?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null, arrival?: { __typename?: 'RouteEnd', name?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null };

export type TranslatedFragmentFragment = { __typename?: 'TranslatedValue', en?: string | null, nl?: string | null, fr?: string | null };

export type BadgeFragmentFragment = { __typename?: 'Badge', badgeType?: BadgeType | null, validUntil?: string | null, views?: Array<AppView> | null, label?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, accessibilityLabel?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null };

export type LineFragmentFragment = { __typename?: 'Line', id: string, date: string, number?: number | null, numberPublic?: string | null, entityNumber?: number | null, lineGroupId?: string | null, nextInPlanning?: string | null, lastInPlanning?: string | null, destination?: string | null, description?: string | null, directionCode?: string | null, lineIdInOtherDirection?: string | null, travelType?: TravelType | null, lineType?: LineType | null, isRemoved: boolean, isChanged: boolean, isNew: boolean, isFlex: boolean, colors?: { __typename?: 'LineColors', backgroundColor?: string | null, backgroundBorderColor?: string | null, foregroundColor?: string | null, foregroundBorderColor?: string | null } | null, badges?: Array<(
    { __typename?: 'Badge' }
    & BadgeFragmentFragment
  )> | null };

export type StopFragmentFragment = { __typename?: 'Stop', id: string, redirectId?: string | null, date: string, name?: string | null, address?: string | null, nextInPlanning?: string | null, lastInPlanning?: string | null, accessibility?: Array<string> | null, destinations?: Array<string> | null, disruptions?: string | null, distance?: number | null, isKelboOnly: boolean, isFlexOnly: boolean, isTemporaryStop: boolean, isRemoved: boolean, isChanged: boolean, isNew: boolean, isServed: boolean, lineDestinations?: Array<string> | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null, lines?: Array<(
    { __typename?: 'Line' }
    & LineFragmentFragment
  )> | null, badges?: Array<(
    { __typename?: 'Badge' }
    & BadgeFragmentFragment
  )> | null, flexDestinations?: Array<(
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  )> | null };

export type StopPassageFragmentFragment = { __typename?: 'StopPassage', serverTime?: string | null, isLastStop: boolean, realtimeStatuses?: Array<RealtimeStatus> | null, rideId: string, vehicleNumber?: string | null, line?: (
    { __typename?: 'Line' }
    & LineFragmentFragment
  ) | null, planned?: { __typename?: 'PassageTimes', arrival?: string | null, departure?: string | null } | null, realtime?: { __typename?: 'PassageTimes', arrival?: string | null, departure?: string | null } | null, occupancy?: { __typename?: 'Occupancy', id: string, score?: number | null } | null };

export type LineQueryVariables = Exact<{
  input: LineInput;
}>;


export type LineQuery = { __typename?: 'Query', line?: (
    { __typename?: 'Line' }
    & LineFragmentFragment
  ) | null };

export type LineTimetableGridQueryVariables = Exact<{
  input: LineTimetableInput;
}>;


export type LineTimetableGridQuery = { __typename?: 'Query', lineTimetableGrid?: { __typename?: 'LineTimetableGrid', hasRides: boolean, rows?: Array<{ __typename?: 'LineTimetableRow', stopId: string, stopName?: string | null, isServed: boolean, greyedOutPassageIndices?: Array<number> | null, badge?: (
        { __typename?: 'Badge' }
        & BadgeFragmentFragment
      ) | null, columns?: Array<
        | { __typename?: 'LinePassage', rideId: string, serverTime?: string | null, departureText?: string | null, realtimeStatuses?: Array<RealtimeStatus> | null, planned?: { __typename?: 'PassageTimes', arrival?: string | null, departure?: string | null } | null, realtime?: { __typename?: 'PassageTimes', arrival?: string | null, departure?: string | null } | null, occupancy?: { __typename?: 'Occupancy', id: string, score?: number | null } | null }
        | { __typename?: 'LineTimetableMidnightSeparator', label?: (
            { __typename?: 'TranslatedValue' }
            & TranslatedFragmentFragment
          ) | null }
        | { __typename?: 'LineTimetableNoPassage', label?: (
            { __typename?: 'TranslatedValue' }
            & TranslatedFragmentFragment
          ) | null }
      > | null }> | null } | null };

export type ProfileResultQueryVariables = Exact<{ [key: string]: never; }>;


export type ProfileResultQuery = { __typename?: 'Query', profile?: { __typename?: 'Profile', email: string, customerId?: string | null, phoneNumber?: string | null, displayName?: string | null, isBeta: boolean, auth0Id?: string | null, emailVerified: boolean, brokenStopIds?: Array<string> | null, brokenLineGroupIds?: Array<string> | null, galtiroWalletId?: string | null, person?: { __typename?: 'Person', givenName?: string | null, familyName?: string | null, birthday?: string | null } | null, stops?: Array<(
      { __typename?: 'Stop' }
      & StopFragmentFragment
    )> | null, home?: { __typename?: 'Location', id: string, name?: string | null, alias?: string | null, category?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null, locations?: Array<{ __typename?: 'Location', id: string, name?: string | null, alias?: string | null, category?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null }> | null, routes?: Array<(
      { __typename?: 'Route' }
      & FavoriteRouteFragmentFragment
    )> | null, lineGroups?: Array<{ __typename?: 'LineGroup', id: string, lines?: Array<(
        { __typename?: 'Line' }
        & LineFragmentFragment
      )> | null }> | null, preferences?: Array<{ __typename?: 'Preference', key: string, value?: string | null, createdAt?: string | null, updatedAt?: string | null }> | null } | null };

export type UpdateProfileMutationVariables = Exact<{
  input: UpdateProfileInput;
}>;


export type UpdateProfileMutation = { __typename?: 'Mutation', updateProfile?: { __typename?: 'Profile', email: string, displayName?: string | null, isBeta: boolean, person?: { __typename?: 'Person', givenName?: string | null, familyName?: string | null, birthday?: string | null } | null, preferences?: Array<{ __typename?: 'Preference', key: string, value?: string | null }> | null } | null };

export type UpdatePhoneNumberMutationVariables = Exact<{
  phoneNumber: Scalars['String']['input'];
}>;


export type UpdatePhoneNumberMutation = { __typename?: 'Mutation', updatePhoneNumber: boolean };

export type DeleteProfileMutationVariables = Exact<{ [key: string]: never; }>;


export type DeleteProfileMutation = { __typename?: 'Mutation', deleteProfile: boolean };

export type ResendVerificationEmailMutationVariables = Exact<{ [key: string]: never; }>;


export type ResendVerificationEmailMutation = { __typename?: 'Mutation', resendVerificationEmail: boolean };

export type RidesTimetableQueryVariables = Exact<{
  input: RidesTimetableInput;
}>;


export type RidesTimetableQuery = { __typename?: 'Query', ridesTimetableV2?: { __typename?: 'RidesTimetable', destination?: string | null, hasNoLiveTracking: boolean, vehicleNumber?: string | null, isRideCancelled: boolean, crowdedness?: { __typename?: 'Occupancy', id: string, score?: number | null } | null, detourPatterns?: Array<Array<{ __typename?: 'Coordinate', lt: number, ln: number }>> | null, patternActual?: Array<{ __typename?: 'Coordinate', lt: number, ln: number }> | null, passages?: Array<{ __typename?: 'RidePassage', serverTime?: string | null, realtimeStatuses?: Array<RealtimeStatus> | null, isHighlighted: boolean, visitNr: number, planned?: { __typename?: 'PassageTimes', arrival?: string | null, departure?: string | null } | null, realtime?: { __typename?: 'PassageTimes', arrival?: string | null, departure?: string | null } | null, occupancy?: { __typename?: 'Occupancy', id: string, score?: number | null } | null, stop?: (
        { __typename?: 'Stop' }
        & StopFragmentFragment
      ) | null, badge?: (
        { __typename?: 'Badge' }
        & BadgeFragmentFragment
      ) | null }> | null } | null };

export type VehicleResultQueryVariables = Exact<{
  input: GetVehicleInput;
}>;


export type VehicleResultQuery = { __typename?: 'Query', vehicle?: { __typename?: 'Vehicle', vehicleNumber: string, trip?: { __typename?: 'Trip', id: string, destination?: string | null, line?: (
        { __typename?: 'Line' }
        & LineFragmentFragment
      ) | null, passages?: Array<{ __typename?: 'TripPassage', isServed: boolean, serverTime?: string | null, realtimeStatuses?: Array<RealtimeStatus> | null, visitNr: number, stop?: (
          { __typename?: 'Stop' }
          & StopFragmentFragment
        ) | null, line?: (
          { __typename?: 'Line' }
          & LineFragmentFragment
        ) | null, planned?: { __typename?: 'PassageTimes', arrival?: string | null, departure?: string | null } | null, realtime?: { __typename?: 'PassageTimes', arrival?: string | null, departure?: string | null } | null, occupancy?: { __typename?: 'Occupancy', id: string, score?: number | null } | null }> | null } | null, vehicleLocation?: { __typename?: 'VehicleLocation', currentStopId?: string | null, lastStopId?: string | null, nextStopId?: string | null, locationTimestamp?: string | null, location?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null } | null };

export type RouteResultsQueryVariables = Exact<{
  input: RouteQueryInput;
}>;


export type RouteResultsQuery = { __typename?: 'Query', routeResults?: Array<{ __typename?: 'RouteResult', id: string, routeIsPossible: boolean, departureTimestamp?: string | null, arrivalTimestamp?: string | null, nrOfTransfers?: number | null, nrOfStopsNotServed?: number | null, walkingMinutes?: number | null, bikingMinutes?: number | null, totalMinutes?: number | null, steps?: Array<
      | { __typename?: 'AccessPointStep', type?: RouteStepType | null, arrivalName?: string | null, arrivalTimestamp?: string | null }
      | { __typename?: 'BusStep', type?: RouteStepType | null, polyline?: string | null, nrOfStopsNotServed?: number | null, lineDestination?: string | null, timelineColor?: string | null, timelineLabelBackgroundColor?: string | null, routeStepBackgroundColor?: string | null, operator?: TransportOperator | null, lineBox?: { __typename?: 'RouteLineBox', line?: string | null, backgroundColor?: string | null, borderColor?: string | null, textColor?: string | null } | null, departureStop?: { __typename?: 'RouteStop', name?: string | null, stopId?: string | null, isServed: boolean, accessibility?: Array<string> | null, timestamp?: string | null, delayInMins?: number | null, isRealtime: boolean, badges?: Array<(
            { __typename?: 'Badge' }
            & BadgeFragmentFragment
          )> | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null, arrivalStop?: { __typename?: 'RouteStop', name?: string | null, stopId?: string | null, isServed: boolean, accessibility?: Array<string> | null, timestamp?: string | null, delayInMins?: number | null, isRealtime: boolean, badges?: Array<(
            { __typename?: 'Badge' }
            & BadgeFragmentFragment
          )> | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null, intermediateStops?: Array<{ __typename?: 'RouteStop', name?: string | null, stopId?: string | null, isServed: boolean, timestamp?: string | null, delayInMins?: number | null, isRealtime: boolean, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null }> | null, detours?: Array<{ __typename?: 'RouteDetour', title?: string | null, description?: string | null, affectedStops?: Array<(
            { __typename?: 'Stop' }
            & StopFragmentFragment
          )> | null, affectedLines?: Array<(
            { __typename?: 'Line' }
            & LineFragmentFragment
          )> | null }> | null }
      | { __typename?: 'MetroStep', type?: RouteStepType | null, polyline?: string | null, lineDestination?: string | null, timelineColor?: string | null, timelineLabelBackgroundColor?: string | null, routeStepBackgroundColor?: string | null, operator?: TransportOperator | null, intermediateStations?: Array<{ __typename?: 'RouteStation', timestamp?: string | null, delayInMins?: number | null, isRealtime: boolean, name?: string | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null }> | null, departureStation?: { __typename?: 'RouteStation', name?: string | null, timestamp?: string | null, delayInMins?: number | null, isRealtime: boolean, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null, arrivalStation?: { __typename?: 'RouteStation', name?: string | null, timestamp?: string | null, delayInMins?: number | null, isRealtime: boolean, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null, lineBox?: { __typename?: 'RouteLineBox', line?: string | null, backgroundColor?: string | null, borderColor?: string | null, textColor?: string | null } | null }
      | { __typename?: 'OwnBicycleStep', type?: RouteStepType | null, polyline?: string | null, distance?: number | null, minutes?: number | null }
      | { __typename?: 'SharedBicycleStep', type?: RouteStepType | null, polyline?: string | null, operator?: TransportOperator | null, distance?: number | null, minutes?: number | null, timelineColor?: string | null, timelineLabelBackgroundColor?: string | null, routeStepBackgroundColor?: string | null, operatorName?: string | null, departureName?: string | null, departureTimestamp?: string | null, arrivalName?: string | null, arrivalTimestamp?: string | null }
      | { __typename?: 'SharedScooterStep', type?: RouteStepType | null, polyline?: string | null, operator?: TransportOperator | null, distance?: number | null, minutes?: number | null, timelineColor?: string | null, timelineLabelBackgroundColor?: string | null, routeStepBackgroundColor?: string | null, operatorName?: string | null, departureName?: string | null, departureTimestamp?: string | null, arrivalName?: string | null, arrivalTimestamp?: string | null }
      | { __typename?: 'TrainStep', type?: RouteStepType | null, polyline?: string | null, lineDestination?: string | null, timelineColor?: string | null, timelineLabelBackgroundColor?: string | null, routeStepBackgroundColor?: string | null, operator?: TransportOperator | null, lineBox?: { __typename?: 'RouteLineBox', line?: string | null, backgroundColor?: string | null, borderColor?: string | null, textColor?: string | null } | null, intermediateStations?: Array<{ __typename?: 'RouteStation', timestamp?: string | null, delayInMins?: number | null, isRealtime: boolean, name?: string | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null }> | null, departureStation?: { __typename?: 'RouteStation', name?: string | null, timestamp?: string | null, delayInMins?: number | null, isRealtime: boolean, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null, arrivalStation?: { __typename?: 'RouteStation', name?: string | null, timestamp?: string | null, delayInMins?: number | null, isRealtime: boolean, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null }
      | { __typename?: 'TramStep', type?: RouteStepType | null, polyline?: string | null, nrOfStopsNotServed?: number | null, lineDestination?: string | null, timelineColor?: string | null, timelineLabelBackgroundColor?: string | null, routeStepBackgroundColor?: string | null, operator?: TransportOperator | null, departureStop?: { __typename?: 'RouteStop', name?: string | null, stopId?: string | null, isServed: boolean, accessibility?: Array<string> | null, timestamp?: string | null, delayInMins?: number | null, isRealtime: boolean, badges?: Array<(
            { __typename?: 'Badge' }
            & BadgeFragmentFragment
          )> | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null, arrivalStop?: { __typename?: 'RouteStop', name?: string | null, stopId?: string | null, isServed: boolean, accessibility?: Array<string> | null, timestamp?: string | null, delayInMins?: number | null, isRealtime: boolean, badges?: Array<(
            { __typename?: 'Badge' }
            & BadgeFragmentFragment
          )> | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null } | null, intermediateStops?: Array<{ __typename?: 'RouteStop', name?: string | null, stopId?: string | null, isServed: boolean, timestamp?: string | null, delayInMins?: number | null, isRealtime: boolean, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null }> | null, lineBox?: { __typename?: 'RouteLineBox', line?: string | null, backgroundColor?: string | null, borderColor?: string | null, textColor?: string | null } | null, detours?: Array<{ __typename?: 'RouteDetour', title?: string | null, description?: string | null, affectedStops?: Array<(
            { __typename?: 'Stop' }
            & StopFragmentFragment
          )> | null, affectedLines?: Array<(
            { __typename?: 'Line' }
            & LineFragmentFragment
          )> | null }> | null }
      | { __typename?: 'WaitingStep', type?: RouteStepType | null, minutes?: number | null }
      | { __typename?: 'WalkingStep', type?: RouteStepType | null, polyline?: string | null, distance?: number | null, minutes?: number | null }
    > | null }> | null };

export type RouteAutoSuggestionsQueryVariables = Exact<{
  input: RouteAutoSuggestInput;
}>;


export type RouteAutoSuggestionsQuery = { __typename?: 'Query', routeAutoSuggestions?: Array<{ __typename?: 'RouteAutoSuggestion', id: string, name?: string | null, address?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null }> | null };

export type SearchQueryVariables = Exact<{
  input: SearchInput;
}>;


export type SearchQuery = { __typename?: 'Query', search?: Array<
    | (
      { __typename?: 'Line' }
      & LineFragmentFragment
    )
    | (
      { __typename?: 'Stop' }
      & StopFragmentFragment
    )
  > | null };

export type ProductSectionsQueryVariables = Exact<{
  input: ProductSectionsInput;
}>;


export type ProductSectionsQuery = { __typename?: 'Query', productSections?: Array<{ __typename?: 'ProductSection', title?: (
      { __typename?: 'TranslatedValue' }
      & TranslatedFragmentFragment
    ) | null, items?: Array<
      | { __typename?: 'BuyableProduct', orderLimit?: number | null, minTravellersLimit?: number | null, maxTravellersLimit?: number | null, productInfo?: (
          { __typename?: 'ProductInfo' }
          & ProductInfoFragmentFragment
        ) | null, orderAmountLimit?: { __typename?: 'OrderAmountLimit', limit?: number | null, reason?: (
            { __typename?: 'TranslatedValue' }
            & TranslatedFragmentFragment
          ) | null } | null, promotion?: { __typename?: 'Promotion', code?: string | null, imageId?: string | null, originalPrice?: number | null, description?: (
            { __typename?: 'TranslatedValue' }
            & TranslatedFragmentFragment
          ) | null } | null }
      | { __typename?: 'SubscribableProduct', id: string, name?: (
          { __typename?: 'TranslatedValue' }
          & TranslatedFragmentFragment
        ) | null, bullets?: Array<(
          { __typename?: 'TranslatedValue' }
          & TranslatedFragmentFragment
        )> | null, topRightBoldText?: (
          { __typename?: 'TranslatedValue' }
          & TranslatedFragmentFragment
        ) | null, topRightLightText?: (
          { __typename?: 'TranslatedValue' }
          & TranslatedFragmentFragment
        ) | null }
    > | null }> | null };

export type DbsProductsQueryVariables = Exact<{
  input: DbsProductsInput;
}>;


export type DbsProductsQuery = { __typename?: 'Query', dbsProductsForLocation?: Array<{ __typename?: 'BuyableProduct', orderLimit?: number | null, minTravellersLimit?: number | null, maxTravellersLimit?: number | null, productInfo?: (
      { __typename?: 'ProductInfo' }
      & ProductInfoFragmentFragment
    ) | null, orderAmountLimit?: { __typename?: 'OrderAmountLimit', limit?: number | null, reason?: (
        { __typename?: 'TranslatedValue' }
        & TranslatedFragmentFragment
      ) | null } | null, promotion?: { __typename?: 'Promotion', code?: string | null, imageId?: string | null, originalPrice?: number | null, description?: (
        { __typename?: 'TranslatedValue' }
        & TranslatedFragmentFragment
      ) | null } | null }> | null };

export type CreateOrderMutationVariables = Exact<{
  input: CreateOrderInput;
}>;


export type CreateOrderMutation = { __typename?: 'Mutation', createOrder?: { __typename?: 'Order', id: string, status?: string | null, amount?: number | null, paymentReference?: string | null, orderNeedsPayment: boolean } | null };

export type StoredPaymentMethodsResultQueryVariables = Exact<{ [key: string]: never; }>;


export type StoredPaymentMethodsResultQuery = { __typename?: 'Query', storedPaymentMethods?: { __typename?: 'StoredPaymentMethodList', customerId: string, storedPaymentMethods?: Array<{ __typename?: 'StoredPaymentMethod', id: string, cardNumber?: string | null, expirationMonth?: string | null, expirationYear?: string | null, type?: StoredPaymentMethodType | null, brand?: StoredPaymentMethodBrand | null, brandName?: string | null }> | null } | null };

export type DeleteStoredPaymentMethodMutationVariables = Exact<{
  input: DeleteStoredPaymentMethodInput;
}>;


export type DeleteStoredPaymentMethodMutation = { __typename?: 'Mutation', deleteStoredPaymentMethod?: { __typename?: 'StoredPaymentMethodList', customerId: string, storedPaymentMethods?: Array<{ __typename?: 'StoredPaymentMethod', id: string, cardNumber?: string | null, expirationMonth?: string | null, expirationYear?: string | null, type?: StoredPaymentMethodType | null, brand?: StoredPaymentMethodBrand | null, brandName?: string | null }> | null } | null };

export type StopQueryVariables = Exact<{
  input: StopInput;
}>;


export type StopQuery = { __typename?: 'Query', stop?: (
    { __typename?: 'Stop' }
    & StopFragmentFragment
  ) | null };

export type NearbyStopsQueryVariables = Exact<{
  input: NearbyStopsInput;
}>;


export type NearbyStopsQuery = { __typename?: 'Query', nearbyStops?: Array<(
    { __typename?: 'Stop' }
    & StopFragmentFragment
  )> | null };

export type NearbyStopsWithPassagesQueryVariables = Exact<{
  input: NearbyStopsInput;
}>;


export type NearbyStopsWithPassagesQuery = { __typename?: 'Query', nearbyStopsWithPassages?: Array<{ __typename?: 'StopWithPassages', stop?: (
      { __typename?: 'Stop' }
      & StopFragmentFragment
    ) | null, passages?: Array<(
      { __typename?: 'StopPassage' }
      & StopPassageFragmentFragment
    )> | null }> | null };

export type NextStopPassagesQueryVariables = Exact<{
  input: NextStopPassagesInput;
}>;


export type NextStopPassagesQuery = { __typename?: 'Query', nextStopPassages?: Array<{ __typename?: 'NextStopPassages', stopId: string, passages?: Array<(
      { __typename?: 'StopPassage', departureText?: string | null }
      & StopPassageFragmentFragment
    )> | null }> | null };

export type StopTimetableQueryVariables = Exact<{
  input: StopTimetableInput;
}>;


export type StopTimetableQuery = { __typename?: 'Query', stopTimetable?: { __typename?: 'StopTimetable', passages?: Array<(
      { __typename?: 'StopPassage' }
      & StopPassageFragmentFragment
    )> | null } | null };

export type ActiveProductsQueryVariables = Exact<{ [key: string]: never; }>;


export type ActiveProductsQuery = { __typename?: 'Query', activeProducts?: Array<{ __typename?: 'ActiveProduct', id: string, qrCode?: string | null, validFrom?: string | null, validUntil?: string | null, firstName?: string | null, lastName?: string | null, price?: number | null, travellers?: number | null, licensePlate?: string | null, productInfo?: (
      { __typename?: 'ProductInfo' }
      & ProductInfoFragmentFragment
    ) | null }> | null };

export type BoughtProductsQueryVariables = Exact<{ [key: string]: never; }>;


export type BoughtProductsQuery = { __typename?: 'Query', boughtProducts?: Array<{ __typename?: 'BoughtProduct', id: string, isActivatable: boolean, expires?: string | null, isCloseToExpiry: boolean, nrOfTicketsLeft?: number | null, travellers?: number | null, transferCode?: string | null, transferredOn?: string | null, isInTransfer: boolean, productInfo?: (
      { __typename?: 'ProductInfo' }
      & ProductInfoFragmentFragment
    ) | null, campaignName?: (
      { __typename?: 'TranslatedValue' }
      & TranslatedFragmentFragment
    ) | null }> | null };

export type ProductHistoryQueryVariables = Exact<{ [key: string]: never; }>;


export type ProductHistoryQuery = { __typename?: 'Query', productHistory?: Array<{ __typename?: 'ProductHistoryYear', year: number, months?: Array<{ __typename?: 'ProductHistoryMonth', month: number, products?: Array<{ __typename?: 'ProductHistoryItem', id: string, expires?: string | null, purchaseTs?: string | null, nrOfTicketsLeft?: number | null, travellers?: number | null, price?: number | null, salesChannel?: SalesChannel | null, sentAt?: string | null, receivedAt?: string | null, campaign?: (
          { __typename?: 'TranslatedValue' }
          & TranslatedFragmentFragment
        ) | null, productInfo?: (
          { __typename?: 'ProductInfo' }
          & ProductInfoFragmentFragment
        ) | null, usage?: Array<{ __typename?: 'ProductUsageYear', year: number, months?: Array<{ __typename?: 'ProductUsageMonth', month: number, usage?: Array<{ __typename?: 'ProductUsage', id: string, activationTs?: string | null, expirationTs?: string | null }> | null }> | null }> | null }> | null }> | null }> | null };

export type ActivateProductMutationVariables = Exact<{
  input: ActivateProductInput;
}>;


export type ActivateProductMutation = { __typename?: 'Mutation', activateProduct?: { __typename?: 'ActivatedProduct', id: string } | null };

export type ReportBeaconScanForTicketMutationVariables = Exact<{
  input: BeaconScanForTicketInput;
}>;


export type ReportBeaconScanForTicketMutation = { __typename?: 'Mutation', reportBeaconScanForTicket: boolean };

export type ValidateLicensePlateMutationVariables = Exact<{
  input: ValidateLicenseInput;
}>;


export type ValidateLicensePlateMutation = { __typename?: 'Mutation', validateLicensePlate?: { __typename?: 'LicensePlateValidation', result: boolean } | null };

export type SaldoQueryVariables = Exact<{
  input: SaldoInput;
}>;


export type SaldoQuery = { __typename?: 'Query', saldo?: { __typename?: 'Saldo', status?: string | null, cardNumber?: string | null, updatedAt?: string | null, saldo?: number | null, errorMessage?: { __typename?: 'TranslatedValue', nl?: string | null, fr?: string | null, en?: string | null } | null, validations?: Array<{ __typename?: 'SaldoValidation', value?: number | null, timestamp?: string | null }> | null } | null };

export type ProductInfoFragmentFragment = { __typename?: 'ProductInfo', id: string, nrOfTickets?: number | null, price?: number | null, type?: ProductType | null, metadata?: Array<Metadata> | null, captureTravelContext?: CaptureTravelContext | null, name?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, description?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, termsAndConditions?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, validityLabelAfterPurchase?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, validityLabelAfterActivation?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, activeShortDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, activeLongDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, boughtShortDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, boughtLongDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, buyableShortDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, buyableLongDescription?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, smsAlternative?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null, validity?: (
    { __typename?: 'TranslatedValue' }
    & TranslatedFragmentFragment
  ) | null };

export type TravelStateQueryVariables = Exact<{ [key: string]: never; }>;


export type TravelStateQuery = { __typename?: 'Query', travelState?: (
    { __typename?: 'TravelState' }
    & TravelStateFragmentFragment
  ) | null };

export type RegisterBoardingEventMutationVariables = Exact<{
  input: BoardingEventInput;
}>;


export type RegisterBoardingEventMutation = { __typename?: 'Mutation', registerBoardingEvent?: (
    { __typename?: 'TravelState' }
    & TravelStateFragmentFragment
  ) | null };

export type ReportBeaconScanMutationVariables = Exact<{
  input: BeaconScanInput;
}>;


export type ReportBeaconScanMutation = { __typename?: 'Mutation', reportBeaconScan?: (
    { __typename?: 'TravelState' }
    & TravelStateFragmentFragment
  ) | null };

export type ClearTravelStateMutationVariables = Exact<{ [key: string]: never; }>;


export type ClearTravelStateMutation = { __typename?: 'Mutation', clearTravelState?: (
    { __typename?: 'TravelState' }
    & TravelStateFragmentFragment
  ) | null };

export type DeactivateDigitalTravelMutationVariables = Exact<{ [key: string]: never; }>;


export type DeactivateDigitalTravelMutation = { __typename?: 'Mutation', deactivateDigitalTravel?: (
    { __typename?: 'TravelState' }
    & TravelStateFragmentFragment
  ) | null };

export type LinkTravelPivexCardIdMutationVariables = Exact<{
  input: LinkTravelPivexCardIdInput;
}>;


export type LinkTravelPivexCardIdMutation = { __typename?: 'Mutation', linkTravelPivexCardId?: (
    { __typename?: 'TravelState' }
    & TravelStateFragmentFragment
  ) | null };

export type BeaconInfoQueryVariables = Exact<{
  input: BeaconInfoInput;
}>;


export type BeaconInfoQuery = { __typename?: 'Query', beaconInfo?: { __typename?: 'BeaconInfo', vehicleNumber: string, tripId?: string | null, stopId?: string | null, zone?: string | null, block?: string | null, dataSource?: BeaconInfoDataSource | null, line?: (
      { __typename?: 'Line' }
      & LineFragmentFragment
    ) | null, crowdedness?: { __typename?: 'Occupancy', id: string, score?: number | null } | null } | null };

export type TravelStateFragmentFragment = { __typename?: 'TravelState', isTravelling: boolean, isTravelAllowed: boolean, linkedPivexCardNumber?: string | null, boardingTimestamp?: string | null, activeUntil?: string | null, qrCode?: string | null, context?: { __typename?: 'TravelContext', vehicleNumber?: string | null, tripId?: string | null, tripFinished: boolean, line?: (
      { __typename?: 'Line' }
      & LineFragmentFragment
    ) | null, boardingStop?: (
      { __typename?: 'Stop' }
      & StopFragmentFragment
    ) | null } | null };

export type ValidateVoucherByCodeQueryVariables = Exact<{
  input: ValidateVoucherByCodeInput;
}>;


export type ValidateVoucherByCodeQuery = { __typename?: 'Query', validateVoucherByCode?: { __typename?: 'Voucher', id: string, code?: string | null, campaignCode?: string | null, description?: (
      { __typename?: 'TranslatedValue' }
      & TranslatedFragmentFragment
    ) | null } | null };

export type ConsumeVoucherByCodeMutationVariables = Exact<{
  input: ConsumeVoucherByCodeInput;
}>;


export type ConsumeVoucherByCodeMutation = { __typename?: 'Mutation', consumeVoucherByCode: boolean };

export type GenerateVoucherMutationVariables = Exact<{
  input: GenerateVoucherInput;
}>;


export type GenerateVoucherMutation = { __typename?: 'Mutation', generateVoucher?: { __typename?: 'Voucher', id: string, code?: string | null, description?: (
      { __typename?: 'TranslatedValue' }
      & TranslatedFragmentFragment
    ) | null } | null };

export type RevokeVoucherMutationVariables = Exact<{
  input: RevokeVoucherInput;
}>;


export type RevokeVoucherMutation = { __typename?: 'Mutation', revokeVoucher: boolean };

export type WidgetsQueryVariables = Exact<{
  input: WidgetsInput;
}>;


export type WidgetsQuery = { __typename?: 'Query', widgets?: { __typename?: 'WidgetsResult', favoriteStopsWidgets?: Array<{ __typename?: 'FavoriteStopsWidgetResult', type: string, id: string, error?: FavoriteStopsWidgetError | null, data?: Array<{ __typename?: 'StopWithPassages', stop?: (
          { __typename?: 'Stop' }
          & StopFragmentFragment
        ) | null, passages?: Array<(
          { __typename?: 'StopPassage' }
          & StopPassageFragmentFragment
        )> | null }> | null }> | null, favoriteLinesWidgets?: Array<{ __typename?: 'FavoriteLinesWidgetResult', type: string, id: string, error?: FavoriteLinesWidgetError | null, data?: Array<{ __typename?: 'LineGroup', id: string, lines?: Array<(
          { __typename?: 'Line' }
          & LineFragmentFragment
        )> | null }> | null }> | null, favoriteLocationsWidgets?: Array<{ __typename?: 'FavoriteLocationsWidgetResult', type: string, id: string, error?: FavoriteLocationsWidgetError | null, data?: Array<{ __typename?: 'Location', id: string, name?: string | null, alias?: string | null, category?: string | null, type?: SuggestionType | null, coordinate?: { __typename?: 'Coordinate', lt: number, ln: number } | null }> | null }> | null, favoriteRoutesWidgets?: Array<{ __typename?: 'FavoriteRoutesWidgetResult', type: string, id: string, error?: FavoriteRoutesWidgetError | null, data?: Array<(
        { __typename?: 'Route' }
        & FavoriteRouteFragmentFragment
      )> | null }> | null, digitalTravelWidgets?: Array<{ __typename?: 'DigitalTravelWidgetResult', type: string, id: string }> | null, ticketsWidgets?: Array<{ __typename?: 'TicketsWidgetResult', type: string, id: string }> | null, followYourRideWidgets?: Array<{ __typename?: 'FollowYourRideWidgetResult', type: string, id: string }> | null, nearbyStopsWidgets?: Array<{ __typename?: 'NearbyStopsWidgetResult', type: string, id: string }> | null } | null };

export type SyncWidgetsMutationVariables = Exact<{
  input: WidgetsSyncInput;
}>;


export type SyncWidgetsMutation = { __typename?: 'Mutation', syncWidgets?: { __typename?: 'WidgetsSync', configJson?: string | null } | null };

export const TranslatedFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment TranslatedFragment on TranslatedValue {
  en
  nl
  fr
  __typename
}
    `;
export const BadgeFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment BadgeFragment on Badge {
  label {
    ...TranslatedFragment
    __typename
  }
  accessibilityLabel {
    ...TranslatedFragment
    __typename
  }
  badgeType
  validUntil
  views
  __typename
}
    ${TranslatedFragmentFragmentDoc}`;
export const LineFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment LineFragment on Line {
  id
  date
  number
  numberPublic
  entityNumber
  lineGroupId
  nextInPlanning
  lastInPlanning
  destination
  description
  directionCode
  lineIdInOtherDirection
  colors {
    backgroundColor
    backgroundBorderColor
    foregroundColor
    foregroundBorderColor
    __typename
  }
  travelType
  lineType
  isRemoved
  isChanged
  isNew
  isFlex
  badges {
    ...BadgeFragment
    __typename
  }
  __typename
}
    ${BadgeFragmentFragmentDoc}`;
export const StopFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment StopFragment on Stop {
  id
  redirectId
  date
  name
  address
  nextInPlanning
  lastInPlanning
  accessibility
  coordinate {
    lt
    ln
    __typename
  }
  destinations
  disruptions
  distance
  isKelboOnly
  isFlexOnly
  isTemporaryStop
  isRemoved
  isChanged
  isNew
  isServed
  lines {
    ...LineFragment
    __typename
  }
  badges {
    ...BadgeFragment
    __typename
  }
  lineDestinations
  flexDestinations {
    ...TranslatedFragment
    __typename
  }
  __typename
}
    ${LineFragmentFragmentDoc}
${BadgeFragmentFragmentDoc}
${TranslatedFragmentFragmentDoc}`;
export const DetourFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment DetourFragment on Detour {
  id
  detourTitle {
    ...TranslatedFragment
    __typename
  }
  detourDescription {
    ...TranslatedFragment
    __typename
  }
  dateBadge {
    ...TranslatedFragment
    __typename
  }
  dateBadgeAccessible {
    ...TranslatedFragment
    __typename
  }
  from
  to
  affectedLines {
    ...LineFragment
    __typename
  }
  canceledStops {
    ...StopFragment
    __typename
  }
  replacementStops {
    ...StopFragment
    __typename
  }
  temporaryStops {
    ...StopFragment
    __typename
  }
  __typename
}
    ${TranslatedFragmentFragmentDoc}
${LineFragmentFragmentDoc}
${StopFragmentFragmentDoc}`;
export const DetourV2FragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment DetourV2Fragment on DetourV2 {
  id
  detourType
  title {
    ...TranslatedFragment
    __typename
  }
  activeDates {
    accessibilityLabel {
      ...TranslatedFragment
      __typename
    }
    label {
      ...TranslatedFragment
      __typename
    }
    from
    to
    __typename
  }
  futureDates {
    accessibilityLabel {
      ...TranslatedFragment
      __typename
    }
    label {
      ...TranslatedFragment
      __typename
    }
    from
    to
    __typename
  }
  affectedStops {
    ...StopFragment
    __typename
  }
  affectedLines {
    ...LineFragment
    __typename
  }
  sections {
    lineId
    canceledStopIds
    replacementAndTemporaryStopIds
    __typename
  }
  __typename
}
    ${TranslatedFragmentFragmentDoc}
${StopFragmentFragmentDoc}
${LineFragmentFragmentDoc}`;
export const DisturbanceFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment DisturbanceFragment on Disturbance {
  disturbanceDescription {
    ...TranslatedFragment
    __typename
  }
  disturbanceBadge {
    ...TranslatedFragment
    __typename
  }
  __typename
}
    ${TranslatedFragmentFragmentDoc}`;
export const LineChangeForStopFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment LineChangeForStopFragment on LineChangeForStop {
  line {
    ...LineFragment
    __typename
  }
  reasonLabel {
    ...TranslatedFragment
    __typename
  }
  reason
  __typename
}
    ${LineFragmentFragmentDoc}
${TranslatedFragmentFragmentDoc}`;
export const NewStopEventFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment NewStopEventFragment on NewStopEvent {
  id
  allowPopup
  dateBadge {
    ...TranslatedFragment
    __typename
  }
  dateBadgeAccessible {
    ...TranslatedFragment
    __typename
  }
  cardTitle {
    ...TranslatedFragment
    __typename
  }
  cardDescription {
    ...TranslatedFragment
    __typename
  }
  zappelLabel {
    ...TranslatedFragment
    __typename
  }
  cardAccessibilityLabel {
    ...TranslatedFragment
    __typename
  }
  stopLabel {
    ...TranslatedFragment
    __typename
  }
  addedLines {
    ...LineChangeForStopFragment
    __typename
  }
  __typename
}
    ${TranslatedFragmentFragmentDoc}
${LineChangeForStopFragmentFragmentDoc}`;
export const RemoveStopEventFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment RemoveStopEventFragment on RemoveStopEvent {
  id
  allowPopup
  timestamp
  dateBadge {
    ...TranslatedFragment
    __typename
  }
  dateBadgeAccessible {
    ...TranslatedFragment
    __typename
  }
  cardTitle {
    ...TranslatedFragment
    __typename
  }
  cardDescription {
    ...TranslatedFragment
    __typename
  }
  cardAccessibilityLabel {
    ...TranslatedFragment
    __typename
  }
  stopLabel {
    ...TranslatedFragment
    __typename
  }
  nearbyStopsButton {
    ...TranslatedFragment
    __typename
  }
  screenTitle {
    ...TranslatedFragment
    __typename
  }
  __typename
}
    ${TranslatedFragmentFragmentDoc}`;
export const ChangeStopEventFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment ChangeStopEventFragment on ChangeStopEvent {
  id
  allowPopup
  dateBadge {
    ...TranslatedFragment
    __typename
  }
  dateBadgeAccessible {
    ...TranslatedFragment
    __typename
  }
  cardTitle {
    ...TranslatedFragment
    __typename
  }
  cardDescription {
    ...TranslatedFragment
    __typename
  }
  cardAccessibilityLabel {
    ...TranslatedFragment
    __typename
  }
  nameLabel {
    ...TranslatedFragment
    __typename
  }
  locationLabel {
    ...TranslatedFragment
    __typename
  }
  newLocation {
    lt
    ln
    __typename
  }
  wheelchairAccessibilityLabel {
    ...TranslatedFragment
    __typename
  }
  wheelchairAssistanceAccessibilityLabel {
    ...TranslatedFragment
    __typename
  }
  visualAccessibilityLabel {
    ...TranslatedFragment
    __typename
  }
  changedLinesLabel {
    ...TranslatedFragment
    __typename
  }
  addedLines {
    ...LineChangeForStopFragment
    __typename
  }
  removedLines {
    ...LineChangeForStopFragment
    __typename
  }
  __typename
}
    ${TranslatedFragmentFragmentDoc}
${LineChangeForStopFragmentFragmentDoc}`;
export const NewLineEventFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment NewLineEventFragment on NewLineEvent {
  id
  timestamp
  allowPopup
  dateBadge {
    ...TranslatedFragment
    __typename
  }
  dateBadgeAccessible {
    ...TranslatedFragment
    __typename
  }
  cardTitle {
    ...TranslatedFragment
    __typename
  }
  cardDescription {
    ...TranslatedFragment
    __typename
  }
  cardAccessibilityLabel {
    ...TranslatedFragment
    __typename
  }
  routeLabel {
    ...TranslatedFragment
    __typename
  }
  timetableLabel {
    ...TranslatedFragment
    __typename
  }
  lineLabel {
    ...TranslatedFragment
    __typename
  }
  zappelLabel {
    ...TranslatedFragment
    __typename
  }
  __typename
}
    ${TranslatedFragmentFragmentDoc}`;
export const RemoveLineEventFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment RemoveLineEventFragment on RemoveLineEvent {
  id
  timestamp
  allowPopup
  dateBadge {
    ...TranslatedFragment
    __typename
  }
  dateBadgeAccessible {
    ...TranslatedFragment
    __typename
  }
  cardTitle {
    ...TranslatedFragment
    __typename
  }
  cardDescription {
    ...TranslatedFragment
    __typename
  }
  cardAccessibilityLabel {
    ...TranslatedFragment
    __typename
  }
  lineLabel {
    ...TranslatedFragment
    __typename
  }
  screenTitle {
    ...TranslatedFragment
    __typename
  }
  alternativeLinesButton {
    ...TranslatedFragment
    __typename
  }
  __typename
}
    ${TranslatedFragmentFragmentDoc}`;
export const StopChangeForLineFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment StopChangeForLineFragment on StopChangeForLine {
  stop {
    ...StopFragment
    __typename
  }
  reasonLabel {
    ...TranslatedFragment
    __typename
  }
  reason
  __typename
}
    ${StopFragmentFragmentDoc}
${TranslatedFragmentFragmentDoc}`;
export const ChangeLineEventFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment ChangeLineEventFragment on ChangeLineEvent {
  id
  timestamp
  allowPopup
  dateBadge {
    ...TranslatedFragment
    __typename
  }
  dateBadgeAccessible {
    ...TranslatedFragment
    __typename
  }
  cardTitle {
    ...TranslatedFragment
    __typename
  }
  cardDescription {
    ...TranslatedFragment
    __typename
  }
  cardAccessibilityLabel {
    ...TranslatedFragment
    __typename
  }
  routeLabel {
    ...TranslatedFragment
    __typename
  }
  timetableLabel {
    ...TranslatedFragment
    __typename
  }
  newLineDescription
  newLinePublicNr
  newLineColors {
    backgroundColor
    backgroundBorderColor
    foregroundColor
    foregroundBorderColor
    __typename
  }
  oldLineDescription
  oldLinePublicNr
  oldLineColors {
    backgroundColor
    backgroundBorderColor
    foregroundColor
    foregroundBorderColor
    __typename
  }
  addedStops {
    ...StopChangeForLineFragment
    __typename
  }
  removedStops {
    ...StopChangeForLineFragment
    __typename
  }
  __typename
}
    ${TranslatedFragmentFragmentDoc}
${StopChangeForLineFragmentFragmentDoc}`;
export const AnnouncementsFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment AnnouncementsFragment on Announcements {
  bannerCount
  banner {
    ...TranslatedFragment
    __typename
  }
  active {
    ...DetourFragment
    ...DetourV2Fragment
    ...DisturbanceFragment
    ...NewStopEventFragment
    ...RemoveStopEventFragment
    ...ChangeStopEventFragment
    ...NewLineEventFragment
    ...RemoveLineEventFragment
    ...ChangeLineEventFragment
    __typename
  }
  future {
    ...DetourFragment
    ...DetourV2Fragment
    ...DisturbanceFragment
    ...NewStopEventFragment
    ...RemoveStopEventFragment
    ...ChangeStopEventFragment
    ...NewLineEventFragment
    ...RemoveLineEventFragment
    ...ChangeLineEventFragment
    __typename
  }
  timestamp
  __typename
}
    ${TranslatedFragmentFragmentDoc}
${DetourFragmentFragmentDoc}
${DetourV2FragmentFragmentDoc}
${DisturbanceFragmentFragmentDoc}
${NewStopEventFragmentFragmentDoc}
${RemoveStopEventFragmentFragmentDoc}
${ChangeStopEventFragmentFragmentDoc}
${NewLineEventFragmentFragmentDoc}
${RemoveLineEventFragmentFragmentDoc}
${ChangeLineEventFragmentFragmentDoc}`;
export const FavoriteRouteFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment FavoriteRouteFragment on Route {
  id
  transports
  transfers
  maxWalkDistance
  departure {
    name
    type
    coordinate {
      lt
      ln
      __typename
    }
    __typename
  }
  arrival {
    name
    type
    coordinate {
      lt
      ln
      __typename
    }
    __typename
  }
  __typename
}
    `;
export const StopPassageFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment StopPassageFragment on StopPassage {
  line {
    ...LineFragment
    __typename
  }
  serverTime
  planned {
    arrival
    departure
    __typename
  }
  realtime {
    arrival
    departure
    __typename
  }
  isLastStop
  realtimeStatuses
  occupancy {
    id
    score
    __typename
  }
  rideId
  vehicleNumber
  __typename
}
    ${LineFragmentFragmentDoc}`;
export const ProductInfoFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment ProductInfoFragment on ProductInfo {
  id
  name {
    ...TranslatedFragment
    __typename
  }
  description {
    ...TranslatedFragment
    __typename
  }
  termsAndConditions {
    ...TranslatedFragment
    __typename
  }
  nrOfTickets
  validityLabelAfterPurchase {
    ...TranslatedFragment
    __typename
  }
  validityLabelAfterActivation {
    ...TranslatedFragment
    __typename
  }
  activeShortDescription {
    ...TranslatedFragment
    __typename
  }
  activeLongDescription {
    ...TranslatedFragment
    __typename
  }
  boughtShortDescription {
    ...TranslatedFragment
    __typename
  }
  boughtLongDescription {
    ...TranslatedFragment
    __typename
  }
  buyableShortDescription {
    ...TranslatedFragment
    __typename
  }
  buyableLongDescription {
    ...TranslatedFragment
    __typename
  }
  smsAlternative {
    ...TranslatedFragment
    __typename
  }
  validity {
    ...TranslatedFragment
    __typename
  }
  price
  type
  metadata
  captureTravelContext
  __typename
}
    ${TranslatedFragmentFragmentDoc}`;
export const TravelStateFragmentFragmentDoc = /*#__PURE__*/ gql`
    fragment TravelStateFragment on TravelState {
  isTravelling
  isTravelAllowed
  linkedPivexCardNumber
  boardingTimestamp
  activeUntil
  qrCode
  context {
    line {
      ...LineFragment
      __typename
    }
    boardingStop {
      ...StopFragment
      __typename
    }
    vehicleNumber
    tripId
    tripFinished
    __typename
  }
  __typename
}
    ${LineFragmentFragmentDoc}
${StopFragmentFragmentDoc}`;
export const StopAnnouncementsDocument = /*#__PURE__*/ gql<StopAnnouncementsQuery, StopAnnouncementsQueryVariables>`
    query StopAnnouncements($input: StopAnnouncementsInput!) {
  stopAnnouncements(input: $input) {
    ...AnnouncementsFragment
    __typename
  }
}
    ${AnnouncementsFragmentFragmentDoc}`;

/**
 * __useStopAnnouncementsQuery__
 *
 * To run a query within a React component, call `useStopAnnouncementsQuery` and pass it any options that fit your needs.
 * When your component renders, `useStopAnnouncementsQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useStopAnnouncementsQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useStopAnnouncementsQuery(baseOptions: ApolloReactHooks.QueryHookOptions<StopAnnouncementsQuery, StopAnnouncementsQueryVariables> & ({ variables: StopAnnouncementsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<StopAnnouncementsQuery, StopAnnouncementsQueryVariables>(StopAnnouncementsDocument, options);
      }
export function useStopAnnouncementsLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<StopAnnouncementsQuery, StopAnnouncementsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<StopAnnouncementsQuery, StopAnnouncementsQueryVariables>(StopAnnouncementsDocument, options);
        }
export type StopAnnouncementsQueryHookResult = ReturnType<typeof useStopAnnouncementsQuery>;
export type StopAnnouncementsLazyQueryHookResult = ReturnType<typeof useStopAnnouncementsLazyQuery>;
export const LineAnnouncementsDocument = /*#__PURE__*/ gql<LineAnnouncementsQuery, LineAnnouncementsQueryVariables>`
    query LineAnnouncements($input: LineAnnouncementsInput!) {
  lineAnnouncements(input: $input) {
    ...AnnouncementsFragment
    __typename
  }
}
    ${AnnouncementsFragmentFragmentDoc}`;

/**
 * __useLineAnnouncementsQuery__
 *
 * To run a query within a React component, call `useLineAnnouncementsQuery` and pass it any options that fit your needs.
 * When your component renders, `useLineAnnouncementsQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useLineAnnouncementsQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useLineAnnouncementsQuery(baseOptions: ApolloReactHooks.QueryHookOptions<LineAnnouncementsQuery, LineAnnouncementsQueryVariables> & ({ variables: LineAnnouncementsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<LineAnnouncementsQuery, LineAnnouncementsQueryVariables>(LineAnnouncementsDocument, options);
      }
export function useLineAnnouncementsLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<LineAnnouncementsQuery, LineAnnouncementsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<LineAnnouncementsQuery, LineAnnouncementsQueryVariables>(LineAnnouncementsDocument, options);
        }
export type LineAnnouncementsQueryHookResult = ReturnType<typeof useLineAnnouncementsQuery>;
export type LineAnnouncementsLazyQueryHookResult = ReturnType<typeof useLineAnnouncementsLazyQuery>;
export const SubscriptionsDocument = /*#__PURE__*/ gql<SubscriptionsQuery, SubscriptionsQueryVariables>`
    query Subscriptions {
  subscriptions {
    id
    name
    owner
    cardNr
    status
    expires
    renewalUrl
    starts
    __typename
  }
}
    `;

/**
 * __useSubscriptionsQuery__
 *
 * To run a query within a React component, call `useSubscriptionsQuery` and pass it any options that fit your needs.
 * When your component renders, `useSubscriptionsQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useSubscriptionsQuery({
 *   variables: {
 *   },
 * });
 */
export function useSubscriptionsQuery(baseOptions?: ApolloReactHooks.QueryHookOptions<SubscriptionsQuery, SubscriptionsQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<SubscriptionsQuery, SubscriptionsQueryVariables>(SubscriptionsDocument, options);
      }
export function useSubscriptionsLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<SubscriptionsQuery, SubscriptionsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<SubscriptionsQuery, SubscriptionsQueryVariables>(SubscriptionsDocument, options);
        }
export type SubscriptionsQueryHookResult = ReturnType<typeof useSubscriptionsQuery>;
export type SubscriptionsLazyQueryHookResult = ReturnType<typeof useSubscriptionsLazyQuery>;
export const SubscriptionsByCardDocument = /*#__PURE__*/ gql<SubscriptionsByCardQuery, SubscriptionsByCardQueryVariables>`
    query SubscriptionsByCard($input: SubscriptionsByCardInput) {
  subscriptionsByCard(input: $input) {
    id
    travelPassUuid
    cardNumber
    internalPivexNumber
    printedPivexNumber
    cuid
    owner
    expires
    hasBeenSynced
    status
    digitalTravelEnabled
    digitalTravelAllowed
    carrierStatus
    subscriptions {
      id
      name
      owner
      cardNr
      status
      expires
      renewalUrl
      starts
      travelContractStatus
      isNewSubscription
      __typename
    }
    canUnlink
    __typename
  }
}
    `;

/**
 * __useSubscriptionsByCardQuery__
 *
 * To run a query within a React component, call `useSubscriptionsByCardQuery` and pass it any options that fit your needs.
 * When your component renders, `useSubscriptionsByCardQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useSubscriptionsByCardQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useSubscriptionsByCardQuery(baseOptions?: ApolloReactHooks.QueryHookOptions<SubscriptionsByCardQuery, SubscriptionsByCardQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<SubscriptionsByCardQuery, SubscriptionsByCardQueryVariables>(SubscriptionsByCardDocument, options);
      }
export function useSubscriptionsByCardLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<SubscriptionsByCardQuery, SubscriptionsByCardQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<SubscriptionsByCardQuery, SubscriptionsByCardQueryVariables>(SubscriptionsByCardDocument, options);
        }
export type SubscriptionsByCardQueryHookResult = ReturnType<typeof useSubscriptionsByCardQuery>;
export type SubscriptionsByCardLazyQueryHookResult = ReturnType<typeof useSubscriptionsByCardLazyQuery>;
export const LinkSubscriptionDocument = /*#__PURE__*/ gql<LinkSubscriptionMutation, LinkSubscriptionMutationVariables>`
    mutation LinkSubscription($input: LinkSubscriptionInput!) {
  linkSubscription(input: $input) {
    pivex
    __typename
  }
}
    `;
export type LinkSubscriptionMutationFn = Apollo.MutationFunction<LinkSubscriptionMutation, LinkSubscriptionMutationVariables>;

/**
 * __useLinkSubscriptionMutation__
 *
 * To run a mutation, you first call `useLinkSubscriptionMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useLinkSubscriptionMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [linkSubscriptionMutation, { data, loading, error }] = useLinkSubscriptionMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useLinkSubscriptionMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<LinkSubscriptionMutation, LinkSubscriptionMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<LinkSubscriptionMutation, LinkSubscriptionMutationVariables>(LinkSubscriptionDocument, options);
      }
export type LinkSubscriptionMutationHookResult = ReturnType<typeof useLinkSubscriptionMutation>;
export const LinkSubscriptionNfcDocument = /*#__PURE__*/ gql<LinkSubscriptionNfcMutation, LinkSubscriptionNfcMutationVariables>`
    mutation LinkSubscriptionNfc($input: LinkSubscriptionNfcInput!) {
  linkSubscriptionNfc(input: $input) {
    pivex
    __typename
  }
}
    `;
export type LinkSubscriptionNfcMutationFn = Apollo.MutationFunction<LinkSubscriptionNfcMutation, LinkSubscriptionNfcMutationVariables>;

/**
 * __useLinkSubscriptionNfcMutation__
 *
 * To run a mutation, you first call `useLinkSubscriptionNfcMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useLinkSubscriptionNfcMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [linkSubscriptionNfcMutation, { data, loading, error }] = useLinkSubscriptionNfcMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useLinkSubscriptionNfcMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<LinkSubscriptionNfcMutation, LinkSubscriptionNfcMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<LinkSubscriptionNfcMutation, LinkSubscriptionNfcMutationVariables>(LinkSubscriptionNfcDocument, options);
      }
export type LinkSubscriptionNfcMutationHookResult = ReturnType<typeof useLinkSubscriptionNfcMutation>;
export const LinkSubscriptionNrnDocument = /*#__PURE__*/ gql<LinkSubscriptionNrnMutation, LinkSubscriptionNrnMutationVariables>`
    mutation LinkSubscriptionNrn($input: LinkSubscriptionNrnInput!) {
  linkSubscriptionNrn(input: $input) {
    pivex
    __typename
  }
}
    `;
export type LinkSubscriptionNrnMutationFn = Apollo.MutationFunction<LinkSubscriptionNrnMutation, LinkSubscriptionNrnMutationVariables>;

/**
 * __useLinkSubscriptionNrnMutation__
 *
 * To run a mutation, you first call `useLinkSubscriptionNrnMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useLinkSubscriptionNrnMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [linkSubscriptionNrnMutation, { data, loading, error }] = useLinkSubscriptionNrnMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useLinkSubscriptionNrnMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<LinkSubscriptionNrnMutation, LinkSubscriptionNrnMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<LinkSubscriptionNrnMutation, LinkSubscriptionNrnMutationVariables>(LinkSubscriptionNrnDocument, options);
      }
export type LinkSubscriptionNrnMutationHookResult = ReturnType<typeof useLinkSubscriptionNrnMutation>;
export const UnlinkSubscriptionDocument = /*#__PURE__*/ gql<UnlinkSubscriptionMutation, UnlinkSubscriptionMutationVariables>`
    mutation UnlinkSubscription($input: UnlinkSubscriptionInput!) {
  unlinkSubscription(input: $input) {
    travelPassUuid
    __typename
  }
}
    `;
export type UnlinkSubscriptionMutationFn = Apollo.MutationFunction<UnlinkSubscriptionMutation, UnlinkSubscriptionMutationVariables>;

/**
 * __useUnlinkSubscriptionMutation__
 *
 * To run a mutation, you first call `useUnlinkSubscriptionMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useUnlinkSubscriptionMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [unlinkSubscriptionMutation, { data, loading, error }] = useUnlinkSubscriptionMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useUnlinkSubscriptionMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<UnlinkSubscriptionMutation, UnlinkSubscriptionMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<UnlinkSubscriptionMutation, UnlinkSubscriptionMutationVariables>(UnlinkSubscriptionDocument, options);
      }
export type UnlinkSubscriptionMutationHookResult = ReturnType<typeof useUnlinkSubscriptionMutation>;
export const CreateTolviaWalletIdDocument = /*#__PURE__*/ gql<CreateTolviaWalletIdMutation, CreateTolviaWalletIdMutationVariables>`
    mutation CreateTolviaWalletId {
  createGaltiroWalletId
}
    `;
export type CreateTolviaWalletIdMutationFn = Apollo.MutationFunction<CreateTolviaWalletIdMutation, CreateTolviaWalletIdMutationVariables>;

/**
 * __useCreateTolviaWalletIdMutation__
 *
 * To run a mutation, you first call `useCreateTolviaWalletIdMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useCreateTolviaWalletIdMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [createTolviaWalletIdMutation, { data, loading, error }] = useCreateTolviaWalletIdMutation({
 *   variables: {
 *   },
 * });
 */
export function useCreateTolviaWalletIdMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<CreateTolviaWalletIdMutation, CreateTolviaWalletIdMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<CreateTolviaWalletIdMutation, CreateTolviaWalletIdMutationVariables>(CreateTolviaWalletIdDocument, options);
      }
export type CreateTolviaWalletIdMutationHookResult = ReturnType<typeof useCreateTolviaWalletIdMutation>;
export const CreateTolviaOrderDocument = /*#__PURE__*/ gql<CreateTolviaOrderMutation, CreateTolviaOrderMutationVariables>`
    mutation CreateTolviaOrder($input: CreateGaltiroOrderInput!) {
  createGaltiroOrder(input: $input) {
    amount
    id
    orderNeedsPayment
    paymentReference
    transactionId
    __typename
  }
}
    `;
export type CreateTolviaOrderMutationFn = Apollo.MutationFunction<CreateTolviaOrderMutation, CreateTolviaOrderMutationVariables>;

/**
 * __useCreateTolviaOrderMutation__
 *
 * To run a mutation, you first call `useCreateTolviaOrderMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useCreateTolviaOrderMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [createTolviaOrderMutation, { data, loading, error }] = useCreateTolviaOrderMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useCreateTolviaOrderMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<CreateTolviaOrderMutation, CreateTolviaOrderMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<CreateTolviaOrderMutation, CreateTolviaOrderMutationVariables>(CreateTolviaOrderDocument, options);
      }
export type CreateTolviaOrderMutationHookResult = ReturnType<typeof useCreateTolviaOrderMutation>;
export const EncryptPrivateInfoDocument = /*#__PURE__*/ gql<EncryptPrivateInfoMutation, EncryptPrivateInfoMutationVariables>`
    mutation encryptPrivateInfo($input: EncryptPrivateInfoInput!) {
  encryptPrivateInfo(input: $input) {
    key
    firstName
    lastName
    pem
    __typename
  }
}
    `;
export type EncryptPrivateInfoMutationFn = Apollo.MutationFunction<EncryptPrivateInfoMutation, EncryptPrivateInfoMutationVariables>;

/**
 * __useEncryptPrivateInfoMutation__
 *
 * To run a mutation, you first call `useEncryptPrivateInfoMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useEncryptPrivateInfoMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [encryptPrivateInfoMutation, { data, loading, error }] = useEncryptPrivateInfoMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useEncryptPrivateInfoMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<EncryptPrivateInfoMutation, EncryptPrivateInfoMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<EncryptPrivateInfoMutation, EncryptPrivateInfoMutationVariables>(EncryptPrivateInfoDocument, options);
      }
export type EncryptPrivateInfoMutationHookResult = ReturnType<typeof useEncryptPrivateInfoMutation>;
export const DetourDocument = /*#__PURE__*/ gql<DetourQuery, DetourQueryVariables>`
    query Detour($input: DetourInput!) {
  detour(input: $input) {
    ...DetourV2Fragment
    __typename
  }
}
    ${DetourV2FragmentFragmentDoc}`;

/**
 * __useDetourQuery__
 *
 * To run a query within a React component, call `useDetourQuery` and pass it any options that fit your needs.
 * When your component renders, `useDetourQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useDetourQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useDetourQuery(baseOptions: ApolloReactHooks.QueryHookOptions<DetourQuery, DetourQueryVariables> & ({ variables: DetourQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<DetourQuery, DetourQueryVariables>(DetourDocument, options);
      }
export function useDetourLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<DetourQuery, DetourQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<DetourQuery, DetourQueryVariables>(DetourDocument, options);
        }
export type DetourQueryHookResult = ReturnType<typeof useDetourQuery>;
export type DetourLazyQueryHookResult = ReturnType<typeof useDetourLazyQuery>;
export const StopDetourLinesDocument = /*#__PURE__*/ gql<StopDetourLinesQuery, StopDetourLinesQueryVariables>`
    query StopDetourLines($input: StopDetourLinesInput!) {
  linesForStopAndDetour(input: $input) {
    lines {
      ...LineFragment
      __typename
    }
    __typename
  }
}
    ${LineFragmentFragmentDoc}`;

/**
 * __useStopDetourLinesQuery__
 *
 * To run a query within a React component, call `useStopDetourLinesQuery` and pass it any options that fit your needs.
 * When your component renders, `useStopDetourLinesQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useStopDetourLinesQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useStopDetourLinesQuery(baseOptions: ApolloReactHooks.QueryHookOptions<StopDetourLinesQuery, StopDetourLinesQueryVariables> & ({ variables: StopDetourLinesQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<StopDetourLinesQuery, StopDetourLinesQueryVariables>(StopDetourLinesDocument, options);
      }
export function useStopDetourLinesLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<StopDetourLinesQuery, StopDetourLinesQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<StopDetourLinesQuery, StopDetourLinesQueryVariables>(StopDetourLinesDocument, options);
        }
export type StopDetourLinesQueryHookResult = ReturnType<typeof useStopDetourLinesQuery>;
export type StopDetourLinesLazyQueryHookResult = ReturnType<typeof useStopDetourLinesLazyQuery>;
export const StopAlternativesDocument = /*#__PURE__*/ gql<StopAlternativesQuery, StopAlternativesQueryVariables>`
    query StopAlternatives($input: StopAlternativesInput!) {
  stopAlternatives(input: $input) {
    stops {
      ...StopFragment
      __typename
    }
    __typename
  }
}
    ${StopFragmentFragmentDoc}`;

/**
 * __useStopAlternativesQuery__
 *
 * To run a query within a React component, call `useStopAlternativesQuery` and pass it any options that fit your needs.
 * When your component renders, `useStopAlternativesQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useStopAlternativesQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useStopAlternativesQuery(baseOptions: ApolloReactHooks.QueryHookOptions<StopAlternativesQuery, StopAlternativesQueryVariables> & ({ variables: StopAlternativesQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<StopAlternativesQuery, StopAlternativesQueryVariables>(StopAlternativesDocument, options);
      }
export function useStopAlternativesLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<StopAlternativesQuery, StopAlternativesQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<StopAlternativesQuery, StopAlternativesQueryVariables>(StopAlternativesDocument, options);
        }
export type StopAlternativesQueryHookResult = ReturnType<typeof useStopAlternativesQuery>;
export type StopAlternativesLazyQueryHookResult = ReturnType<typeof useStopAlternativesLazyQuery>;
export const AlternativeLinesDocument = /*#__PURE__*/ gql<AlternativeLinesQuery, AlternativeLinesQueryVariables>`
    query AlternativeLines($input: AlternativeLinesInput!) {
  alternativeLines(input: $input) {
    ...LineFragment
    __typename
  }
}
    ${LineFragmentFragmentDoc}`;

/**
 * __useAlternativeLinesQuery__
 *
 * To run a query within a React component, call `useAlternativeLinesQuery` and pass it any options that fit your needs.
 * When your component renders, `useAlternativeLinesQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useAlternativeLinesQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useAlternativeLinesQuery(baseOptions: ApolloReactHooks.QueryHookOptions<AlternativeLinesQuery, AlternativeLinesQueryVariables> & ({ variables: AlternativeLinesQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<AlternativeLinesQuery, AlternativeLinesQueryVariables>(AlternativeLinesDocument, options);
      }
export function useAlternativeLinesLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<AlternativeLinesQuery, AlternativeLinesQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<AlternativeLinesQuery, AlternativeLinesQueryVariables>(AlternativeLinesDocument, options);
        }
export type AlternativeLinesQueryHookResult = ReturnType<typeof useAlternativeLinesQuery>;
export type AlternativeLinesLazyQueryHookResult = ReturnType<typeof useAlternativeLinesLazyQuery>;
export const AlternativeAndReplacementLinesDocument = /*#__PURE__*/ gql<AlternativeAndReplacementLinesQuery, AlternativeAndReplacementLinesQueryVariables>`
    query AlternativeAndReplacementLines($input: AlternativeAndReplacementLinesInput!) {
  alternativeAndReplacementLines(input: $input) {
    alternatives {
      ...LineFragment
      __typename
    }
    replacements {
      ...LineFragment
      __typename
    }
    __typename
  }
}
    ${LineFragmentFragmentDoc}`;

/**
 * __useAlternativeAndReplacementLinesQuery__
 *
 * To run a query within a React component, call `useAlternativeAndReplacementLinesQuery` and pass it any options that fit your needs.
 * When your component renders, `useAlternativeAndReplacementLinesQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useAlternativeAndReplacementLinesQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useAlternativeAndReplacementLinesQuery(baseOptions: ApolloReactHooks.QueryHookOptions<AlternativeAndReplacementLinesQuery, AlternativeAndReplacementLinesQueryVariables> & ({ variables: AlternativeAndReplacementLinesQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<AlternativeAndReplacementLinesQuery, AlternativeAndReplacementLinesQueryVariables>(AlternativeAndReplacementLinesDocument, options);
      }
export function useAlternativeAndReplacementLinesLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<AlternativeAndReplacementLinesQuery, AlternativeAndReplacementLinesQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<AlternativeAndReplacementLinesQuery, AlternativeAndReplacementLinesQueryVariables>(AlternativeAndReplacementLinesDocument, options);
        }
export type AlternativeAndReplacementLinesQueryHookResult = ReturnType<typeof useAlternativeAndReplacementLinesQuery>;
export type AlternativeAndReplacementLinesLazyQueryHookResult = ReturnType<typeof useAlternativeAndReplacementLinesLazyQuery>;
export const RegisterAirshipChannelIdDocument = /*#__PURE__*/ gql<RegisterAirshipChannelIdMutation, RegisterAirshipChannelIdMutationVariables>`
    mutation RegisterAirshipChannelId($input: RegisterAirshipChannelIdInput!) {
  registerAirshipChannelId(input: $input)
}
    `;
export type RegisterAirshipChannelIdMutationFn = Apollo.MutationFunction<RegisterAirshipChannelIdMutation, RegisterAirshipChannelIdMutationVariables>;

/**
 * __useRegisterAirshipChannelIdMutation__
 *
 * To run a mutation, you first call `useRegisterAirshipChannelIdMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useRegisterAirshipChannelIdMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [registerAirshipChannelIdMutation, { data, loading, error }] = useRegisterAirshipChannelIdMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useRegisterAirshipChannelIdMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<RegisterAirshipChannelIdMutation, RegisterAirshipChannelIdMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<RegisterAirshipChannelIdMutation, RegisterAirshipChannelIdMutationVariables>(RegisterAirshipChannelIdDocument, options);
      }
export type RegisterAirshipChannelIdMutationHookResult = ReturnType<typeof useRegisterAirshipChannelIdMutation>;
export const UnregisterAirshipChannelIdDocument = /*#__PURE__*/ gql<UnregisterAirshipChannelIdMutation, UnregisterAirshipChannelIdMutationVariables>`
    mutation UnregisterAirshipChannelId($input: UnregisterAirshipChannelIdInput!) {
  unregisterAirshipChannelId(input: $input)
}
    `;
export type UnregisterAirshipChannelIdMutationFn = Apollo.MutationFunction<UnregisterAirshipChannelIdMutation, UnregisterAirshipChannelIdMutationVariables>;

/**
 * __useUnregisterAirshipChannelIdMutation__
 *
 * To run a mutation, you first call `useUnregisterAirshipChannelIdMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useUnregisterAirshipChannelIdMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [unregisterAirshipChannelIdMutation, { data, loading, error }] = useUnregisterAirshipChannelIdMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useUnregisterAirshipChannelIdMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<UnregisterAirshipChannelIdMutation, UnregisterAirshipChannelIdMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<UnregisterAirshipChannelIdMutation, UnregisterAirshipChannelIdMutationVariables>(UnregisterAirshipChannelIdDocument, options);
      }
export type UnregisterAirshipChannelIdMutationHookResult = ReturnType<typeof useUnregisterAirshipChannelIdMutation>;
export const CustomEventDocument = /*#__PURE__*/ gql<CustomEventMutation, CustomEventMutationVariables>`
    mutation CustomEvent($input: CustomEventInput!) {
  customEvent(input: $input)
}
    `;
export type CustomEventMutationFn = Apollo.MutationFunction<CustomEventMutation, CustomEventMutationVariables>;

/**
 * __useCustomEventMutation__
 *
 * To run a mutation, you first call `useCustomEventMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useCustomEventMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [customEventMutation, { data, loading, error }] = useCustomEventMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useCustomEventMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<CustomEventMutation, CustomEventMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<CustomEventMutation, CustomEventMutationVariables>(CustomEventDocument, options);
      }
export type CustomEventMutationHookResult = ReturnType<typeof useCustomEventMutation>;
export const AddFavoriteStopDocument = /*#__PURE__*/ gql<AddFavoriteStopMutation, AddFavoriteStopMutationVariables>`
    mutation AddFavoriteStop($id: String!) {
  addFavoriteStop(input: {id: $id}) {
    email
    stops {
      ...StopFragment
      __typename
    }
    __typename
  }
}
    ${StopFragmentFragmentDoc}`;
export type AddFavoriteStopMutationFn = Apollo.MutationFunction<AddFavoriteStopMutation, AddFavoriteStopMutationVariables>;

/**
 * __useAddFavoriteStopMutation__
 *
 * To run a mutation, you first call `useAddFavoriteStopMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useAddFavoriteStopMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [addFavoriteStopMutation, { data, loading, error }] = useAddFavoriteStopMutation({
 *   variables: {
 *      id: // value for 'id'
 *   },
 * });
 */
export function useAddFavoriteStopMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<AddFavoriteStopMutation, AddFavoriteStopMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<AddFavoriteStopMutation, AddFavoriteStopMutationVariables>(AddFavoriteStopDocument, options);
      }
export type AddFavoriteStopMutationHookResult = ReturnType<typeof useAddFavoriteStopMutation>;
export const RemoveFavoriteStopDocument = /*#__PURE__*/ gql<RemoveFavoriteStopMutation, RemoveFavoriteStopMutationVariables>`
    mutation RemoveFavoriteStop($id: String!) {
  removeFavoriteStop(input: {id: $id}) {
    email
    stops {
      ...StopFragment
      __typename
    }
    __typename
  }
}
    ${StopFragmentFragmentDoc}`;
export type RemoveFavoriteStopMutationFn = Apollo.MutationFunction<RemoveFavoriteStopMutation, RemoveFavoriteStopMutationVariables>;

/**
 * __useRemoveFavoriteStopMutation__
 *
 * To run a mutation, you first call `useRemoveFavoriteStopMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useRemoveFavoriteStopMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [removeFavoriteStopMutation, { data, loading, error }] = useRemoveFavoriteStopMutation({
 *   variables: {
 *      id: // value for 'id'
 *   },
 * });
 */
export function useRemoveFavoriteStopMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<RemoveFavoriteStopMutation, RemoveFavoriteStopMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<RemoveFavoriteStopMutation, RemoveFavoriteStopMutationVariables>(RemoveFavoriteStopDocument, options);
      }
export type RemoveFavoriteStopMutationHookResult = ReturnType<typeof useRemoveFavoriteStopMutation>;
export const UpdateFavoriteStopOrderDocument = /*#__PURE__*/ gql<UpdateFavoriteStopOrderMutation, UpdateFavoriteStopOrderMutationVariables>`
    mutation UpdateFavoriteStopOrder($ids: [String!]!) {
  updateFavoriteStopOrder(input: {ids: $ids}) {
    email
    stops {
      ...StopFragment
      __typename
    }
    __typename
  }
}
    ${StopFragmentFragmentDoc}`;
export type UpdateFavoriteStopOrderMutationFn = Apollo.MutationFunction<UpdateFavoriteStopOrderMutation, UpdateFavoriteStopOrderMutationVariables>;

/**
 * __useUpdateFavoriteStopOrderMutation__
 *
 * To run a mutation, you first call `useUpdateFavoriteStopOrderMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useUpdateFavoriteStopOrderMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [updateFavoriteStopOrderMutation, { data, loading, error }] = useUpdateFavoriteStopOrderMutation({
 *   variables: {
 *      ids: // value for 'ids'
 *   },
 * });
 */
export function useUpdateFavoriteStopOrderMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<UpdateFavoriteStopOrderMutation, UpdateFavoriteStopOrderMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<UpdateFavoriteStopOrderMutation, UpdateFavoriteStopOrderMutationVariables>(UpdateFavoriteStopOrderDocument, options);
      }
export type UpdateFavoriteStopOrderMutationHookResult = ReturnType<typeof useUpdateFavoriteStopOrderMutation>;
export const AddFavoriteLineGroupDocument = /*#__PURE__*/ gql<AddFavoriteLineGroupMutation, AddFavoriteLineGroupMutationVariables>`
    mutation AddFavoriteLineGroup($id: String!) {
  addFavoriteLineGroup(input: {id: $id}) {
    email
    lineGroups {
      id
      lines {
        ...LineFragment
        __typename
      }
      __typename
    }
    __typename
  }
}
    ${LineFragmentFragmentDoc}`;
export type AddFavoriteLineGroupMutationFn = Apollo.MutationFunction<AddFavoriteLineGroupMutation, AddFavoriteLineGroupMutationVariables>;

/**
 * __useAddFavoriteLineGroupMutation__
 *
 * To run a mutation, you first call `useAddFavoriteLineGroupMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useAddFavoriteLineGroupMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [addFavoriteLineGroupMutation, { data, loading, error }] = useAddFavoriteLineGroupMutation({
 *   variables: {
 *      id: // value for 'id'
 *   },
 * });
 */
export function useAddFavoriteLineGroupMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<AddFavoriteLineGroupMutation, AddFavoriteLineGroupMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<AddFavoriteLineGroupMutation, AddFavoriteLineGroupMutationVariables>(AddFavoriteLineGroupDocument, options);
      }
export type AddFavoriteLineGroupMutationHookResult = ReturnType<typeof useAddFavoriteLineGroupMutation>;
export const RemoveFavoriteLineGroupDocument = /*#__PURE__*/ gql<RemoveFavoriteLineGroupMutation, RemoveFavoriteLineGroupMutationVariables>`
    mutation RemoveFavoriteLineGroup($id: String!) {
  removeFavoriteLineGroup(input: {id: $id}) {
    email
    lineGroups {
      id
      lines {
        ...LineFragment
        __typename
      }
      __typename
    }
    __typename
  }
}
    ${LineFragmentFragmentDoc}`;
export type RemoveFavoriteLineGroupMutationFn = Apollo.MutationFunction<RemoveFavoriteLineGroupMutation, RemoveFavoriteLineGroupMutationVariables>;

/**
 * __useRemoveFavoriteLineGroupMutation__
 *
 * To run a mutation, you first call `useRemoveFavoriteLineGroupMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useRemoveFavoriteLineGroupMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [removeFavoriteLineGroupMutation, { data, loading, error }] = useRemoveFavoriteLineGroupMutation({
 *   variables: {
 *      id: // value for 'id'
 *   },
 * });
 */
export function useRemoveFavoriteLineGroupMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<RemoveFavoriteLineGroupMutation, RemoveFavoriteLineGroupMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<RemoveFavoriteLineGroupMutation, RemoveFavoriteLineGroupMutationVariables>(RemoveFavoriteLineGroupDocument, options);
      }
export type RemoveFavoriteLineGroupMutationHookResult = ReturnType<typeof useRemoveFavoriteLineGroupMutation>;
export const UpdateFavoriteLineGroupOrderDocument = /*#__PURE__*/ gql<UpdateFavoriteLineGroupOrderMutation, UpdateFavoriteLineGroupOrderMutationVariables>`
    mutation UpdateFavoriteLineGroupOrder($ids: [String!]!) {
  updateFavoriteLineGroupOrder(input: {ids: $ids}) {
    email
    lineGroups {
      id
      lines {
        ...LineFragment
        __typename
      }
      __typename
    }
    __typename
  }
}
    ${LineFragmentFragmentDoc}`;
export type UpdateFavoriteLineGroupOrderMutationFn = Apollo.MutationFunction<UpdateFavoriteLineGroupOrderMutation, UpdateFavoriteLineGroupOrderMutationVariables>;

/**
 * __useUpdateFavoriteLineGroupOrderMutation__
 *
 * To run a mutation, you first call `useUpdateFavoriteLineGroupOrderMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useUpdateFavoriteLineGroupOrderMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [updateFavoriteLineGroupOrderMutation, { data, loading, error }] = useUpdateFavoriteLineGroupOrderMutation({
 *   variables: {
 *      ids: // value for 'ids'
 *   },
 * });
 */
export function useUpdateFavoriteLineGroupOrderMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<UpdateFavoriteLineGroupOrderMutation, UpdateFavoriteLineGroupOrderMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<UpdateFavoriteLineGroupOrderMutation, UpdateFavoriteLineGroupOrderMutationVariables>(UpdateFavoriteLineGroupOrderDocument, options);
      }
export type UpdateFavoriteLineGroupOrderMutationHookResult = ReturnType<typeof useUpdateFavoriteLineGroupOrderMutation>;
export const AddFavoriteLocationDocument = /*#__PURE__*/ gql<AddFavoriteLocationMutation, AddFavoriteLocationMutationVariables>`
    mutation AddFavoriteLocation($id: String!, $name: String!, $alias: String, $category: String!, $type: SuggestionType, $coordinate: CoordinateInput!) {
  addFavoriteLocation(
    input: {id: $id, name: $name, alias: $alias, category: $category, type: $type, coordinate: $coordinate}
  ) {
    email
    locations {
      id
      name
      alias
      category
      type
      coordinate {
        lt
        ln
        __typename
      }
      __typename
    }
    __typename
  }
}
    `;
export type AddFavoriteLocationMutationFn = Apollo.MutationFunction<AddFavoriteLocationMutation, AddFavoriteLocationMutationVariables>;

/**
 * __useAddFavoriteLocationMutation__
 *
 * To run a mutation, you first call `useAddFavoriteLocationMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useAddFavoriteLocationMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [addFavoriteLocationMutation, { data, loading, error }] = useAddFavoriteLocationMutation({
 *   variables: {
 *      id: // value for 'id'
 *      name: // value for 'name'
 *      alias: // value for 'alias'
 *      category: // value for 'category'
 *      type: // value for 'type'
 *      coordinate: // value for 'coordinate'
 *   },
 * });
 */
export function useAddFavoriteLocationMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<AddFavoriteLocationMutation, AddFavoriteLocationMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<AddFavoriteLocationMutation, AddFavoriteLocationMutationVariables>(AddFavoriteLocationDocument, options);
      }
export type AddFavoriteLocationMutationHookResult = ReturnType<typeof useAddFavoriteLocationMutation>;
export const UpdateFavoriteLocationDocument = /*#__PURE__*/ gql<UpdateFavoriteLocationMutation, UpdateFavoriteLocationMutationVariables>`
    mutation UpdateFavoriteLocation($id: String!, $name: String, $alias: String, $category: String, $type: SuggestionType, $coordinate: CoordinateInput) {
  updateFavoriteLocation(
    input: {id: $id, name: $name, alias: $alias, category: $category, type: $type, coordinate: $coordinate}
  ) {
    email
    locations {
      id
      name
      alias
      category
      type
      coordinate {
        lt
        ln
        __typename
      }
      __typename
    }
    __typename
  }
}
    `;
export type UpdateFavoriteLocationMutationFn = Apollo.MutationFunction<UpdateFavoriteLocationMutation, UpdateFavoriteLocationMutationVariables>;

/**
 * __useUpdateFavoriteLocationMutation__
 *
 * To run a mutation, you first call `useUpdateFavoriteLocationMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useUpdateFavoriteLocationMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [updateFavoriteLocationMutation, { data, loading, error }] = useUpdateFavoriteLocationMutation({
 *   variables: {
 *      id: // value for 'id'
 *      name: // value for 'name'
 *      alias: // value for 'alias'
 *      category: // value for 'category'
 *      type: // value for 'type'
 *      coordinate: // value for 'coordinate'
 *   },
 * });
 */
export function useUpdateFavoriteLocationMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<UpdateFavoriteLocationMutation, UpdateFavoriteLocationMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<UpdateFavoriteLocationMutation, UpdateFavoriteLocationMutationVariables>(UpdateFavoriteLocationDocument, options);
      }
export type UpdateFavoriteLocationMutationHookResult = ReturnType<typeof useUpdateFavoriteLocationMutation>;
export const RemoveFavoriteLocationDocument = /*#__PURE__*/ gql<RemoveFavoriteLocationMutation, RemoveFavoriteLocationMutationVariables>`
    mutation RemoveFavoriteLocation($id: String!) {
  removeFavoriteLocation(input: {key: $id}) {
    email
    locations {
      id
      name
      alias
      category
      type
      coordinate {
        lt
        ln
        __typename
      }
      __typename
    }
    __typename
  }
}
    `;
export type RemoveFavoriteLocationMutationFn = Apollo.MutationFunction<RemoveFavoriteLocationMutation, RemoveFavoriteLocationMutationVariables>;

/**
 * __useRemoveFavoriteLocationMutation__
 *
 * To run a mutation, you first call `useRemoveFavoriteLocationMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useRemoveFavoriteLocationMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [removeFavoriteLocationMutation, { data, loading, error }] = useRemoveFavoriteLocationMutation({
 *   variables: {
 *      id: // value for 'id'
 *   },
 * });
 */
export function useRemoveFavoriteLocationMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<RemoveFavoriteLocationMutation, RemoveFavoriteLocationMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<RemoveFavoriteLocationMutation, RemoveFavoriteLocationMutationVariables>(RemoveFavoriteLocationDocument, options);
      }
export type RemoveFavoriteLocationMutationHookResult = ReturnType<typeof useRemoveFavoriteLocationMutation>;
export const UpdateFavoriteLocationOrderDocument = /*#__PURE__*/ gql<UpdateFavoriteLocationOrderMutation, UpdateFavoriteLocationOrderMutationVariables>`
    mutation UpdateFavoriteLocationOrder($ids: [String!]!) {
  updateFavoriteLocationOrder(input: {ids: $ids}) {
    email
    locations {
      id
      name
      alias
      category
      type
      coordinate {
        lt
        ln
        __typename
      }
      __typename
    }
    __typename
  }
}
    `;
export type UpdateFavoriteLocationOrderMutationFn = Apollo.MutationFunction<UpdateFavoriteLocationOrderMutation, UpdateFavoriteLocationOrderMutationVariables>;

/**
 * __useUpdateFavoriteLocationOrderMutation__
 *
 * To run a mutation, you first call `useUpdateFavoriteLocationOrderMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useUpdateFavoriteLocationOrderMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [updateFavoriteLocationOrderMutation, { data, loading, error }] = useUpdateFavoriteLocationOrderMutation({
 *   variables: {
 *      ids: // value for 'ids'
 *   },
 * });
 */
export function useUpdateFavoriteLocationOrderMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<UpdateFavoriteLocationOrderMutation, UpdateFavoriteLocationOrderMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<UpdateFavoriteLocationOrderMutation, UpdateFavoriteLocationOrderMutationVariables>(UpdateFavoriteLocationOrderDocument, options);
      }
export type UpdateFavoriteLocationOrderMutationHookResult = ReturnType<typeof useUpdateFavoriteLocationOrderMutation>;
export const AddFavoriteRouteDocument = /*#__PURE__*/ gql<AddFavoriteRouteMutation, AddFavoriteRouteMutationVariables>`
    mutation AddFavoriteRoute($input: RouteInput!) {
  addFavoriteRoute(input: $input) {
    email
    routes {
      ...FavoriteRouteFragment
      __typename
    }
    __typename
  }
}
    ${FavoriteRouteFragmentFragmentDoc}`;
export type AddFavoriteRouteMutationFn = Apollo.MutationFunction<AddFavoriteRouteMutation, AddFavoriteRouteMutationVariables>;

/**
 * __useAddFavoriteRouteMutation__
 *
 * To run a mutation, you first call `useAddFavoriteRouteMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useAddFavoriteRouteMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [addFavoriteRouteMutation, { data, loading, error }] = useAddFavoriteRouteMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useAddFavoriteRouteMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<AddFavoriteRouteMutation, AddFavoriteRouteMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<AddFavoriteRouteMutation, AddFavoriteRouteMutationVariables>(AddFavoriteRouteDocument, options);
      }
export type AddFavoriteRouteMutationHookResult = ReturnType<typeof useAddFavoriteRouteMutation>;
export const UpdateFavoriteRouteDocument = /*#__PURE__*/ gql<UpdateFavoriteRouteMutation, UpdateFavoriteRouteMutationVariables>`
    mutation UpdateFavoriteRoute($input: RouteInput!) {
  updateFavoriteRoute(input: $input) {
    email
    routes {
      ...FavoriteRouteFragment
      __typename
    }
    __typename
  }
}
    ${FavoriteRouteFragmentFragmentDoc}`;
export type UpdateFavoriteRouteMutationFn = Apollo.MutationFunction<UpdateFavoriteRouteMutation, UpdateFavoriteRouteMutationVariables>;

/**
 * __useUpdateFavoriteRouteMutation__
 *
 * To run a mutation, you first call `useUpdateFavoriteRouteMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useUpdateFavoriteRouteMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [updateFavoriteRouteMutation, { data, loading, error }] = useUpdateFavoriteRouteMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useUpdateFavoriteRouteMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<UpdateFavoriteRouteMutation, UpdateFavoriteRouteMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<UpdateFavoriteRouteMutation, UpdateFavoriteRouteMutationVariables>(UpdateFavoriteRouteDocument, options);
      }
export type UpdateFavoriteRouteMutationHookResult = ReturnType<typeof useUpdateFavoriteRouteMutation>;
export const RemoveFavoriteRouteDocument = /*#__PURE__*/ gql<RemoveFavoriteRouteMutation, RemoveFavoriteRouteMutationVariables>`
    mutation RemoveFavoriteRoute($id: String!) {
  removeFavoriteRoute(input: {id: $id}) {
    email
    routes {
      ...FavoriteRouteFragment
      __typename
    }
    __typename
  }
}
    ${FavoriteRouteFragmentFragmentDoc}`;
export type RemoveFavoriteRouteMutationFn = Apollo.MutationFunction<RemoveFavoriteRouteMutation, RemoveFavoriteRouteMutationVariables>;

/**
 * __useRemoveFavoriteRouteMutation__
 *
 * To run a mutation, you first call `useRemoveFavoriteRouteMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useRemoveFavoriteRouteMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [removeFavoriteRouteMutation, { data, loading, error }] = useRemoveFavoriteRouteMutation({
 *   variables: {
 *      id: // value for 'id'
 *   },
 * });
 */
export function useRemoveFavoriteRouteMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<RemoveFavoriteRouteMutation, RemoveFavoriteRouteMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<RemoveFavoriteRouteMutation, RemoveFavoriteRouteMutationVariables>(RemoveFavoriteRouteDocument, options);
      }
export type RemoveFavoriteRouteMutationHookResult = ReturnType<typeof useRemoveFavoriteRouteMutation>;
export const UpdateFavoriteRouteOrderDocument = /*#__PURE__*/ gql<UpdateFavoriteRouteOrderMutation, UpdateFavoriteRouteOrderMutationVariables>`
    mutation UpdateFavoriteRouteOrder($ids: [String!]!) {
  updateFavoriteRouteOrder(input: {ids: $ids}) {
    email
    routes {
      ...FavoriteRouteFragment
      __typename
    }
    __typename
  }
}
    ${FavoriteRouteFragmentFragmentDoc}`;
export type UpdateFavoriteRouteOrderMutationFn = Apollo.MutationFunction<UpdateFavoriteRouteOrderMutation, UpdateFavoriteRouteOrderMutationVariables>;

/**
 * __useUpdateFavoriteRouteOrderMutation__
 *
 * To run a mutation, you first call `useUpdateFavoriteRouteOrderMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useUpdateFavoriteRouteOrderMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [updateFavoriteRouteOrderMutation, { data, loading, error }] = useUpdateFavoriteRouteOrderMutation({
 *   variables: {
 *      ids: // value for 'ids'
 *   },
 * });
 */
export function useUpdateFavoriteRouteOrderMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<UpdateFavoriteRouteOrderMutation, UpdateFavoriteRouteOrderMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<UpdateFavoriteRouteOrderMutation, UpdateFavoriteRouteOrderMutationVariables>(UpdateFavoriteRouteOrderDocument, options);
      }
export type UpdateFavoriteRouteOrderMutationHookResult = ReturnType<typeof useUpdateFavoriteRouteOrderMutation>;
export const RemoveFavoritesDocument = /*#__PURE__*/ gql<RemoveFavoritesMutation, RemoveFavoritesMutationVariables>`
    mutation RemoveFavorites($ids: [String!]!) {
  removeFavorites(input: {ids: $ids}) {
    email
    stops {
      ...StopFragment
      __typename
    }
    routes {
      ...FavoriteRouteFragment
      __typename
    }
    locations {
      id
      name
      alias
      category
      type
      coordinate {
        lt
        ln
        __typename
      }
      __typename
    }
    __typename
  }
}
    ${StopFragmentFragmentDoc}
${FavoriteRouteFragmentFragmentDoc}`;
export type RemoveFavoritesMutationFn = Apollo.MutationFunction<RemoveFavoritesMutation, RemoveFavoritesMutationVariables>;

/**
 * __useRemoveFavoritesMutation__
 *
 * To run a mutation, you first call `useRemoveFavoritesMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useRemoveFavoritesMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [removeFavoritesMutation, { data, loading, error }] = useRemoveFavoritesMutation({
 *   variables: {
 *      ids: // value for 'ids'
 *   },
 * });
 */
export function useRemoveFavoritesMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<RemoveFavoritesMutation, RemoveFavoritesMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<RemoveFavoritesMutation, RemoveFavoritesMutationVariables>(RemoveFavoritesDocument, options);
      }
export type RemoveFavoritesMutationHookResult = ReturnType<typeof useRemoveFavoritesMutation>;
export const SetHomeLocationDocument = /*#__PURE__*/ gql<SetHomeLocationMutation, SetHomeLocationMutationVariables>`
    mutation SetHomeLocation($id: String!, $name: String!, $alias: String, $category: String!, $type: SuggestionType, $coordinate: CoordinateInput!) {
  setHomeLocation(
    input: {id: $id, name: $name, alias: $alias, category: $category, type: $type, coordinate: $coordinate}
  ) {
    email
    home {
      id
      name
      alias
      category
      type
      coordinate {
        lt
        ln
        __typename
      }
      __typename
    }
    __typename
  }
}
    `;
export type SetHomeLocationMutationFn = Apollo.MutationFunction<SetHomeLocationMutation, SetHomeLocationMutationVariables>;

/**
 * __useSetHomeLocationMutation__
 *
 * To run a mutation, you first call `useSetHomeLocationMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useSetHomeLocationMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [setHomeLocationMutation, { data, loading, error }] = useSetHomeLocationMutation({
 *   variables: {
 *      id: // value for 'id'
 *      name: // value for 'name'
 *      alias: // value for 'alias'
 *      category: // value for 'category'
 *      type: // value for 'type'
 *      coordinate: // value for 'coordinate'
 *   },
 * });
 */
export function useSetHomeLocationMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<SetHomeLocationMutation, SetHomeLocationMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<SetHomeLocationMutation, SetHomeLocationMutationVariables>(SetHomeLocationDocument, options);
      }
export type SetHomeLocationMutationHookResult = ReturnType<typeof useSetHomeLocationMutation>;
export const RemoveHomeLocationDocument = /*#__PURE__*/ gql<RemoveHomeLocationMutation, RemoveHomeLocationMutationVariables>`
    mutation RemoveHomeLocation {
  removeHomeLocation {
    email
    home {
      id
      name
      alias
      category
      type
      coordinate {
        lt
        ln
        __typename
      }
      __typename
    }
    __typename
  }
}
    `;
export type RemoveHomeLocationMutationFn = Apollo.MutationFunction<RemoveHomeLocationMutation, RemoveHomeLocationMutationVariables>;

/**
 * __useRemoveHomeLocationMutation__
 *
 * To run a mutation, you first call `useRemoveHomeLocationMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useRemoveHomeLocationMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [removeHomeLocationMutation, { data, loading, error }] = useRemoveHomeLocationMutation({
 *   variables: {
 *   },
 * });
 */
export function useRemoveHomeLocationMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<RemoveHomeLocationMutation, RemoveHomeLocationMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<RemoveHomeLocationMutation, RemoveHomeLocationMutationVariables>(RemoveHomeLocationDocument, options);
      }
export type RemoveHomeLocationMutationHookResult = ReturnType<typeof useRemoveHomeLocationMutation>;
export const LineDocument = /*#__PURE__*/ gql<LineQuery, LineQueryVariables>`
    query Line($input: LineInput!) {
  line(input: $input) {
    ...LineFragment
    __typename
  }
}
    ${LineFragmentFragmentDoc}`;

/**
 * __useLineQuery__
 *
 * To run a query within a React component, call `useLineQuery` and pass it any options that fit your needs.
 * When your component renders, `useLineQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useLineQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useLineQuery(baseOptions: ApolloReactHooks.QueryHookOptions<LineQuery, LineQueryVariables> & ({ variables: LineQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<LineQuery, LineQueryVariables>(LineDocument, options);
      }
export function useLineLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<LineQuery, LineQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<LineQuery, LineQueryVariables>(LineDocument, options);
        }
export type LineQueryHookResult = ReturnType<typeof useLineQuery>;
export type LineLazyQueryHookResult = ReturnType<typeof useLineLazyQuery>;
export const LineTimetableGridDocument = /*#__PURE__*/ gql<LineTimetableGridQuery, LineTimetableGridQueryVariables>`
    query LineTimetableGrid($input: LineTimetableInput!) {
  lineTimetableGrid(input: $input) {
    hasRides
    rows {
      stopId
      stopName
      isServed
      greyedOutPassageIndices
      badge {
        ...BadgeFragment
        __typename
      }
      columns {
        ... on LineTimetableMidnightSeparator {
          label {
            ...TranslatedFragment
            __typename
          }
          __typename
        }
        ... on LineTimetableNoPassage {
          label {
            ...TranslatedFragment
            __typename
          }
          __typename
        }
        ... on LinePassage {
          rideId
          serverTime
          departureText
          planned {
            arrival
            departure
            __typename
          }
          realtime {
            arrival
            departure
            __typename
          }
          realtimeStatuses
          occupancy {
            id
            score
            __typename
          }
          __typename
        }
        __typename
      }
      __typename
    }
    __typename
  }
}
    ${BadgeFragmentFragmentDoc}
${TranslatedFragmentFragmentDoc}`;

/**
 * __useLineTimetableGridQuery__
 *
 * To run a query within a React component, call `useLineTimetableGridQuery` and pass it any options that fit your needs.
 * When your component renders, `useLineTimetableGridQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useLineTimetableGridQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useLineTimetableGridQuery(baseOptions: ApolloReactHooks.QueryHookOptions<LineTimetableGridQuery, LineTimetableGridQueryVariables> & ({ variables: LineTimetableGridQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<LineTimetableGridQuery, LineTimetableGridQueryVariables>(LineTimetableGridDocument, options);
      }
export function useLineTimetableGridLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<LineTimetableGridQuery, LineTimetableGridQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<LineTimetableGridQuery, LineTimetableGridQueryVariables>(LineTimetableGridDocument, options);
        }
export type LineTimetableGridQueryHookResult = ReturnType<typeof useLineTimetableGridQuery>;
export type LineTimetableGridLazyQueryHookResult = ReturnType<typeof useLineTimetableGridLazyQuery>;
export const ProfileResultDocument = /*#__PURE__*/ gql<ProfileResultQuery, ProfileResultQueryVariables>`
    query ProfileResult {
  profile {
    email
    customerId
    phoneNumber
    displayName
    isBeta
    person {
      givenName
      familyName
      birthday
      __typename
    }
    stops {
      ...StopFragment
      __typename
    }
    home {
      id
      name
      alias
      category
      type
      coordinate {
        lt
        ln
        __typename
      }
      __typename
    }
    locations {
      id
      name
      alias
      category
      type
      coordinate {
        lt
        ln
        __typename
      }
      __typename
    }
    routes {
      ...FavoriteRouteFragment
      __typename
    }
    lineGroups {
      id
      lines {
        ...LineFragment
        __typename
      }
      __typename
    }
    preferences {
      key
      value
      createdAt
      updatedAt
      __typename
    }
    auth0Id
    emailVerified
    brokenStopIds
    brokenLineGroupIds
    galtiroWalletId
    __typename
  }
}
    ${StopFragmentFragmentDoc}
${FavoriteRouteFragmentFragmentDoc}
${LineFragmentFragmentDoc}`;

/**
 * __useProfileResultQuery__
 *
 * To run a query within a React component, call `useProfileResultQuery` and pass it any options that fit your needs.
 * When your component renders, `useProfileResultQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useProfileResultQuery({
 *   variables: {
 *   },
 * });
 */
export function useProfileResultQuery(baseOptions?: ApolloReactHooks.QueryHookOptions<ProfileResultQuery, ProfileResultQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<ProfileResultQuery, ProfileResultQueryVariables>(ProfileResultDocument, options);
      }
export function useProfileResultLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<ProfileResultQuery, ProfileResultQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<ProfileResultQuery, ProfileResultQueryVariables>(ProfileResultDocument, options);
        }
export type ProfileResultQueryHookResult = ReturnType<typeof useProfileResultQuery>;
export type ProfileResultLazyQueryHookResult = ReturnType<typeof useProfileResultLazyQuery>;
export const UpdateProfileDocument = /*#__PURE__*/ gql<UpdateProfileMutation, UpdateProfileMutationVariables>`
    mutation UpdateProfile($input: UpdateProfileInput!) {
  updateProfile(input: $input) {
    email
    displayName
    isBeta
    person {
      givenName
      familyName
      birthday
      __typename
    }
    preferences {
      key
      value
      __typename
    }
    __typename
  }
}
    `;
export type UpdateProfileMutationFn = Apollo.MutationFunction<UpdateProfileMutation, UpdateProfileMutationVariables>;

/**
 * __useUpdateProfileMutation__
 *
 * To run a mutation, you first call `useUpdateProfileMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useUpdateProfileMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [updateProfileMutation, { data, loading, error }] = useUpdateProfileMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useUpdateProfileMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<UpdateProfileMutation, UpdateProfileMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<UpdateProfileMutation, UpdateProfileMutationVariables>(UpdateProfileDocument, options);
      }
export type UpdateProfileMutationHookResult = ReturnType<typeof useUpdateProfileMutation>;
export const UpdatePhoneNumberDocument = /*#__PURE__*/ gql<UpdatePhoneNumberMutation, UpdatePhoneNumberMutationVariables>`
    mutation UpdatePhoneNumber($phoneNumber: String!) {
  updatePhoneNumber(input: {phoneNumber: $phoneNumber})
}
    `;
export type UpdatePhoneNumberMutationFn = Apollo.MutationFunction<UpdatePhoneNumberMutation, UpdatePhoneNumberMutationVariables>;

/**
 * __useUpdatePhoneNumberMutation__
 *
 * To run a mutation, you first call `useUpdatePhoneNumberMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useUpdatePhoneNumberMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [updatePhoneNumberMutation, { data, loading, error }] = useUpdatePhoneNumberMutation({
 *   variables: {
 *      phoneNumber: // value for 'phoneNumber'
 *   },
 * });
 */
export function useUpdatePhoneNumberMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<UpdatePhoneNumberMutation, UpdatePhoneNumberMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<UpdatePhoneNumberMutation, UpdatePhoneNumberMutationVariables>(UpdatePhoneNumberDocument, options);
      }
export type UpdatePhoneNumberMutationHookResult = ReturnType<typeof useUpdatePhoneNumberMutation>;
export const DeleteProfileDocument = /*#__PURE__*/ gql<DeleteProfileMutation, DeleteProfileMutationVariables>`
    mutation DeleteProfile {
  deleteProfile
}
    `;
export type DeleteProfileMutationFn = Apollo.MutationFunction<DeleteProfileMutation, DeleteProfileMutationVariables>;

/**
 * __useDeleteProfileMutation__
 *
 * To run a mutation, you first call `useDeleteProfileMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useDeleteProfileMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [deleteProfileMutation, { data, loading, error }] = useDeleteProfileMutation({
 *   variables: {
 *   },
 * });
 */
export function useDeleteProfileMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<DeleteProfileMutation, DeleteProfileMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<DeleteProfileMutation, DeleteProfileMutationVariables>(DeleteProfileDocument, options);
      }
export type DeleteProfileMutationHookResult = ReturnType<typeof useDeleteProfileMutation>;
export const ResendVerificationEmailDocument = /*#__PURE__*/ gql<ResendVerificationEmailMutation, ResendVerificationEmailMutationVariables>`
    mutation ResendVerificationEmail {
  resendVerificationEmail
}
    `;
export type ResendVerificationEmailMutationFn = Apollo.MutationFunction<ResendVerificationEmailMutation, ResendVerificationEmailMutationVariables>;

/**
 * __useResendVerificationEmailMutation__
 *
 * To run a mutation, you first call `useResendVerificationEmailMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useResendVerificationEmailMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [resendVerificationEmailMutation, { data, loading, error }] = useResendVerificationEmailMutation({
 *   variables: {
 *   },
 * });
 */
export function useResendVerificationEmailMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<ResendVerificationEmailMutation, ResendVerificationEmailMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<ResendVerificationEmailMutation, ResendVerificationEmailMutationVariables>(ResendVerificationEmailDocument, options);
      }
export type ResendVerificationEmailMutationHookResult = ReturnType<typeof useResendVerificationEmailMutation>;
export const RidesTimetableDocument = /*#__PURE__*/ gql<RidesTimetableQuery, RidesTimetableQueryVariables>`
    query RidesTimetable($input: RidesTimetableInput!) {
  ridesTimetableV2(input: $input) {
    destination
    hasNoLiveTracking
    vehicleNumber
    isRideCancelled
    crowdedness {
      id
      score
      __typename
    }
    detourPatterns {
      lt
      ln
      __typename
    }
    patternActual {
      lt
      ln
      __typename
    }
    passages {
      serverTime
      planned {
        arrival
        departure
        __typename
      }
      realtime {
        arrival
        departure
        __typename
      }
      realtimeStatuses
      occupancy {
        id
        score
        __typename
      }
      stop {
        ...StopFragment
        __typename
      }
      badge {
        ...BadgeFragment
        __typename
      }
      isHighlighted
      visitNr
      __typename
    }
    __typename
  }
}
    ${StopFragmentFragmentDoc}
${BadgeFragmentFragmentDoc}`;

/**
 * __useRidesTimetableQuery__
 *
 * To run a query within a React component, call `useRidesTimetableQuery` and pass it any options that fit your needs.
 * When your component renders, `useRidesTimetableQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useRidesTimetableQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useRidesTimetableQuery(baseOptions: ApolloReactHooks.QueryHookOptions<RidesTimetableQuery, RidesTimetableQueryVariables> & ({ variables: RidesTimetableQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<RidesTimetableQuery, RidesTimetableQueryVariables>(RidesTimetableDocument, options);
      }
export function useRidesTimetableLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<RidesTimetableQuery, RidesTimetableQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<RidesTimetableQuery, RidesTimetableQueryVariables>(RidesTimetableDocument, options);
        }
export type RidesTimetableQueryHookResult = ReturnType<typeof useRidesTimetableQuery>;
export type RidesTimetableLazyQueryHookResult = ReturnType<typeof useRidesTimetableLazyQuery>;
export const VehicleResultDocument = /*#__PURE__*/ gql<VehicleResultQuery, VehicleResultQueryVariables>`
    query VehicleResult($input: GetVehicleInput!) {
  vehicle(input: $input) {
    vehicleNumber
    trip {
      id
      destination
      line {
        ...LineFragment
        __typename
      }
      passages {
        stop {
          ...StopFragment
          __typename
        }
        line {
          ...LineFragment
          __typename
        }
        isServed
        serverTime
        planned {
          arrival
          departure
          __typename
        }
        realtime {
          arrival
          departure
          __typename
        }
        realtimeStatuses
        occupancy {
          id
          score
          __typename
        }
        visitNr
        __typename
      }
      __typename
    }
    vehicleLocation {
      currentStopId
      lastStopId
      nextStopId
      location {
        lt
        ln
        __typename
      }
      locationTimestamp
      __typename
    }
    __typename
  }
}
    ${LineFragmentFragmentDoc}
${StopFragmentFragmentDoc}`;

/**
 * __useVehicleResultQuery__
 *
 * To run a query within a React component, call `useVehicleResultQuery` and pass it any options that fit your needs.
 * When your component renders, `useVehicleResultQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useVehicleResultQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useVehicleResultQuery(baseOptions: ApolloReactHooks.QueryHookOptions<VehicleResultQuery, VehicleResultQueryVariables> & ({ variables: VehicleResultQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<VehicleResultQuery, VehicleResultQueryVariables>(VehicleResultDocument, options);
      }
export function useVehicleResultLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<VehicleResultQuery, VehicleResultQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<VehicleResultQuery, VehicleResultQueryVariables>(VehicleResultDocument, options);
        }
export type VehicleResultQueryHookResult = ReturnType<typeof useVehicleResultQuery>;
export type VehicleResultLazyQueryHookResult = ReturnType<typeof useVehicleResultLazyQuery>;
export const RouteResultsDocument = /*#__PURE__*/ gql<RouteResultsQuery, RouteResultsQueryVariables>`
    query RouteResults($input: RouteQueryInput!) {
  routeResults(input: $input) {
    id
    routeIsPossible
    departureTimestamp
    arrivalTimestamp
    nrOfTransfers
    nrOfStopsNotServed
    walkingMinutes
    bikingMinutes
    totalMinutes
    steps {
      ... on WalkingStep {
        type
        polyline
        distance
        minutes
        __typename
      }
      ... on AccessPointStep {
        type
        arrivalName
        arrivalTimestamp
        __typename
      }
      ... on BusStep {
        type
        polyline
        nrOfStopsNotServed
        lineDestination
        lineBox {
          line
          backgroundColor
          borderColor
          textColor
          __typename
        }
        timelineColor
        timelineLabelBackgroundColor
        routeStepBackgroundColor
        operator
        departureStop {
          name
          stopId
          isServed
          badges {
            ...BadgeFragment
            __typename
          }
          accessibility
          coordinate {
            lt
            ln
            __typename
          }
          timestamp
          delayInMins
          isRealtime
          __typename
        }
        arrivalStop {
          name
          stopId
          isServed
          badges {
            ...BadgeFragment
            __typename
          }
          accessibility
          coordinate {
            lt
            ln
            __typename
          }
          timestamp
          delayInMins
          isRealtime
          __typename
        }
        intermediateStops {
          name
          stopId
          isServed
          coordinate {
            lt
            ln
            __typename
          }
          timestamp
          delayInMins
          isRealtime
          __typename
        }
        detours {
          title
          description
          affectedStops {
            ...StopFragment
            __typename
          }
          affectedLines {
            ...LineFragment
            __typename
          }
          __typename
        }
        __typename
      }
      ... on TrainStep {
        type
        polyline
        lineDestination
        lineBox {
          line
          backgroundColor
          borderColor
          textColor
          __typename
        }
        timelineColor
        timelineLabelBackgroundColor
        routeStepBackgroundColor
        intermediateStations {
          timestamp
          delayInMins
          isRealtime
          name
          coordinate {
            lt
            ln
            __typename
          }
          __typename
        }
        departureStation {
          name
          timestamp
          delayInMins
          isRealtime
          coordinate {
            lt
            ln
            __typename
          }
          __typename
        }
        arrivalStation {
          name
          timestamp
          delayInMins
          isRealtime
          coordinate {
            lt
            ln
            __typename
          }
          __typename
        }
        operator
        __typename
      }
      ... on TramStep {
        type
        polyline
        nrOfStopsNotServed
        departureStop {
          name
          stopId
          isServed
          badges {
            ...BadgeFragment
            __typename
          }
          accessibility
          coordinate {
            lt
            ln
            __typename
          }
          timestamp
          delayInMins
          isRealtime
          __typename
        }
        arrivalStop {
          name
          stopId
          isServed
          badges {
            ...BadgeFragment
            __typename
          }
          accessibility
          coordinate {
            lt
            ln
            __typename
          }
          timestamp
          delayInMins
          isRealtime
          __typename
        }
        intermediateStops {
          name
          stopId
          isServed
          coordinate {
            lt
            ln
            __typename
          }
          timestamp
          delayInMins
          isRealtime
          __typename
        }
        lineDestination
        lineBox {
          line
          backgroundColor
          borderColor
          textColor
          __typename
        }
        timelineColor
        timelineLabelBackgroundColor
        routeStepBackgroundColor
        operator
        detours {
          title
          description
          affectedStops {
            ...StopFragment
            __typename
          }
          affectedLines {
            ...LineFragment
            __typename
          }
          __typename
        }
        __typename
      }
      ... on MetroStep {
        type
        polyline
        intermediateStations {
          timestamp
          delayInMins
          isRealtime
          name
          coordinate {
            lt
            ln
            __typename
          }
          __typename
        }
        departureStation {
          name
          timestamp
          delayInMins
          isRealtime
          coordinate {
            lt
            ln
            __typename
          }
          __typename
        }
        arrivalStation {
          name
          timestamp
          delayInMins
          isRealtime
          coordinate {
            lt
            ln
            __typename
          }
          __typename
        }
        lineBox {
          line
          backgroundColor
          borderColor
          textColor
          __typename
        }
        lineDestination
        timelineColor
        timelineLabelBackgroundColor
        routeStepBackgroundColor
        operator
        __typename
      }
      ... on OwnBicycleStep {
        type
        polyline
        distance
        minutes
        __typename
      }
      ... on SharedBicycleStep {
        type
        polyline
        operator
        distance
        minutes
        timelineColor
        timelineLabelBackgroundColor
        routeStepBackgroundColor
        operatorName
        departureName
        departureTimestamp
        arrivalName
        arrivalTimestamp
        __typename
      }
      ... on SharedScooterStep {
        type
        polyline
        operator
        distance
        minutes
        timelineColor
        timelineLabelBackgroundColor
        routeStepBackgroundColor
        operatorName
        departureName
        departureTimestamp
        arrivalName
        arrivalTimestamp
        __typename
      }
      ... on WaitingStep {
        type
        minutes
        __typename
      }
      __typename
    }
    __typename
  }
}
    ${BadgeFragmentFragmentDoc}
${StopFragmentFragmentDoc}
${LineFragmentFragmentDoc}`;

/**
 * __useRouteResultsQuery__
 *
 * To run a query within a React component, call `useRouteResultsQuery` and pass it any options that fit your needs.
 * When your component renders, `useRouteResultsQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useRouteResultsQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useRouteResultsQuery(baseOptions: ApolloReactHooks.QueryHookOptions<RouteResultsQuery, RouteResultsQueryVariables> & ({ variables: RouteResultsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<RouteResultsQuery, RouteResultsQueryVariables>(RouteResultsDocument, options);
      }
export function useRouteResultsLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<RouteResultsQuery, RouteResultsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<RouteResultsQuery, RouteResultsQueryVariables>(RouteResultsDocument, options);
        }
export type RouteResultsQueryHookResult = ReturnType<typeof useRouteResultsQuery>;
export type RouteResultsLazyQueryHookResult = ReturnType<typeof useRouteResultsLazyQuery>;
export const RouteAutoSuggestionsDocument = /*#__PURE__*/ gql<RouteAutoSuggestionsQuery, RouteAutoSuggestionsQueryVariables>`
    query RouteAutoSuggestions($input: RouteAutoSuggestInput!) {
  routeAutoSuggestions(input: $input) {
    id
    name
    address
    type
    coordinate {
      lt
      ln
      __typename
    }
    __typename
  }
}
    `;

/**
 * __useRouteAutoSuggestionsQuery__
 *
 * To run a query within a React component, call `useRouteAutoSuggestionsQuery` and pass it any options that fit your needs.
 * When your component renders, `useRouteAutoSuggestionsQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useRouteAutoSuggestionsQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useRouteAutoSuggestionsQuery(baseOptions: ApolloReactHooks.QueryHookOptions<RouteAutoSuggestionsQuery, RouteAutoSuggestionsQueryVariables> & ({ variables: RouteAutoSuggestionsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<RouteAutoSuggestionsQuery, RouteAutoSuggestionsQueryVariables>(RouteAutoSuggestionsDocument, options);
      }
export function useRouteAutoSuggestionsLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<RouteAutoSuggestionsQuery, RouteAutoSuggestionsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<RouteAutoSuggestionsQuery, RouteAutoSuggestionsQueryVariables>(RouteAutoSuggestionsDocument, options);
        }
export type RouteAutoSuggestionsQueryHookResult = ReturnType<typeof useRouteAutoSuggestionsQuery>;
export type RouteAutoSuggestionsLazyQueryHookResult = ReturnType<typeof useRouteAutoSuggestionsLazyQuery>;
export const SearchDocument = /*#__PURE__*/ gql<SearchQuery, SearchQueryVariables>`
    query Search($input: SearchInput!) {
  search(input: $input) {
    ... on Stop {
      ...StopFragment
      __typename
    }
    ... on Line {
      ...LineFragment
      __typename
    }
    __typename
  }
}
    ${StopFragmentFragmentDoc}
${LineFragmentFragmentDoc}`;

/**
 * __useSearchQuery__
 *
 * To run a query within a React component, call `useSearchQuery` and pass it any options that fit your needs.
 * When your component renders, `useSearchQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useSearchQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useSearchQuery(baseOptions: ApolloReactHooks.QueryHookOptions<SearchQuery, SearchQueryVariables> & ({ variables: SearchQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<SearchQuery, SearchQueryVariables>(SearchDocument, options);
      }
export function useSearchLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<SearchQuery, SearchQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<SearchQuery, SearchQueryVariables>(SearchDocument, options);
        }
export type SearchQueryHookResult = ReturnType<typeof useSearchQuery>;
export type SearchLazyQueryHookResult = ReturnType<typeof useSearchLazyQuery>;
export const ProductSectionsDocument = /*#__PURE__*/ gql<ProductSectionsQuery, ProductSectionsQueryVariables>`
    query ProductSections($input: ProductSectionsInput!) {
  productSections(input: $input) {
    title {
      ...TranslatedFragment
      __typename
    }
    items {
      ... on BuyableProduct {
        productInfo {
          ...ProductInfoFragment
          __typename
        }
        orderLimit
        orderAmountLimit {
          limit
          reason {
            ...TranslatedFragment
            __typename
          }
          __typename
        }
        minTravellersLimit
        maxTravellersLimit
        promotion {
          code
          imageId
          originalPrice
          description {
            ...TranslatedFragment
            __typename
          }
          __typename
        }
        __typename
      }
      ... on SubscribableProduct {
        id
        name {
          ...TranslatedFragment
          __typename
        }
        bullets {
          ...TranslatedFragment
          __typename
        }
        topRightBoldText {
          ...TranslatedFragment
          __typename
        }
        topRightLightText {
          ...TranslatedFragment
          __typename
        }
        __typename
      }
      __typename
    }
    __typename
  }
}
    ${TranslatedFragmentFragmentDoc}
${ProductInfoFragmentFragmentDoc}`;

/**
 * __useProductSectionsQuery__
 *
 * To run a query within a React component, call `useProductSectionsQuery` and pass it any options that fit your needs.
 * When your component renders, `useProductSectionsQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useProductSectionsQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useProductSectionsQuery(baseOptions: ApolloReactHooks.QueryHookOptions<ProductSectionsQuery, ProductSectionsQueryVariables> & ({ variables: ProductSectionsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<ProductSectionsQuery, ProductSectionsQueryVariables>(ProductSectionsDocument, options);
      }
export function useProductSectionsLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<ProductSectionsQuery, ProductSectionsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<ProductSectionsQuery, ProductSectionsQueryVariables>(ProductSectionsDocument, options);
        }
export type ProductSectionsQueryHookResult = ReturnType<typeof useProductSectionsQuery>;
export type ProductSectionsLazyQueryHookResult = ReturnType<typeof useProductSectionsLazyQuery>;
export const DbsProductsDocument = /*#__PURE__*/ gql<DbsProductsQuery, DbsProductsQueryVariables>`
    query DbsProducts($input: DbsProductsInput!) {
  dbsProductsForLocation(input: $input) {
    productInfo {
      ...ProductInfoFragment
      __typename
    }
    orderLimit
    orderAmountLimit {
      limit
      reason {
        ...TranslatedFragment
        __typename
      }
      __typename
    }
    minTravellersLimit
    maxTravellersLimit
    promotion {
      code
      imageId
      originalPrice
      description {
        ...TranslatedFragment
        __typename
      }
      __typename
    }
    __typename
  }
}
    ${ProductInfoFragmentFragmentDoc}
${TranslatedFragmentFragmentDoc}`;

/**
 * __useDbsProductsQuery__
 *
 * To run a query within a React component, call `useDbsProductsQuery` and pass it any options that fit your needs.
 * When your component renders, `useDbsProductsQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useDbsProductsQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useDbsProductsQuery(baseOptions: ApolloReactHooks.QueryHookOptions<DbsProductsQuery, DbsProductsQueryVariables> & ({ variables: DbsProductsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<DbsProductsQuery, DbsProductsQueryVariables>(DbsProductsDocument, options);
      }
export function useDbsProductsLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<DbsProductsQuery, DbsProductsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<DbsProductsQuery, DbsProductsQueryVariables>(DbsProductsDocument, options);
        }
export type DbsProductsQueryHookResult = ReturnType<typeof useDbsProductsQuery>;
export type DbsProductsLazyQueryHookResult = ReturnType<typeof useDbsProductsLazyQuery>;
export const CreateOrderDocument = /*#__PURE__*/ gql<CreateOrderMutation, CreateOrderMutationVariables>`
    mutation CreateOrder($input: CreateOrderInput!) {
  createOrder(input: $input) {
    id
    status
    amount
    paymentReference
    orderNeedsPayment
    __typename
  }
}
    `;
export type CreateOrderMutationFn = Apollo.MutationFunction<CreateOrderMutation, CreateOrderMutationVariables>;

/**
 * __useCreateOrderMutation__
 *
 * To run a mutation, you first call `useCreateOrderMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useCreateOrderMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [createOrderMutation, { data, loading, error }] = useCreateOrderMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useCreateOrderMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<CreateOrderMutation, CreateOrderMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<CreateOrderMutation, CreateOrderMutationVariables>(CreateOrderDocument, options);
      }
export type CreateOrderMutationHookResult = ReturnType<typeof useCreateOrderMutation>;
export const StoredPaymentMethodsResultDocument = /*#__PURE__*/ gql<StoredPaymentMethodsResultQuery, StoredPaymentMethodsResultQueryVariables>`
    query StoredPaymentMethodsResult {
  storedPaymentMethods {
    customerId
    storedPaymentMethods {
      id
      cardNumber
      expirationMonth
      expirationYear
      type
      brand
      brandName
      __typename
    }
    __typename
  }
}
    `;

/**
 * __useStoredPaymentMethodsResultQuery__
 *
 * To run a query within a React component, call `useStoredPaymentMethodsResultQuery` and pass it any options that fit your needs.
 * When your component renders, `useStoredPaymentMethodsResultQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useStoredPaymentMethodsResultQuery({
 *   variables: {
 *   },
 * });
 */
export function useStoredPaymentMethodsResultQuery(baseOptions?: ApolloReactHooks.QueryHookOptions<StoredPaymentMethodsResultQuery, StoredPaymentMethodsResultQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<StoredPaymentMethodsResultQuery, StoredPaymentMethodsResultQueryVariables>(StoredPaymentMethodsResultDocument, options);
      }
export function useStoredPaymentMethodsResultLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<StoredPaymentMethodsResultQuery, StoredPaymentMethodsResultQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<StoredPaymentMethodsResultQuery, StoredPaymentMethodsResultQueryVariables>(StoredPaymentMethodsResultDocument, options);
        }
export type StoredPaymentMethodsResultQueryHookResult = ReturnType<typeof useStoredPaymentMethodsResultQuery>;
export type StoredPaymentMethodsResultLazyQueryHookResult = ReturnType<typeof useStoredPaymentMethodsResultLazyQuery>;
export const DeleteStoredPaymentMethodDocument = /*#__PURE__*/ gql<DeleteStoredPaymentMethodMutation, DeleteStoredPaymentMethodMutationVariables>`
    mutation DeleteStoredPaymentMethod($input: DeleteStoredPaymentMethodInput!) {
  deleteStoredPaymentMethod(input: $input) {
    customerId
    storedPaymentMethods {
      id
      cardNumber
      expirationMonth
      expirationYear
      type
      brand
      brandName
      __typename
    }
    __typename
  }
}
    `;
export type DeleteStoredPaymentMethodMutationFn = Apollo.MutationFunction<DeleteStoredPaymentMethodMutation, DeleteStoredPaymentMethodMutationVariables>;

/**
 * __useDeleteStoredPaymentMethodMutation__
 *
 * To run a mutation, you first call `useDeleteStoredPaymentMethodMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useDeleteStoredPaymentMethodMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [deleteStoredPaymentMethodMutation, { data, loading, error }] = useDeleteStoredPaymentMethodMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useDeleteStoredPaymentMethodMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<DeleteStoredPaymentMethodMutation, DeleteStoredPaymentMethodMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<DeleteStoredPaymentMethodMutation, DeleteStoredPaymentMethodMutationVariables>(DeleteStoredPaymentMethodDocument, options);
      }
export type DeleteStoredPaymentMethodMutationHookResult = ReturnType<typeof useDeleteStoredPaymentMethodMutation>;
export const StopDocument = /*#__PURE__*/ gql<StopQuery, StopQueryVariables>`
    query Stop($input: StopInput!) {
  stop(input: $input) {
    ...StopFragment
    __typename
  }
}
    ${StopFragmentFragmentDoc}`;

/**
 * __useStopQuery__
 *
 * To run a query within a React component, call `useStopQuery` and pass it any options that fit your needs.
 * When your component renders, `useStopQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useStopQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useStopQuery(baseOptions: ApolloReactHooks.QueryHookOptions<StopQuery, StopQueryVariables> & ({ variables: StopQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<StopQuery, StopQueryVariables>(StopDocument, options);
      }
export function useStopLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<StopQuery, StopQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<StopQuery, StopQueryVariables>(StopDocument, options);
        }
export type StopQueryHookResult = ReturnType<typeof useStopQuery>;
export type StopLazyQueryHookResult = ReturnType<typeof useStopLazyQuery>;
export const NearbyStopsDocument = /*#__PURE__*/ gql<NearbyStopsQuery, NearbyStopsQueryVariables>`
    query NearbyStops($input: NearbyStopsInput!) {
  nearbyStops(input: $input) {
    ...StopFragment
    __typename
  }
}
    ${StopFragmentFragmentDoc}`;

/**
 * __useNearbyStopsQuery__
 *
 * To run a query within a React component, call `useNearbyStopsQuery` and pass it any options that fit your needs.
 * When your component renders, `useNearbyStopsQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useNearbyStopsQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useNearbyStopsQuery(baseOptions: ApolloReactHooks.QueryHookOptions<NearbyStopsQuery, NearbyStopsQueryVariables> & ({ variables: NearbyStopsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<NearbyStopsQuery, NearbyStopsQueryVariables>(NearbyStopsDocument, options);
      }
export function useNearbyStopsLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<NearbyStopsQuery, NearbyStopsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<NearbyStopsQuery, NearbyStopsQueryVariables>(NearbyStopsDocument, options);
        }
export type NearbyStopsQueryHookResult = ReturnType<typeof useNearbyStopsQuery>;
export type NearbyStopsLazyQueryHookResult = ReturnType<typeof useNearbyStopsLazyQuery>;
export const NearbyStopsWithPassagesDocument = /*#__PURE__*/ gql<NearbyStopsWithPassagesQuery, NearbyStopsWithPassagesQueryVariables>`
    query NearbyStopsWithPassages($input: NearbyStopsInput!) {
  nearbyStopsWithPassages(input: $input) {
    stop {
      ...StopFragment
      __typename
    }
    passages {
      ...StopPassageFragment
      __typename
    }
    __typename
  }
}
    ${StopFragmentFragmentDoc}
${StopPassageFragmentFragmentDoc}`;

/**
 * __useNearbyStopsWithPassagesQuery__
 *
 * To run a query within a React component, call `useNearbyStopsWithPassagesQuery` and pass it any options that fit your needs.
 * When your component renders, `useNearbyStopsWithPassagesQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useNearbyStopsWithPassagesQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useNearbyStopsWithPassagesQuery(baseOptions: ApolloReactHooks.QueryHookOptions<NearbyStopsWithPassagesQuery, NearbyStopsWithPassagesQueryVariables> & ({ variables: NearbyStopsWithPassagesQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<NearbyStopsWithPassagesQuery, NearbyStopsWithPassagesQueryVariables>(NearbyStopsWithPassagesDocument, options);
      }
export function useNearbyStopsWithPassagesLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<NearbyStopsWithPassagesQuery, NearbyStopsWithPassagesQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<NearbyStopsWithPassagesQuery, NearbyStopsWithPassagesQueryVariables>(NearbyStopsWithPassagesDocument, options);
        }
export type NearbyStopsWithPassagesQueryHookResult = ReturnType<typeof useNearbyStopsWithPassagesQuery>;
export type NearbyStopsWithPassagesLazyQueryHookResult = ReturnType<typeof useNearbyStopsWithPassagesLazyQuery>;
export const NextStopPassagesDocument = /*#__PURE__*/ gql<NextStopPassagesQuery, NextStopPassagesQueryVariables>`
    query NextStopPassages($input: NextStopPassagesInput!) {
  nextStopPassages(input: $input) {
    stopId
    passages {
      ...StopPassageFragment
      departureText
      __typename
    }
    __typename
  }
}
    ${StopPassageFragmentFragmentDoc}`;

/**
 * __useNextStopPassagesQuery__
 *
 * To run a query within a React component, call `useNextStopPassagesQuery` and pass it any options that fit your needs.
 * When your component renders, `useNextStopPassagesQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useNextStopPassagesQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useNextStopPassagesQuery(baseOptions: ApolloReactHooks.QueryHookOptions<NextStopPassagesQuery, NextStopPassagesQueryVariables> & ({ variables: NextStopPassagesQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<NextStopPassagesQuery, NextStopPassagesQueryVariables>(NextStopPassagesDocument, options);
      }
export function useNextStopPassagesLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<NextStopPassagesQuery, NextStopPassagesQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<NextStopPassagesQuery, NextStopPassagesQueryVariables>(NextStopPassagesDocument, options);
        }
export type NextStopPassagesQueryHookResult = ReturnType<typeof useNextStopPassagesQuery>;
export type NextStopPassagesLazyQueryHookResult = ReturnType<typeof useNextStopPassagesLazyQuery>;
export const StopTimetableDocument = /*#__PURE__*/ gql<StopTimetableQuery, StopTimetableQueryVariables>`
    query StopTimetable($input: StopTimetableInput!) {
  stopTimetable(input: $input) {
    passages {
      ...StopPassageFragment
      __typename
    }
    __typename
  }
}
    ${StopPassageFragmentFragmentDoc}`;

/**
 * __useStopTimetableQuery__
 *
 * To run a query within a React component, call `useStopTimetableQuery` and pass it any options that fit your needs.
 * When your component renders, `useStopTimetableQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useStopTimetableQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useStopTimetableQuery(baseOptions: ApolloReactHooks.QueryHookOptions<StopTimetableQuery, StopTimetableQueryVariables> & ({ variables: StopTimetableQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<StopTimetableQuery, StopTimetableQueryVariables>(StopTimetableDocument, options);
      }
export function useStopTimetableLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<StopTimetableQuery, StopTimetableQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<StopTimetableQuery, StopTimetableQueryVariables>(StopTimetableDocument, options);
        }
export type StopTimetableQueryHookResult = ReturnType<typeof useStopTimetableQuery>;
export type StopTimetableLazyQueryHookResult = ReturnType<typeof useStopTimetableLazyQuery>;
export const ActiveProductsDocument = /*#__PURE__*/ gql<ActiveProductsQuery, ActiveProductsQueryVariables>`
    query ActiveProducts {
  activeProducts {
    productInfo {
      ...ProductInfoFragment
      __typename
    }
    id
    qrCode
    validFrom
    validUntil
    firstName
    lastName
    price
    travellers
    licensePlate
    __typename
  }
}
    ${ProductInfoFragmentFragmentDoc}`;

/**
 * __useActiveProductsQuery__
 *
 * To run a query within a React component, call `useActiveProductsQuery` and pass it any options that fit your needs.
 * When your component renders, `useActiveProductsQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useActiveProductsQuery({
 *   variables: {
 *   },
 * });
 */
export function useActiveProductsQuery(baseOptions?: ApolloReactHooks.QueryHookOptions<ActiveProductsQuery, ActiveProductsQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<ActiveProductsQuery, ActiveProductsQueryVariables>(ActiveProductsDocument, options);
      }
export function useActiveProductsLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<ActiveProductsQuery, ActiveProductsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<ActiveProductsQuery, ActiveProductsQueryVariables>(ActiveProductsDocument, options);
        }
export type ActiveProductsQueryHookResult = ReturnType<typeof useActiveProductsQuery>;
export type ActiveProductsLazyQueryHookResult = ReturnType<typeof useActiveProductsLazyQuery>;
export const BoughtProductsDocument = /*#__PURE__*/ gql<BoughtProductsQuery, BoughtProductsQueryVariables>`
    query BoughtProducts {
  boughtProducts {
    productInfo {
      ...ProductInfoFragment
      __typename
    }
    id
    isActivatable
    expires
    isCloseToExpiry
    nrOfTicketsLeft
    travellers
    transferCode
    transferredOn
    isInTransfer
    campaignName {
      ...TranslatedFragment
      __typename
    }
    __typename
  }
}
    ${ProductInfoFragmentFragmentDoc}
${TranslatedFragmentFragmentDoc}`;

/**
 * __useBoughtProductsQuery__
 *
 * To run a query within a React component, call `useBoughtProductsQuery` and pass it any options that fit your needs.
 * When your component renders, `useBoughtProductsQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useBoughtProductsQuery({
 *   variables: {
 *   },
 * });
 */
export function useBoughtProductsQuery(baseOptions?: ApolloReactHooks.QueryHookOptions<BoughtProductsQuery, BoughtProductsQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<BoughtProductsQuery, BoughtProductsQueryVariables>(BoughtProductsDocument, options);
      }
export function useBoughtProductsLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<BoughtProductsQuery, BoughtProductsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<BoughtProductsQuery, BoughtProductsQueryVariables>(BoughtProductsDocument, options);
        }
export type BoughtProductsQueryHookResult = ReturnType<typeof useBoughtProductsQuery>;
export type BoughtProductsLazyQueryHookResult = ReturnType<typeof useBoughtProductsLazyQuery>;
export const ProductHistoryDocument = /*#__PURE__*/ gql<ProductHistoryQuery, ProductHistoryQueryVariables>`
    query ProductHistory {
  productHistory {
    year
    months {
      month
      products {
        id
        expires
        purchaseTs
        nrOfTicketsLeft
        travellers
        price
        salesChannel
        sentAt
        receivedAt
        campaign {
          ...TranslatedFragment
          __typename
        }
        productInfo {
          ...ProductInfoFragment
          __typename
        }
        usage {
          year
          months {
            month
            usage {
              id
              activationTs
              expirationTs
              __typename
            }
            __typename
          }
          __typename
        }
        __typename
      }
      __typename
    }
    __typename
  }
}
    ${TranslatedFragmentFragmentDoc}
${ProductInfoFragmentFragmentDoc}`;

/**
 * __useProductHistoryQuery__
 *
 * To run a query within a React component, call `useProductHistoryQuery` and pass it any options that fit your needs.
 * When your component renders, `useProductHistoryQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useProductHistoryQuery({
 *   variables: {
 *   },
 * });
 */
export function useProductHistoryQuery(baseOptions?: ApolloReactHooks.QueryHookOptions<ProductHistoryQuery, ProductHistoryQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<ProductHistoryQuery, ProductHistoryQueryVariables>(ProductHistoryDocument, options);
      }
export function useProductHistoryLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<ProductHistoryQuery, ProductHistoryQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<ProductHistoryQuery, ProductHistoryQueryVariables>(ProductHistoryDocument, options);
        }
export type ProductHistoryQueryHookResult = ReturnType<typeof useProductHistoryQuery>;
export type ProductHistoryLazyQueryHookResult = ReturnType<typeof useProductHistoryLazyQuery>;
export const ActivateProductDocument = /*#__PURE__*/ gql<ActivateProductMutation, ActivateProductMutationVariables>`
    mutation ActivateProduct($input: ActivateProductInput!) {
  activateProduct(input: $input) {
    id
    __typename
  }
}
    `;
export type ActivateProductMutationFn = Apollo.MutationFunction<ActivateProductMutation, ActivateProductMutationVariables>;

/**
 * __useActivateProductMutation__
 *
 * To run a mutation, you first call `useActivateProductMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useActivateProductMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [activateProductMutation, { data, loading, error }] = useActivateProductMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useActivateProductMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<ActivateProductMutation, ActivateProductMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<ActivateProductMutation, ActivateProductMutationVariables>(ActivateProductDocument, options);
      }
export type ActivateProductMutationHookResult = ReturnType<typeof useActivateProductMutation>;
export const ReportBeaconScanForTicketDocument = /*#__PURE__*/ gql<ReportBeaconScanForTicketMutation, ReportBeaconScanForTicketMutationVariables>`
    mutation ReportBeaconScanForTicket($input: BeaconScanForTicketInput!) {
  reportBeaconScanForTicket(input: $input)
}
    `;
export type ReportBeaconScanForTicketMutationFn = Apollo.MutationFunction<ReportBeaconScanForTicketMutation, ReportBeaconScanForTicketMutationVariables>;

/**
 * __useReportBeaconScanForTicketMutation__
 *
 * To run a mutation, you first call `useReportBeaconScanForTicketMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useReportBeaconScanForTicketMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [reportBeaconScanForTicketMutation, { data, loading, error }] = useReportBeaconScanForTicketMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useReportBeaconScanForTicketMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<ReportBeaconScanForTicketMutation, ReportBeaconScanForTicketMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<ReportBeaconScanForTicketMutation, ReportBeaconScanForTicketMutationVariables>(ReportBeaconScanForTicketDocument, options);
      }
export type ReportBeaconScanForTicketMutationHookResult = ReturnType<typeof useReportBeaconScanForTicketMutation>;
export const ValidateLicensePlateDocument = /*#__PURE__*/ gql<ValidateLicensePlateMutation, ValidateLicensePlateMutationVariables>`
    mutation ValidateLicensePlate($input: ValidateLicenseInput!) {
  validateLicensePlate(input: $input) {
    result
    __typename
  }
}
    `;
export type ValidateLicensePlateMutationFn = Apollo.MutationFunction<ValidateLicensePlateMutation, ValidateLicensePlateMutationVariables>;

/**
 * __useValidateLicensePlateMutation__
 *
 * To run a mutation, you first call `useValidateLicensePlateMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useValidateLicensePlateMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [validateLicensePlateMutation, { data, loading, error }] = useValidateLicensePlateMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useValidateLicensePlateMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<ValidateLicensePlateMutation, ValidateLicensePlateMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<ValidateLicensePlateMutation, ValidateLicensePlateMutationVariables>(ValidateLicensePlateDocument, options);
      }
export type ValidateLicensePlateMutationHookResult = ReturnType<typeof useValidateLicensePlateMutation>;
export const SaldoDocument = /*#__PURE__*/ gql<SaldoQuery, SaldoQueryVariables>`
    query Saldo($input: SaldoInput!) {
  saldo(input: $input) {
    status
    cardNumber
    errorMessage {
      nl
      fr
      en
      __typename
    }
    updatedAt
    saldo
    validations {
      value
      timestamp
      __typename
    }
    __typename
  }
}
    `;

/**
 * __useSaldoQuery__
 *
 * To run a query within a React component, call `useSaldoQuery` and pass it any options that fit your needs.
 * When your component renders, `useSaldoQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useSaldoQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useSaldoQuery(baseOptions: ApolloReactHooks.QueryHookOptions<SaldoQuery, SaldoQueryVariables> & ({ variables: SaldoQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<SaldoQuery, SaldoQueryVariables>(SaldoDocument, options);
      }
export function useSaldoLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<SaldoQuery, SaldoQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<SaldoQuery, SaldoQueryVariables>(SaldoDocument, options);
        }
export type SaldoQueryHookResult = ReturnType<typeof useSaldoQuery>;
export type SaldoLazyQueryHookResult = ReturnType<typeof useSaldoLazyQuery>;
export const TravelStateDocument = /*#__PURE__*/ gql<TravelStateQuery, TravelStateQueryVariables>`
    query TravelState {
  travelState {
    ...TravelStateFragment
    __typename
  }
}
    ${TravelStateFragmentFragmentDoc}`;

/**
 * __useTravelStateQuery__
 *
 * To run a query within a React component, call `useTravelStateQuery` and pass it any options that fit your needs.
 * When your component renders, `useTravelStateQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useTravelStateQuery({
 *   variables: {
 *   },
 * });
 */
export function useTravelStateQuery(baseOptions?: ApolloReactHooks.QueryHookOptions<TravelStateQuery, TravelStateQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<TravelStateQuery, TravelStateQueryVariables>(TravelStateDocument, options);
      }
export function useTravelStateLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<TravelStateQuery, TravelStateQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<TravelStateQuery, TravelStateQueryVariables>(TravelStateDocument, options);
        }
export type TravelStateQueryHookResult = ReturnType<typeof useTravelStateQuery>;
export type TravelStateLazyQueryHookResult = ReturnType<typeof useTravelStateLazyQuery>;
export const RegisterBoardingEventDocument = /*#__PURE__*/ gql<RegisterBoardingEventMutation, RegisterBoardingEventMutationVariables>`
    mutation RegisterBoardingEvent($input: BoardingEventInput!) {
  registerBoardingEvent(input: $input) {
    ...TravelStateFragment
    __typename
  }
}
    ${TravelStateFragmentFragmentDoc}`;
export type RegisterBoardingEventMutationFn = Apollo.MutationFunction<RegisterBoardingEventMutation, RegisterBoardingEventMutationVariables>;

/**
 * __useRegisterBoardingEventMutation__
 *
 * To run a mutation, you first call `useRegisterBoardingEventMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useRegisterBoardingEventMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [registerBoardingEventMutation, { data, loading, error }] = useRegisterBoardingEventMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useRegisterBoardingEventMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<RegisterBoardingEventMutation, RegisterBoardingEventMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<RegisterBoardingEventMutation, RegisterBoardingEventMutationVariables>(RegisterBoardingEventDocument, options);
      }
export type RegisterBoardingEventMutationHookResult = ReturnType<typeof useRegisterBoardingEventMutation>;
export const ReportBeaconScanDocument = /*#__PURE__*/ gql<ReportBeaconScanMutation, ReportBeaconScanMutationVariables>`
    mutation ReportBeaconScan($input: BeaconScanInput!) {
  reportBeaconScan(input: $input) {
    ...TravelStateFragment
    __typename
  }
}
    ${TravelStateFragmentFragmentDoc}`;
export type ReportBeaconScanMutationFn = Apollo.MutationFunction<ReportBeaconScanMutation, ReportBeaconScanMutationVariables>;

/**
 * __useReportBeaconScanMutation__
 *
 * To run a mutation, you first call `useReportBeaconScanMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useReportBeaconScanMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [reportBeaconScanMutation, { data, loading, error }] = useReportBeaconScanMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useReportBeaconScanMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<ReportBeaconScanMutation, ReportBeaconScanMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<ReportBeaconScanMutation, ReportBeaconScanMutationVariables>(ReportBeaconScanDocument, options);
      }
export type ReportBeaconScanMutationHookResult = ReturnType<typeof useReportBeaconScanMutation>;
export const ClearTravelStateDocument = /*#__PURE__*/ gql<ClearTravelStateMutation, ClearTravelStateMutationVariables>`
    mutation ClearTravelState {
  clearTravelState {
    ...TravelStateFragment
    __typename
  }
}
    ${TravelStateFragmentFragmentDoc}`;
export type ClearTravelStateMutationFn = Apollo.MutationFunction<ClearTravelStateMutation, ClearTravelStateMutationVariables>;

/**
 * __useClearTravelStateMutation__
 *
 * To run a mutation, you first call `useClearTravelStateMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useClearTravelStateMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [clearTravelStateMutation, { data, loading, error }] = useClearTravelStateMutation({
 *   variables: {
 *   },
 * });
 */
export function useClearTravelStateMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<ClearTravelStateMutation, ClearTravelStateMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<ClearTravelStateMutation, ClearTravelStateMutationVariables>(ClearTravelStateDocument, options);
      }
export type ClearTravelStateMutationHookResult = ReturnType<typeof useClearTravelStateMutation>;
export const DeactivateDigitalTravelDocument = /*#__PURE__*/ gql<DeactivateDigitalTravelMutation, DeactivateDigitalTravelMutationVariables>`
    mutation DeactivateDigitalTravel {
  deactivateDigitalTravel {
    ...TravelStateFragment
    __typename
  }
}
    ${TravelStateFragmentFragmentDoc}`;
export type DeactivateDigitalTravelMutationFn = Apollo.MutationFunction<DeactivateDigitalTravelMutation, DeactivateDigitalTravelMutationVariables>;

/**
 * __useDeactivateDigitalTravelMutation__
 *
 * To run a mutation, you first call `useDeactivateDigitalTravelMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useDeactivateDigitalTravelMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [deactivateDigitalTravelMutation, { data, loading, error }] = useDeactivateDigitalTravelMutation({
 *   variables: {
 *   },
 * });
 */
export function useDeactivateDigitalTravelMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<DeactivateDigitalTravelMutation, DeactivateDigitalTravelMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<DeactivateDigitalTravelMutation, DeactivateDigitalTravelMutationVariables>(DeactivateDigitalTravelDocument, options);
      }
export type DeactivateDigitalTravelMutationHookResult = ReturnType<typeof useDeactivateDigitalTravelMutation>;
export const LinkTravelPivexCardIdDocument = /*#__PURE__*/ gql<LinkTravelPivexCardIdMutation, LinkTravelPivexCardIdMutationVariables>`
    mutation LinkTravelPivexCardId($input: LinkTravelPivexCardIdInput!) {
  linkTravelPivexCardId(input: $input) {
    ...TravelStateFragment
    __typename
  }
}
    ${TravelStateFragmentFragmentDoc}`;
export type LinkTravelPivexCardIdMutationFn = Apollo.MutationFunction<LinkTravelPivexCardIdMutation, LinkTravelPivexCardIdMutationVariables>;

/**
 * __useLinkTravelPivexCardIdMutation__
 *
 * To run a mutation, you first call `useLinkTravelPivexCardIdMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useLinkTravelPivexCardIdMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [linkTravelPivexCardIdMutation, { data, loading, error }] = useLinkTravelPivexCardIdMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useLinkTravelPivexCardIdMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<LinkTravelPivexCardIdMutation, LinkTravelPivexCardIdMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<LinkTravelPivexCardIdMutation, LinkTravelPivexCardIdMutationVariables>(LinkTravelPivexCardIdDocument, options);
      }
export type LinkTravelPivexCardIdMutationHookResult = ReturnType<typeof useLinkTravelPivexCardIdMutation>;
export const BeaconInfoDocument = /*#__PURE__*/ gql<BeaconInfoQuery, BeaconInfoQueryVariables>`
    query BeaconInfo($input: BeaconInfoInput!) {
  beaconInfo(input: $input) {
    vehicleNumber
    tripId
    stopId
    zone
    block
    dataSource
    line {
      ...LineFragment
      __typename
    }
    crowdedness {
      id
      score
      __typename
    }
    __typename
  }
}
    ${LineFragmentFragmentDoc}`;

/**
 * __useBeaconInfoQuery__
 *
 * To run a query within a React component, call `useBeaconInfoQuery` and pass it any options that fit your needs.
 * When your component renders, `useBeaconInfoQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useBeaconInfoQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useBeaconInfoQuery(baseOptions: ApolloReactHooks.QueryHookOptions<BeaconInfoQuery, BeaconInfoQueryVariables> & ({ variables: BeaconInfoQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<BeaconInfoQuery, BeaconInfoQueryVariables>(BeaconInfoDocument, options);
      }
export function useBeaconInfoLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<BeaconInfoQuery, BeaconInfoQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<BeaconInfoQuery, BeaconInfoQueryVariables>(BeaconInfoDocument, options);
        }
export type BeaconInfoQueryHookResult = ReturnType<typeof useBeaconInfoQuery>;
export type BeaconInfoLazyQueryHookResult = ReturnType<typeof useBeaconInfoLazyQuery>;
export const ValidateVoucherByCodeDocument = /*#__PURE__*/ gql<ValidateVoucherByCodeQuery, ValidateVoucherByCodeQueryVariables>`
    query ValidateVoucherByCode($input: ValidateVoucherByCodeInput!) {
  validateVoucherByCode(input: $input) {
    id
    code
    campaignCode
    description {
      ...TranslatedFragment
      __typename
    }
    __typename
  }
}
    ${TranslatedFragmentFragmentDoc}`;

/**
 * __useValidateVoucherByCodeQuery__
 *
 * To run a query within a React component, call `useValidateVoucherByCodeQuery` and pass it any options that fit your needs.
 * When your component renders, `useValidateVoucherByCodeQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useValidateVoucherByCodeQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useValidateVoucherByCodeQuery(baseOptions: ApolloReactHooks.QueryHookOptions<ValidateVoucherByCodeQuery, ValidateVoucherByCodeQueryVariables> & ({ variables: ValidateVoucherByCodeQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<ValidateVoucherByCodeQuery, ValidateVoucherByCodeQueryVariables>(ValidateVoucherByCodeDocument, options);
      }
export function useValidateVoucherByCodeLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<ValidateVoucherByCodeQuery, ValidateVoucherByCodeQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<ValidateVoucherByCodeQuery, ValidateVoucherByCodeQueryVariables>(ValidateVoucherByCodeDocument, options);
        }
export type ValidateVoucherByCodeQueryHookResult = ReturnType<typeof useValidateVoucherByCodeQuery>;
export type ValidateVoucherByCodeLazyQueryHookResult = ReturnType<typeof useValidateVoucherByCodeLazyQuery>;
export const ConsumeVoucherByCodeDocument = /*#__PURE__*/ gql<ConsumeVoucherByCodeMutation, ConsumeVoucherByCodeMutationVariables>`
    mutation consumeVoucherByCode($input: ConsumeVoucherByCodeInput!) {
  consumeVoucherByCode(input: $input)
}
    `;
export type ConsumeVoucherByCodeMutationFn = Apollo.MutationFunction<ConsumeVoucherByCodeMutation, ConsumeVoucherByCodeMutationVariables>;

/**
 * __useConsumeVoucherByCodeMutation__
 *
 * To run a mutation, you first call `useConsumeVoucherByCodeMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useConsumeVoucherByCodeMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [consumeVoucherByCodeMutation, { data, loading, error }] = useConsumeVoucherByCodeMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useConsumeVoucherByCodeMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<ConsumeVoucherByCodeMutation, ConsumeVoucherByCodeMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<ConsumeVoucherByCodeMutation, ConsumeVoucherByCodeMutationVariables>(ConsumeVoucherByCodeDocument, options);
      }
export type ConsumeVoucherByCodeMutationHookResult = ReturnType<typeof useConsumeVoucherByCodeMutation>;
export const GenerateVoucherDocument = /*#__PURE__*/ gql<GenerateVoucherMutation, GenerateVoucherMutationVariables>`
    mutation GenerateVoucher($input: GenerateVoucherInput!) {
  generateVoucher(input: $input) {
    id
    code
    description {
      ...TranslatedFragment
      __typename
    }
    __typename
  }
}
    ${TranslatedFragmentFragmentDoc}`;
export type GenerateVoucherMutationFn = Apollo.MutationFunction<GenerateVoucherMutation, GenerateVoucherMutationVariables>;

/**
 * __useGenerateVoucherMutation__
 *
 * To run a mutation, you first call `useGenerateVoucherMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useGenerateVoucherMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [generateVoucherMutation, { data, loading, error }] = useGenerateVoucherMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useGenerateVoucherMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<GenerateVoucherMutation, GenerateVoucherMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<GenerateVoucherMutation, GenerateVoucherMutationVariables>(GenerateVoucherDocument, options);
      }
export type GenerateVoucherMutationHookResult = ReturnType<typeof useGenerateVoucherMutation>;
export const RevokeVoucherDocument = /*#__PURE__*/ gql<RevokeVoucherMutation, RevokeVoucherMutationVariables>`
    mutation revokeVoucher($input: RevokeVoucherInput!) {
  revokeVoucher(input: $input)
}
    `;
export type RevokeVoucherMutationFn = Apollo.MutationFunction<RevokeVoucherMutation, RevokeVoucherMutationVariables>;

/**
 * __useRevokeVoucherMutation__
 *
 * To run a mutation, you first call `useRevokeVoucherMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useRevokeVoucherMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [revokeVoucherMutation, { data, loading, error }] = useRevokeVoucherMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useRevokeVoucherMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<RevokeVoucherMutation, RevokeVoucherMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<RevokeVoucherMutation, RevokeVoucherMutationVariables>(RevokeVoucherDocument, options);
      }
export type RevokeVoucherMutationHookResult = ReturnType<typeof useRevokeVoucherMutation>;
export const WidgetsDocument = /*#__PURE__*/ gql<WidgetsQuery, WidgetsQueryVariables>`
    query Widgets($input: WidgetsInput!) {
  widgets(input: $input) {
    favoriteStopsWidgets {
      type
      id
      data {
        stop {
          ...StopFragment
          __typename
        }
        passages {
          ...StopPassageFragment
          __typename
        }
        __typename
      }
      error
      __typename
    }
    favoriteLinesWidgets {
      type
      id
      data {
        id
        lines {
          ...LineFragment
          __typename
        }
        __typename
      }
      error
      __typename
    }
    favoriteLocationsWidgets {
      type
      id
      data {
        id
        name
        alias
        category
        type
        coordinate {
          lt
          ln
          __typename
        }
        __typename
      }
      error
      __typename
    }
    favoriteRoutesWidgets {
      type
      id
      data {
        ...FavoriteRouteFragment
        __typename
      }
      error
      __typename
    }
    digitalTravelWidgets {
      type
      id
      __typename
    }
    ticketsWidgets {
      type
      id
      __typename
    }
    followYourRideWidgets {
      type
      id
      __typename
    }
    nearbyStopsWidgets {
      type
      id
      __typename
    }
    __typename
  }
}
    ${StopFragmentFragmentDoc}
${StopPassageFragmentFragmentDoc}
${LineFragmentFragmentDoc}
${FavoriteRouteFragmentFragmentDoc}`;

/**
 * __useWidgetsQuery__
 *
 * To run a query within a React component, call `useWidgetsQuery` and pass it any options that fit your needs.
 * When your component renders, `useWidgetsQuery` returns an object from Apollo Client that contains loading, error, and data properties
 * you can use to render your UI.
 *
 * @param baseOptions options that will be passed into the query, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options;
 *
 * @example
 * const { data, loading, error } = useWidgetsQuery({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useWidgetsQuery(baseOptions: ApolloReactHooks.QueryHookOptions<WidgetsQuery, WidgetsQueryVariables> & ({ variables: WidgetsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useQuery<WidgetsQuery, WidgetsQueryVariables>(WidgetsDocument, options);
      }
export function useWidgetsLazyQuery(baseOptions?: ApolloReactHooks.LazyQueryHookOptions<WidgetsQuery, WidgetsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return ApolloReactHooks.useLazyQuery<WidgetsQuery, WidgetsQueryVariables>(WidgetsDocument, options);
        }
export type WidgetsQueryHookResult = ReturnType<typeof useWidgetsQuery>;
export type WidgetsLazyQueryHookResult = ReturnType<typeof useWidgetsLazyQuery>;
export const SyncWidgetsDocument = /*#__PURE__*/ gql<SyncWidgetsMutation, SyncWidgetsMutationVariables>`
    mutation SyncWidgets($input: WidgetsSyncInput!) {
  syncWidgets(input: $input) {
    configJson
    __typename
  }
}
    `;
export type SyncWidgetsMutationFn = Apollo.MutationFunction<SyncWidgetsMutation, SyncWidgetsMutationVariables>;

/**
 * __useSyncWidgetsMutation__
 *
 * To run a mutation, you first call `useSyncWidgetsMutation` within a React component and pass it any options that fit your needs.
 * When your component renders, `useSyncWidgetsMutation` returns a tuple that includes:
 * - A mutate function that you can call at any time to execute the mutation
 * - An object with fields that represent the current status of the mutation's execution
 *
 * @param baseOptions options that will be passed into the mutation, supported options are listed on: https://www.apollographql.com/docs/react/api/react-hooks/#options-2;
 *
 * @example
 * const [syncWidgetsMutation, { data, loading, error }] = useSyncWidgetsMutation({
 *   variables: {
 *      input: // value for 'input'
 *   },
 * });
 */
export function useSyncWidgetsMutation(baseOptions?: ApolloReactHooks.MutationHookOptions<SyncWidgetsMutation, SyncWidgetsMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return ApolloReactHooks.useMutation<SyncWidgetsMutation, SyncWidgetsMutationVariables>(SyncWidgetsDocument, options);
      }
export type SyncWidgetsMutationHookResult = ReturnType<typeof useSyncWidgetsMutation>;
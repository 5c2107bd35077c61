import type {
  ActiveProduct,
  Announcements,
  ChangeLineEvent,
  ChangeStopEvent,
  Coordinate,
  Detour,
  DetourV2,
  Line,
  NewLineEvent,
  NewStopEvent,
  ProductHistoryYear,
  ProductInfo,
  ProductUsageYear,
  RemoveLineEvent,
  RemoveStopEvent,
  Stop,
  StoredPaymentMethod,
} from '@/backend/graphqlOperations';
import type { FAQMessage } from '@/content/contentfulApi';
import type { ContentfulEmergencyMessage } from '@/content/store';
import type { Screens, ScreenName, StackName } from './routeNames';

export interface StopScreenParams {
  halteNummer: string;
  stop?: Stop;
  /** ISO 8601; departures show from this moment on. */
  timestamp?: string;
}

/** A link brings the numbers as text. */
export interface LineScreenParams {
  entityNumber: number | string;
  number: string;
  directionCode: number | string;
  timestamp?: string;
  /** How the date bar was first written; the screen keeps it when it changes its own timestamp. */
  visualisation?: 'now' | 'date';
  isFlex?: boolean;
}

/** A link brings no mode: then it is a ride that somebody looks at. */
export interface RideScreenParams {
  mode?: 'ride' | 'follow_your_ride';
  rideId: string;
  lineId: string;
  stopId?: string;
  timestamp?: string;
  vehicleId?: string;
}

export type DetourScreenParams =
  | { mode: 'detour'; detour: DetourV2; lineId?: string }
  | {
      mode: 'stop' | 'line';
      modeParamId: string;
      networkEventId: string;
      combinedDetourId: string;
      timestamp?: string;
    };

export interface ConsentsScreenParams {
  mode: 'ONBOARDING' | 'MODAL' | 'SETTINGS';
}

/** A link brings the id of a question; its other modes lead to nothing. */
export type FaqAnswerParams = { mode: 'id'; id: string } | { mode: 'item'; item: FAQMessage };

/** What is absent does not narrow the history; the dates are whole days. */
export interface TicketHistoryFilter {
  fromDate?: Date;
  toDate?: Date;
  products?: ProductInfo[];
}

/** `title` is written by the screen itself, once it knows what the event is called. */
interface StopEventParams<Event> {
  event: Event;
  stop: Stop;
  title?: string;
}

interface LineEventParams<Event> {
  event: Event;
  line: Line;
  title?: string;
}

type Agreement = 'tickets';

interface GateParams {
  /** The screen stays while what follows runs, and that leads on by itself. */
  disableAutomaticBack?: boolean;
}

interface LegalAgreementParams extends GateParams {
  agreementType?: Agreement;
  /** What the traveller was about to do; it may take a while, and fail. */
  onLegalAgreementDone: () => unknown;
}

interface VerifyNameParams extends GateParams {
  onVerifyDone: () => unknown;
  /** Asked for next, when it is missing too. */
  legalAgreementToAsk?: Agreement;
}

/**
 * What each screen is opened with, room by room. A screen that is missing here takes nothing. Where a parameter is known
 * on a higher floor only, that one adds it: `declare module '@/navigation/params' { interface KnownParams { … } }`.
 */
export interface KnownParams {
  [Screens.ONBOARDING]: { url?: string } | undefined;

  [Screens.DEVICE_CONSENTS]: ConsentsScreenParams;
  [Screens.ACCOUNT_CONSENTS]: ConsentsScreenParams;
  [Screens.CONSENTS_SETTINGS]: ConsentsScreenParams;
  [Screens.INBOX]: { msgId?: string } | undefined;
  [Screens.AIRSHIP_MESSAGE_MODAL]: { id: string };

  [Screens.STOP]: StopScreenParams;
  [Screens.STOP_MODAL]: StopScreenParams;

  [Screens.SEARCH]:
    { focusResults?: boolean; openNearbyStopsPanel?: boolean; screenReaderEnabled?: boolean } | undefined;

  [Screens.LINE]: LineScreenParams;
  [Screens.LINE_MODAL]: LineScreenParams;
  [Screens.LINES_MODAL]: { lines: Line[] };
  [Screens.RIDE]: RideScreenParams;
  [Screens.RIDE_MODAL]: RideScreenParams;

  [Screens.FAVORITES]: { type?: 'stops' | 'lines'; action?: 'new' } | undefined;
  [Screens.ADD_FAVORITE]: { mode?: 'stop' | 'line' } | undefined;

  [Screens.ANNOUNCEMENTS]: { announcements: Announcements; stop?: Stop; line?: Line };
  [Screens.DETOUR]: { detour: Detour };
  [Screens.DETOUR_V2]: DetourScreenParams;
  [Screens.DETOUR_V2_MODAL]: DetourScreenParams;
  [Screens.CHANGE_STOP_LOCATION_MAP]: { stop: Stop; oldLocation: Coordinate; newLocation: Coordinate };
  [Screens.SELECT_LINE_FOR_ALTERNATIVES]: { stop: Stop; timestamp?: string; detour: Detour | DetourV2 };
  [Screens.ALTERNATIVE_STOPS]: { stop: Stop; line: Line; timestamp?: string };
  [Screens.CHANGE_STOP_EVENT]: StopEventParams<ChangeStopEvent>;
  [Screens.NEW_STOP_EVENT]: StopEventParams<NewStopEvent>;
  [Screens.REMOVE_STOP_EVENT]: StopEventParams<RemoveStopEvent>;
  [Screens.CHANGE_LINE_EVENT]: LineEventParams<ChangeLineEvent>;
  [Screens.NEW_LINE_EVENT]: LineEventParams<NewLineEvent>;
  [Screens.REMOVE_LINE_EVENT]: LineEventParams<RemoveLineEvent>;
  [Screens.MESSAGE_DETAIL]: { message: ContentfulEmergencyMessage };

  [Screens.MY_PRODUCTS]:
    | {
        tab?: 'buy' | 'subscriptions' | 'tickets';
        args?: string;
        linkSuccessRedirect?: boolean;
        linkPivexSuccessRedirect?: boolean;
        activateDigitalTravelSuccessRedirect?: boolean;
        openRevision?: boolean;
        startLinkingPivex?: boolean;
      }
    | undefined;
  /** Whoever comes from the form needs no way back to it. */
  [Screens.LINK_SUBSCRIPTION_NFC]: { enableManualButton?: boolean } | undefined;
  [Screens.BUY_PRODUCTS]: { sku?: string } | undefined;
  [Screens.LEGAL_AGREEMENT]: LegalAgreementParams;
  [Screens.VERIFY_NAME]: VerifyNameParams;
  [Screens.TICKET_DETAILS]: { activeProduct: ActiveProduct };
  [Screens.PRODUCTS_HISTORY_FILTER]: {
    filter: TicketHistoryFilter;
    /** All that could be shown. */
    data?: ProductHistoryYear[] | null;
    setFilter: (filter: TicketHistoryFilter) => void;
  };
  [Screens.PRODUCTS_HISTORY_PDF]: { productIds: string[] };
  [Screens.PRODUCTS_HISTORY_USAGE]: { usage: ProductUsageYear[] };
  [Screens.PAYMENT_METHODS_OVERVIEW]: { linkSuccessRedirect?: boolean } | undefined;
  [Screens.PAYMENT_METHOD_DETAILS]: { paymentMethod: StoredPaymentMethod };
  [Screens.LINK_PAYMENT_METHOD]: { redirectScreen: ScreenName };

  [Screens.FAQ_ANSWER]: FaqAnswerParams;
  [Screens.FAQ_ANSWER_MODAL]: FaqAnswerParams;

  [Screens.LOGIN]: { mode?: 'login' | 'signup' } | undefined;
  [Screens.LOGIN_MODAL]: { mode?: 'login' | 'signup' } | undefined;
}

export type ScreenParams = {
  [Name in ScreenName]: Name extends keyof KnownParams ? KnownParams[Name] : undefined;
};

type Inner<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? { screen: Name; params?: ScreenParams[Name] }
  : { screen: Name; params: ScreenParams[Name] };

/** A stack opens at its first screen, or at the one that is named. */
type StackParams = { [Name in ScreenName]: Inner<Name> }[ScreenName] | undefined;

export type RouteParams = ScreenParams & Record<StackName, StackParams>;
export type RouteName = keyof RouteParams;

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
  /** ISO 8601; the first departure to show. */
  timestamp?: string;
}

/** Links pass numbers as text. */
export interface LineScreenParams {
  entityNumber: number | string;
  number: string;
  directionCode: number | string;
  timestamp?: string;
  /** How the date was first shown; kept when the screen changes its own timestamp. */
  visualisation?: 'now' | 'date';
  isFlex?: boolean;
}

/** Without `mode`, as from a link, the ride is only viewed, not followed. */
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

/** Links can only use the mode "id". */
export type FaqAnswerParams = { mode: 'id'; id: string } | { mode: 'item'; item: FAQMessage };

/** Missing fields don't filter. Dates are whole days. */
export interface TicketHistoryFilter {
  fromDate?: Date;
  toDate?: Date;
  products?: ProductInfo[];
}

/** `title` is set by the screen once the event is loaded. */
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
  /** Keeps the screen open: the next step navigates by itself. */
  disableAutomaticBack?: boolean;
}

interface LegalAgreementParams extends GateParams {
  agreementType?: Agreement;
  /** What the traveller was about to do. May return a promise, and may reject. */
  onLegalAgreementDone: () => unknown;
}

interface VerifyNameParams extends GateParams {
  onVerifyDone: () => unknown;
  /** Requested on the next screen, if it is missing. */
  legalAgreementToAsk?: Agreement;
}

/**
 * The parameters of each screen, by room; screens that aren't listed have none. Parameters with types of a higher
 * floor are declared there: `declare module '@/navigation/params' { interface KnownParams { … } }`.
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
  /** `enableManualButton` is false when the traveller comes from the form for typed numbers. */
  [Screens.LINK_SUBSCRIPTION_NFC]: { enableManualButton?: boolean } | undefined;
  [Screens.BUY_PRODUCTS]: { sku?: string } | undefined;
  [Screens.LEGAL_AGREEMENT]: LegalAgreementParams;
  [Screens.VERIFY_NAME]: VerifyNameParams;
  [Screens.TICKET_DETAILS]: { activeProduct: ActiveProduct };
  [Screens.PRODUCTS_HISTORY_FILTER]: {
    filter: TicketHistoryFilter;
    /** The complete list, before filtering. */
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

/** Opens the stack's first screen, or the named one. */
type StackParams = { [Name in ScreenName]: Inner<Name> }[ScreenName] | undefined;

export type RouteParams = ScreenParams & Record<StackName, StackParams>;
export type RouteName = keyof RouteParams;

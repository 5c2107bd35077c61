import type {
  RouteResult,
  SuggestionType,
  TimestampChoice,
  Transport,
  WalkingSpeed as ServerWalkingSpeed,
} from '@/backend/graphqlOperations';
import type { Visualisation } from '@/shared/DateTimePicker';

export interface Position {
  latitude: number;
  longitude: number;
}

export type WalkingSpeed = Lowercase<ServerWalkingSpeed>;

/** The field that a chosen place is for. */
export type RouteplannerInputType = 'DEPARTURE' | 'ARRIVAL';

/** A place, in lists and in the planner's fields. */
export interface RouteplannerLocationItemData {
  id: string;
  /** Name or address. */
  title: string;
  /** The traveller's own name for the place. */
  alias?: string;
  type?: SuggestionType;
  /** Only true for the entry "current location". */
  isCurrentLocation: boolean;
  location?: Position;
}

/** A recent place. */
export interface RouteplannerLocation {
  id: string;
  isCurrentLocation: boolean;
  textValue?: string;
  alias?: string;
  location?: Position;
  type?: SuggestionType;
  /** Undefined in entries of earlier versions. */
  createdAt?: number;
}

/** A recent route with its search options. */
export interface RecentRoute {
  id: string;
  departure: RouteplannerLocationItemData;
  arrival: RouteplannerLocationItemData;
  transports: Transport[];
  /** ISO 8601. */
  timestamp: string;
  timestampChoice: TimestampChoice;
  timestampVisualisation: Visualisation;
  /** In metres. */
  maxWalkDistance: number;
  transfers: number;
  createdAt?: number;
}

export interface RouteInputEnd {
  name: string;
  /** -1, -1 means the current location. */
  coordinate: { lt: number; ln: number };
  type?: SuggestionType;
}

/** The places and options of a search. Also the format of favorite routes on the server. */
export interface RouteInput {
  id: string;
  transports: Transport[];
  transfers: number;
  /** In metres. */
  maxWalkDistance: number;
  departure: RouteInputEnd;
  arrival: RouteInputEnd;
}

/** One of the planner's two fields. It is filled if it is the current location or has a `value`. */
export interface RouteplannerInputState {
  /** Undefined if the field is empty or contains the current location. */
  textValue?: string;
  value?: Position;
  isCurrentLocation: boolean;
  /** Undefined if the field is empty or contains the current location. */
  routeplannerLocationItemData?: RouteplannerLocationItemData;
}

export interface RouteSearchParams {
  timestamp: Date;
  timestampChoice: TimestampChoice;
  timestampVisualisation: Visualisation;
  transports: Transport[];
  transfers: number;
  /** In metres. */
  maxWalkDistance: number;
  walkingSpeed: WalkingSpeed;
  /** When the traveller last chose a time. */
  userLastUpdated: Date;
}

/** The route that the traveller is following. */
export interface ActiveRoute {
  route: RouteResult;
  routeInput: RouteInput;
  /** The route leaves on another day than searched for. */
  showDay: boolean;
  /** When the route was received, in milliseconds since 1970. */
  retrievedAt?: number;
}

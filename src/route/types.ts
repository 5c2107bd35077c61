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

/** The field that a row of a list would fill. */
export type RouteplannerInputType = 'DEPARTURE' | 'ARRIVAL';

/** A place as lists show it and as a field of the planner holds it. */
export interface RouteplannerLocationItemData {
  id: string;
  /** Its name or address. */
  title: string;
  /** The traveller's own name for it. */
  alias?: string;
  type?: SuggestionType;
  /** True only for the row that stands for wherever the traveller is. */
  isCurrentLocation: boolean;
  location?: Position;
}

/** A place that was chosen before. */
export interface RouteplannerLocation {
  id: string;
  isCurrentLocation: boolean;
  textValue?: string;
  alias?: string;
  location?: Position;
  type?: SuggestionType;
  /** Missing in what earlier versions stored. */
  createdAt?: number;
}

/** A journey that was opened before, with the options it was searched with. */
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
  /** -1, -1 stands for wherever the traveller is. */
  coordinate: { lt: number; ln: number };
  type?: SuggestionType;
}

/** What a journey was planned for. It is also what the server stores as a favorite route. */
export interface RouteInput {
  id: string;
  transports: Transport[];
  transfers: number;
  /** In metres. */
  maxWalkDistance: number;
  departure: RouteInputEnd;
  arrival: RouteInputEnd;
}

/** One of the planner's two fields. It holds a place when it is the current location or has a `value`. */
export interface RouteplannerInputState {
  /** Absent when the field is empty or holds the current location. */
  textValue?: string;
  value?: Position;
  isCurrentLocation: boolean;
  /** Absent when the field is empty or holds the current location. */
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

/** The journey that the traveller follows. */
export interface ActiveRoute {
  route: RouteResult;
  routeInput: RouteInput;
  /** Whether it leaves on another day than was searched for. */
  showDay: boolean;
}

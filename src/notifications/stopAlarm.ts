import type { UnknownAction } from 'redux';
import type { RootState } from '@/store/state';
import type { Stop } from '@/backend/graphqlOperations';

/** The alarm that tells the traveller to get off at a stop. */
export interface ActiveStopNotification {
  stop: Stop;
  previousStop: Stop;
  /** Which call at the stop, since a ride can call there more than once. */
  visitNr: number;
  /** How many earlier calls at this stop were still ahead when the alarm was set; undefined for the first call. */
  callsBefore?: number;
  vehicleNumber: string;
  tripId: string;
  lineId: string;
  /** Every served stop of the ride, in order. */
  pearlcord: { stopId: string; name: string; visitNr: number }[];
  hasShownNotification: boolean;
  forceGeolocation: boolean;
  /** Whether the traveller got off or changed vehicles: the alarm still rings at the stop, wherever the vehicle goes. */
  hasLeft?: boolean;
  timestamp: number;
  /** The network's time when the alarm was set, if known. */
  serverTime?: string | null;
}

interface FollowYourRideState {
  activeStopNotification?: ActiveStopNotification;
}

declare module '@/store/state' {
  interface RootState {
    followYourRide: FollowYourRideState;
  }
}

const initialState: FollowYourRideState = { activeStopNotification: undefined };

export const setActiveStopNotification = (alarm: ActiveStopNotification) =>
  ({ type: 'followYourRide/SET_ACTIVE_STOP_NOTIFICATION', payload: alarm }) as const;
export const clearActiveStopNotification = () =>
  ({ type: 'followYourRide/CLEAR_ACTIVE_STOP_NOTIFICATION' }) as const;

type FollowYourRideAction = ReturnType<typeof setActiveStopNotification | typeof clearActiveStopNotification>;

export const FollowYourRideReducer = (
  state = initialState,
  unknownAction: UnknownAction,
): FollowYourRideState => {
  const action = unknownAction as FollowYourRideAction;
  switch (action.type) {
    case 'followYourRide/SET_ACTIVE_STOP_NOTIFICATION':
      return { activeStopNotification: action.payload };
    case 'followYourRide/CLEAR_ACTIVE_STOP_NOTIFICATION':
      return { activeStopNotification: undefined };
    default:
      return state;
  }
};

export const getActiveStopNotification = (state: RootState) => state.followYourRide.activeStopNotification;

/** In minutes. */
const LONGEST = 150;

/** Where the network's time is known, it counts: the phone's clock may have been changed since. */
export const isOutdated = ({ timestamp, serverTime }: ActiveStopNotification, serverNow?: string | null) => {
  const age =
    serverTime && serverNow ? Date.parse(serverNow) - Date.parse(serverTime) : Date.now() - timestamp;
  return Math.floor(age / 60_000) >= LONGEST;
};

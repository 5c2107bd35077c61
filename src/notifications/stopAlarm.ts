import type { UnknownAction } from 'redux';
import type { Stop } from '@/backend/graphqlOperations';
import { serverNow } from '@/backend/serverClock';
import type { RootState } from '@/store/state';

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
  /** When it was set, by the phone's clock. */
  timestamp: number;
  /** The same by the server's clock: the phone's can be changed meanwhile. */
  serverTime: number;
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
const MAX_AGE = 150;

export const isOutdated = ({ serverTime }: ActiveStopNotification) =>
  Math.floor((serverNow() - serverTime) / 60_000) >= MAX_AGE;

import type { UnknownAction } from 'redux';
import type { RootState } from './state';
import { fieldActions } from './fieldActions';

/** Why the traveller was signed out; never a token or any part of a request. */
type LogoutError = Record<string, unknown>;

/** State of the installation, not of the account: it is kept after signing out. */
interface DeviceState {
  newDeviceId?: string;
  /** Seconds since 1970. */
  latestLogoutTimestamp?: number;
  latestLogoutReason?: string;
  latestLogoutError?: LogoutError;
  /** The push channel that was last registered for the account. */
  airshipChannelId?: string;
  /** The account that the backend has for that channel, also when the answer to the registration was lost. */
  airshipChannelOwner?: string;
}

declare module './state' {
  interface RootState {
    device: DeviceState;
  }
}

const initialState: DeviceState = {
  newDeviceId: undefined,
  latestLogoutTimestamp: undefined,
  latestLogoutReason: undefined,
  latestLogoutError: undefined,
  airshipChannelId: undefined,
  airshipChannelOwner: undefined,
};

const { actions, storeField } = fieldActions<DeviceState>()({
  setDeviceId: ['newDeviceId', 'SET_DEVICE_ID'],
  setLatestLogoutReason: ['latestLogoutReason', 'SET_LATEST_LOGOUT_REASON'],
  setLatestLogoutTimestamp: ['latestLogoutTimestamp', 'SET_LATEST_LOGOUT_TIMESTAMP'],
  setLatestLogoutError: ['latestLogoutError', 'SET_LATEST_LOGOUT_ERROR'],
  setAirshipChannelId: ['airshipChannelId', 'SET_AIRSHIP_CHANNEL_ID'],
  setAirshipChannelOwner: ['airshipChannelOwner', 'SET_AIRSHIP_CHANNEL_OWNER'],
});

export const deviceActions = {
  ...actions,
  clearAirshipChannelId: () => ({ type: 'CLEAR_AIRSHIP_CHANNEL_ID' }) as const,
};

export const DeviceReducer = (state: DeviceState = initialState, action: UnknownAction): DeviceState =>
  action.type === 'CLEAR_AIRSHIP_CHANNEL_ID'
    ? { ...state, airshipChannelId: undefined, airshipChannelOwner: undefined }
    : storeField(state, action);

export const deviceSelectors = {
  getDeviceId: (state: RootState) => state.device.newDeviceId,
  getLatestLogoutReason: (state: RootState) => state.device.latestLogoutReason,
  getLatestLogoutTimestamp: (state: RootState) => state.device.latestLogoutTimestamp,
  getLatestLogoutError: (state: RootState) => state.device.latestLogoutError,
  getAirshipChannelId: (state: RootState) => state.device.airshipChannelId,
  getAirshipChannelOwner: (state: RootState) => state.device.airshipChannelOwner,
};

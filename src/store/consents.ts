import type { UnknownAction } from 'redux';
import type { RootState } from './state';
import { getConfig, getConsentPermissionConfig, type Consent } from '@/config/remoteConfig';
import { randomUUID } from '@/utils/uuid';

export type { Consent };
export type UnsyncedConsent = Pick<Consent, 'id' | 'status'>;

interface ConsentsData {
  data: Consent[];
  loading: boolean;
  error?: string;
}

interface ConsentsState {
  consents: ConsentsData;
  synced: boolean;
  /** Identifies this installation at the consent service; never changes. */
  installationId: string;
  shouldAskDeviceConsents: boolean;
  shouldAskAccountConsents: boolean;
  /** Answers that are not yet sent to the consent service, one per purpose. */
  unsyncedConsents: UnsyncedConsent[];
  hasAskedConsents: boolean;
}

declare module './state' {
  interface RootState {
    consents: ConsentsState;
  }
}

const initialState: ConsentsState = {
  consents: { data: [], loading: false, error: undefined },
  synced: true,
  installationId: randomUUID().replaceAll('-', '').slice(0, 16),
  shouldAskDeviceConsents: false,
  shouldAskAccountConsents: false,
  unsyncedConsents: [],
  hasAskedConsents: false,
};

export const consentsActions = {
  _setConsents: (payload: Partial<ConsentsData>) => ({ type: 'SET_CONSENTS', payload }) as const,
  _setConsentsSynced: (payload: boolean) => ({ type: 'SET_CONSENTS_SYNCED', payload }) as const,
  _setShouldAskDeviceConsents: (payload: boolean) =>
    ({ type: 'SET_SHOULD_ASK_DEVICE_CONSENTS', payload }) as const,
  _setShouldAskAccountConsents: (payload: boolean) =>
    ({ type: 'SET_SHOULD_ASK_ACCOUNT_CONSENTS', payload }) as const,
  _setHasAskedConsents: (payload: boolean) => ({ type: 'SET_HAS_ASKED_CONSENTS', payload }) as const,
  setUnsyncedConsents: (payload: UnsyncedConsent[]) => ({ type: 'SET_UNSYNCED_CONSENTS', payload }) as const,
  addUnsyncedConsents: (payload: UnsyncedConsent[]) => ({ type: 'ADD_UNSYNCED_CONSENTS', payload }) as const,
};

type ConsentsAction =
  ReturnType<(typeof consentsActions)[keyof typeof consentsActions]> | { type: 'BOOT' | 'LOG_OUT' };

const purposes = () => getConsentPermissionConfig(getConfig());

/** Whether the answer is stored per device; others are stored per account. */
export const isDeviceConsent = ({ id }: { id: string }) => purposes().deviceConsentIds.includes(id);

/** At sign-out: the answers of an account, including unsent ones, must not pass to the next account. */
const keepDeviceConsents = (state: ConsentsState): ConsentsState => ({
  ...state,
  consents: { ...state.consents, data: (state.consents.data ?? []).filter(isDeviceConsent) },
  unsyncedConsents: state.unsyncedConsents.filter(isDeviceConsent),
});

export const ConsentsReducer = (state = initialState, unknownAction: UnknownAction): ConsentsState => {
  const action = unknownAction as ConsentsAction;
  switch (action.type) {
    case 'SET_CONSENTS':
      return { ...state, consents: { ...state.consents, ...action.payload } };
    case 'SET_CONSENTS_SYNCED':
      return { ...state, synced: action.payload };
    case 'SET_UNSYNCED_CONSENTS':
      return { ...state, unsyncedConsents: action.payload };
    case 'ADD_UNSYNCED_CONSENTS': {
      const added = new Set(action.payload.map(consent => consent.id));
      const others = state.unsyncedConsents.filter(consent => !added.has(consent.id));
      return { ...state, unsyncedConsents: [...others, ...action.payload] };
    }
    case 'SET_SHOULD_ASK_DEVICE_CONSENTS':
      return { ...state, shouldAskDeviceConsents: action.payload };
    case 'SET_SHOULD_ASK_ACCOUNT_CONSENTS':
      return { ...state, shouldAskAccountConsents: action.payload };
    case 'SET_HAS_ASKED_CONSENTS':
      return { ...state, hasAskedConsents: action.payload };
    case 'BOOT':
      return { ...state, hasAskedConsents: false };
    case 'LOG_OUT':
      return keepDeviceConsents(state);
    default:
      return state;
  }
};

const someHave = (list: UnsyncedConsent[] | undefined, ids: string[], status: Consent['status']) =>
  (list ?? []).some(consent => consent.status === status && ids.includes(consent.id));

export const getConsents = (state: RootState) => state.consents.consents;
export const areConsentsSynced = (state: RootState) => state.consents.synced ?? true;
export const getInstallationId = (state: RootState) => state.consents.installationId;
export const getUnsyncedLocalConsents = (state: RootState) => state.consents.unsyncedConsents;
export const hasAskedConsents = (state: RootState) => state.consents.hasAskedConsents;

export const isAnalyticsConsentGiven = (state: RootState) =>
  someHave(getConsents(state).data, [purposes().analyticsConsentId], 'GIVEN');
export const isLocationConsentGiven = (state: RootState) =>
  someHave(getConsents(state).data, purposes().locationConsentIds, 'GIVEN');
export const isLocationConsentRejected = (state: RootState) =>
  someHave(getConsents(state).data, purposes().locationConsentIds, 'REJECTED');
export const isNotificationConsentGiven = (state: RootState) =>
  someHave(getConsents(state).data, purposes().notificationsConsentIds, 'GIVEN');
/** Without either consent the push service is not started. */
export const isPushConsentGiven = (state: RootState) =>
  isNotificationConsentGiven(state) || isAnalyticsConsentGiven(state);
export const isPersonalizedTravelConsentGiven = (state: RootState) => {
  const ids = [purposes().personalizedTravelInformationId];
  return (
    someHave(getConsents(state).data, ids, 'GIVEN') || someHave(getUnsyncedLocalConsents(state), ids, 'GIVEN')
  );
};

export const shouldAskDeviceConsents = (state: RootState) =>
  !getConsents(state).loading && state.consents.shouldAskDeviceConsents;
export const shouldAskAccountConsents = (state: RootState) =>
  !getConsents(state).loading && state.consents.shouldAskAccountConsents;
export const areConsentsBusy = (state: RootState) =>
  getConsents(state).loading || shouldAskDeviceConsents(state) || shouldAskAccountConsents(state);

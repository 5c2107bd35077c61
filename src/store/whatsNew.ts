import type { UnknownAction } from 'redux';
import type { RootState } from './state';

/** The last news that was shown. */
export interface WhatsNewSeen {
  appVersion: string;
  changelogVersion: number;
}

interface WhatsNewState {
  whatsNew?: WhatsNewSeen;
}

declare module './state' {
  interface RootState {
    whatsNew: WhatsNewState;
  }
}

const initialState: WhatsNewState = { whatsNew: undefined };

export const whatsNewActions = {
  setWhatsNewSeen: (record: WhatsNewSeen) => ({ type: 'SET_WHATS_NEW_SEEN', payload: record }) as const,
};

export const whatsNewReducer = (state = initialState, unknownAction: UnknownAction): WhatsNewState => {
  const action = unknownAction as ReturnType<typeof whatsNewActions.setWhatsNewSeen>;
  return action.type === 'SET_WHATS_NEW_SEEN' ? { whatsNew: action.payload } : state;
};

export const getWhatsNewSeen = (state: RootState) => state.whatsNew.whatsNew;

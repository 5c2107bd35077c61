import type { UnknownAction } from 'redux';
import type { RootState } from '@/store/state';

interface IdentityState {
  showProfileIncomplete: boolean;
  showNotVerifiedBanner: boolean;
  /** Misspelt in stored states, so it can't be corrected. */
  hasDismissedVerifictionBanner: boolean;
}

declare module '@/store/state' {
  interface RootState {
    identity: IdentityState;
  }
}

const initialState: IdentityState = {
  showProfileIncomplete: true,
  showNotVerifiedBanner: false,
  hasDismissedVerifictionBanner: false,
};

export const identityActions = {
  /** Every slice with data of the account resets it on this action. */
  logOut: () => ({ type: 'LOG_OUT' }) as const,
  setShowProfileIncomplete: (payload = false) => ({ type: 'SET_SHOW_PROFILE_INCOMPLETE', payload }) as const,
  setShowVerificationBanner: (payload = false) =>
    ({ type: 'SET_SHOW_VERIFICATION_BANNER', payload }) as const,
  dismissVerificationBanner: () => ({ type: 'DISMISS_VERIFICATION_BANNER' }) as const,
};

type IdentityAction =
  ReturnType<(typeof identityActions)[keyof typeof identityActions]> | { readonly type: 'BOOT' };

export const identityReducer = (state = initialState, unknownAction: UnknownAction): IdentityState => {
  const action = unknownAction as IdentityAction;
  switch (action.type) {
    case 'SET_SHOW_PROFILE_INCOMPLETE':
      return { ...state, showProfileIncomplete: action.payload };
    case 'SET_SHOW_VERIFICATION_BANNER':
      return { ...state, showNotVerifiedBanner: action.payload };
    case 'DISMISS_VERIFICATION_BANNER':
      return { ...state, hasDismissedVerifictionBanner: true };
    case 'BOOT':
      return { ...state, hasDismissedVerifictionBanner: false };
    case 'LOG_OUT':
      return initialState;
    default:
      return state;
  }
};

export const getShowProfileIncomplete = (state?: Partial<RootState>) =>
  Boolean(state?.identity ? state.identity.showProfileIncomplete : true);

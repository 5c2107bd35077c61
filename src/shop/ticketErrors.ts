import { useSyncExternalStore } from 'react';
import { isLoggedIn } from '@/account/keychain';
import { createListeners } from '@/utils/createListeners';

/** A failed activation, or the reason for a failed purchase. */
type Failure = 'activation' | { purchase: string };

let failure: Failure | undefined;
const listeners = createListeners();
const getFailure = () => failure;

/**
 * Shows the error on any screen, since the card that has caused it may be unmounted. Without an argument it is
 * removed.
 */
export const reportTicketError = (next?: Failure) => {
  // A traveller who was signed out by the error gets another message.
  failure = isLoggedIn() ? next : undefined;
  listeners.call();
};

export const useTicketError = () => useSyncExternalStore(listeners.add, getFailure, getFailure);

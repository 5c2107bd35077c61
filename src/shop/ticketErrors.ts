import { useSyncExternalStore } from 'react';
import { isLoggedIn } from '@/account/keychain';
import { createListeners } from '@/utils/createListeners';

/** A ticket that could not be activated, or the reason why one could not be bought. */
type Failure = 'activation' | { purchase: string };

let failure: Failure | undefined;
const listeners = createListeners();
const getFailure = () => failure;

/**
 * Has it told wherever the traveller is by now. The card where it began may be gone: without a network the lists go,
 * and whoever waits for an answer walks on. Without a failure nothing is told any longer.
 */
export const reportTicketError = (next?: Failure) => {
  // Who was signed out by it reads that instead.
  failure = isLoggedIn() ? next : undefined;
  listeners.call();
};

export const useTicketError = () => useSyncExternalStore(listeners.add, getFailure, getFailure);

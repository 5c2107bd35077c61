import { useRef, useState } from 'react';
import { isLoggedIn } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import { ProfileResultDocument, useDeleteProfileMutation } from '@/backend/graphqlOperations';
import { containsErrorCode, isLoginRefused } from '@/backend/graphqlErrorCodes';
import { isRefusal } from '@/backend/isRefusal';
import { dialogClosed } from '@/shared/dialogClosed';
import { deviceSelectors } from '@/store/device';
import { getState } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { forgetWalletOf } from '@/tolvia/forgetWallet';
import { isPurchaseAwaited } from '@/transactions/transact';
import { createLogger } from '@/utils/logger';

const logger = createLogger('Account deletion');

/** An account can't be deleted while it has valid tickets, or while one that is being paid may still come. */
export type Failure = 'active_contracts' | 'awaited_purchase' | 'unknown';

/**
 * Checks when there was no clear answer: the server rejects the login of a deleted account. Another request may have
 * found that out already, which signs out and ends the deletion's request.
 */
const isAccountGone = async () =>
  !isLoggedIn() ||
  getApolloClient()
    .query({
      query: ProfileResultDocument,
      fetchPolicy: 'no-cache',
      context: { isRefusalExpected: true },
    })
    .then(() => false, isLoginRefused);

/** False if travellers have signed out themselves meanwhile: then the deletion may not have reached the server. */
const isCertain = () =>
  isLoggedIn() || /_ERROR_40[13]$/.test(deviceSelectors.getLatestLogoutReason(getState()) ?? '');

const ownWalletId = () =>
  getApolloClient().readQuery({ query: ProfileResultDocument })?.profile?.galtiroWalletId;

/** The deletion of the account, with its error. */
export const useDeletion = (signOut: () => Promise<void>) => {
  const [isAsked, setAsked] = useState(false);
  const [failure, setFailure] = useState<Failure>();
  const [deleteProfile] = useDeleteProfileMutation({ fetchPolicy: 'no-cache' });
  const isRunning = useRef(false);

  const run = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    const walletId = ownWalletId();
    try {
      await dialogClosed();
      void logEvent('PRESS_ACCOUNT_DELETE');
      if (isPurchaseAwaited()) {
        setFailure('awaited_purchase');
        return;
      }
      // Any answer without an error means that it was deleted.
      await deleteProfile().catch(async error => {
        if (isRefusal(error) || !(await isAccountGone())) throw error;
      });
    } catch (error) {
      logger.warn('The account was not deleted', error);
      setFailure(containsErrorCode(error, 'CUSTOMER_HAS_ACTIVE_CONTRACTS') ? 'active_contracts' : 'unknown');
      return;
    } finally {
      isRunning.current = false;
    }
    const mayForget = isCertain();
    await signOut();
    if (mayForget) await forgetWalletOf(walletId);
  };

  return {
    isAsked,
    failure,
    ask: () => setAsked(true),
    stopAsking: () => setAsked(false),
    confirm: () => {
      setAsked(false);
      void run();
    },
    dismiss: () => setFailure(undefined),
    retry: () => {
      setFailure(undefined);
      void run();
    },
  };
};

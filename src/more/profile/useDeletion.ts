import { useRef, useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { ProfileResultDocument, useDeleteProfileMutation } from '@/backend/graphqlOperations';
import { containsErrorCode, isLoginRefused } from '@/backend/graphqlErrorCodes';
import { isNetworkError } from '@/backend/isNetworkError';
import { dialogClosed } from '@/shared/dialogClosed';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';

const logger = createLogger('Account deletion');

/** Tickets stand in the way of a deletion; everything else may pass. */
export type Failure = 'active_contracts' | 'unknown';

/** After a lost answer: nobody is let in any more to an account that is gone. */
const isAccountGone = () =>
  getApolloClient()
    .query({
      query: ProfileResultDocument,
      fetchPolicy: 'no-cache',
      context: { isRefusalExpected: true },
    })
    .then(() => false, isLoginRefused);

/** From the question to the end of the account. */
export const useDeletion = (signOut: () => Promise<void>) => {
  const [isAsked, setAsked] = useState(false);
  const [failure, setFailure] = useState<Failure>();
  const [deleteProfile] = useDeleteProfileMutation({ fetchPolicy: 'no-cache' });
  const isRunning = useRef(false);

  const run = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await dialogClosed();
      void logEvent('PRESS_ACCOUNT_DELETE');
      // Done is what is not refused, whatever the answer holds.
      await deleteProfile().catch(async error => {
        if (!isNetworkError(error) || !(await isAccountGone())) throw error;
      });
    } catch (error) {
      logger.warn('The account was not deleted', error);
      setFailure(containsErrorCode(error, 'CUSTOMER_HAS_ACTIVE_CONTRACTS') ? 'active_contracts' : 'unknown');
      return;
    } finally {
      isRunning.current = false;
    }
    await signOut();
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

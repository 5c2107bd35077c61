import { useState } from 'react';
import { useUnlinkSubscriptionMutation, type PivexCarrier } from '@/backend/graphqlOperations';
import { logEvent } from '@/telemetry/analytics';
import { wait } from '@/utils/wait';
import { useCardLists } from '../useCardLists';

/** In milliseconds, until the previous dialog has closed. */
const BETWEEN_DIALOGS = 500;

interface Given {
  card: Pick<PivexCarrier, 'id' | 'travelPassUuid'>;
  onSuccess: () => void;
  /** Called if unlinking has failed. */
  onFailure: () => void;
}

export const useUnlink = ({ card, onSuccess, onFailure }: Given) => {
  const [mutate] = useUnlinkSubscriptionMutation({ refetchQueries: useCardLists() });
  const [isBusy, setBusy] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  const unlink = async () => {
    setBusy(true);
    if (hasFailed) {
      setFailed(false);
      await wait(BETWEEN_DIALOGS);
    }
    const { id: cardId, travelPassUuid } = card;
    try {
      await mutate({ variables: { input: { travelPassUuid } } });
      void logEvent('UNLINK_PIVEX_SUCCESS', { cardId });
      setBusy(false);
      onSuccess();
    } catch {
      void logEvent('UNLINK_PIVEX_FAILURE', { cardId });
      setBusy(false);
      onFailure();
      await wait(BETWEEN_DIALOGS);
      setFailed(true);
    }
  };
  return { unlink, isBusy, hasFailed, forgetFailure: () => setFailed(false) };
};

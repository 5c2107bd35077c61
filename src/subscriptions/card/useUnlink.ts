import { useState } from 'react';
import { useUnlinkSubscriptionMutation, type PivexCarrier } from '@/backend/graphqlOperations';
import { dialogClosed } from '@/shared/dialogClosed';
import { logEvent } from '@/telemetry/analytics';
import { useCardLists } from '../useCardLists';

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
      await dialogClosed();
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
      await dialogClosed();
      setFailed(true);
    }
  };
  return { unlink, isBusy, hasFailed, forgetFailure: () => setFailed(false) };
};

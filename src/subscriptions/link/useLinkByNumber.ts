import { useState } from 'react';
import { getFirstErrorCode } from '@/backend/graphqlErrorCodes';
import { useLinkSubscriptionMutation } from '@/backend/graphqlOperations';
import { logEvent } from '@/telemetry/analytics';
import { format } from '@/utils/dateUtils';
import { useCardLists } from '../useCardLists';
import { isComplete, numberOf, type CardForm } from './cardNumbers';
import { wayOnFrom } from './refusals';
import { useLinkedCard } from './useLinkedCard';

interface Given {
  onMoreNeeded: () => void;
  onReadingNeeded: () => Promise<void>;
}

/** Links a card by the form's data, and returns the reason if that is refused. */
export const useLinkByNumber = ({ onMoreNeeded, onReadingNeeded }: Given) => {
  const [mutate, { loading }] = useLinkSubscriptionMutation({ refetchQueries: useCardLists() });
  const goOn = useLinkedCard();
  const [errorCode, setErrorCode] = useState<string>();
  const [isRefused, setRefused] = useState(false);

  const link = async (form: CardForm) => {
    if (!isComplete(form)) return;
    const birthDate = format(form.birthDate!, 'yyyy-MM-dd');
    try {
      await mutate({ variables: { input: { birthDate, pivex: numberOf(form) } } });
    } catch (error) {
      const code = getFirstErrorCode(error);
      const wayOn = wayOnFrom(code, form.isLong);
      if (wayOn === 'more digits') {
        void logEvent('LINK_PIVEX_MORE_INFO_NEEDED');
        onMoreNeeded();
      } else if (wayOn === 'read the card') {
        void logEvent('LINK_PIVEX_NRN_NEEDED');
        await onReadingNeeded();
      } else {
        void logEvent('LINK_PIVEX_FAILURE', { errorCode: code });
        setErrorCode(code);
        setRefused(true);
      }
      return;
    }
    goOn();
  };
  return { link, isLinking: loading, errorCode, isRefused, forgetRefusal: () => setRefused(false) };
};

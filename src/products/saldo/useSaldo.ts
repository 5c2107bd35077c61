import { useRef, useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { SaldoDocument, type Saldo } from '@/backend/graphqlOperations';
import { productsActions } from '@/shop/store';
import { useAppDispatch } from '@/store/hooks';
import { getPropertyForLanguage, t } from '@/utils/translate';

/** In milliseconds. The card is added to the recent ones after the answer is visible. */
const REMEMBERED_AFTER = 500;

const ask = async (cardNumber: string) => {
  try {
    const query = { query: SaldoDocument, variables: { input: { cardNumber } } };
    return (await getApolloClient().query({ ...query, fetchPolicy: 'no-cache' })).data;
  } catch {
    return undefined;
  }
};

/** Fetches the balance of a ticket card. The last answer stays until the next one or an error. */
export const useSaldo = () => {
  const dispatch = useAppDispatch();
  const [answer, setAnswer] = useState<Saldo>();
  const [error, setError] = useState('');
  const [isChecking, setChecking] = useState(false);
  const latest = useRef(0);

  const check = async (text: string) => {
    const wanted = text.replace(/\s/g, '');
    if (!wanted) return;
    latest.current += 1;
    const run = latest.current;
    setChecking(true);
    const data = await ask(wanted);
    if (run !== latest.current) return;
    setChecking(false);

    const { cardNumber, errorMessage } = data?.saldo ?? {};
    if (data?.saldo) setAnswer(data.saldo);
    if (cardNumber) {
      const remember = () => dispatch(productsActions.setMostRecentSaldoCheckerCardNumber(cardNumber));
      setTimeout(remember, REMEMBERED_AFTER);
    }
    if (errorMessage) setError(getPropertyForLanguage(errorMessage) || t('saldo_checker_general_error'));
    else setError(data ? '' : t('saldo_checker_general_error'));
  };

  const isGood = answer?.cardNumber && !answer.errorMessage && !error;
  return { check, isChecking, error, setError, result: isGood ? answer : undefined };
};

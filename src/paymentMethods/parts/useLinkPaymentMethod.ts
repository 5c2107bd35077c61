import { useState } from 'react';
import { getFreshAccessToken } from '@/account/keychain';
import { LINK_PAYMENT_METHOD_ORDER } from '@/adyen/api';
import { PaymentError } from '@/adyen/errors';
import { payAlone } from '@/adyen/payAlone';
import { getLastUsedPaymentMethod, startPayment } from '@/adyen/startPayment';
import { useForeground } from '@/adyen/useForeground';
import { getApolloClient } from '@/backend/apollo';
import { StoredPaymentMethodsResultDocument } from '@/backend/graphqlOperations';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { untilAnswered } from '@/utils/untilAnswered';

const readMethods = async () => {
  const { data } = await getApolloClient().query({
    query: StoredPaymentMethodsResultDocument,
    fetchPolicy: 'network-only',
  });
  return data.storedPaymentMethods?.storedPaymentMethods?.map(({ id }) => id) ?? [];
};

/** Checks whether there is a new method. */
const isLinked = async (before?: string[]) => {
  if (!before) return false;
  const after = await untilAnswered(readMethods);
  return Boolean(after?.some(id => !before.includes(id)));
};

const pay = async () => {
  const before = readMethods().catch(() => undefined);
  /** Whether the method may have been linked in spite of an error. */
  let isUnclear = false;
  const end = () => void (isUnclear = false);
  const sending = { begin: () => void (isUnclear = true), refuse: end, cancel: end };
  await startPayment({
    orderId: LINK_PAYMENT_METHOD_ORDER,
    // Even if the screen mentions a small verification payment.
    amount: 0,
    storePaymentMethod: true,
    sending,
  }).catch(async error => {
    if (!isUnclear || !(await isLinked(await before))) throw error;
  });
};

const link = async () => {
  try {
    await pay();
    void logEvent('LINK_PAYMENT_METHOD_SUCCESS', { paymentMethod: getLastUsedPaymentMethod() });
  } catch (error) {
    const { name, message, refusalReasonCode = '-1' } = error as Error & { refusalReasonCode?: string };
    if (name === 'PaymentCancelledError') throw error;
    void logEvent('LINK_PAYMENT_METHOD_FAIL', {
      refusalReasonCode,
      errorName: name,
      errorMessage: message,
      paymentMethod: getLastUsedPaymentMethod(),
    });
    throw name === 'PaymentError' ? error : new PaymentError(t('adyen_refusal_modal_generic_description'));
  }
};

/** Links a payment method at the payment provider, without a purchase. */
export const useLinkPaymentMethod = () => {
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  useForeground(loading, 1000);

  const linkPaymentMethod = () =>
    payAlone(async () => {
      setError(false);
      setLoading(true);
      try {
        // The last attempt may have failed because of an expired token.
        if (error) await getFreshAccessToken();
        await link();
      } catch (failure) {
        setError(true);
        throw failure;
      } finally {
        setLoading(false);
      }
    });

  return { linkPaymentMethod, loading, error };
};

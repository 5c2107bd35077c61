import { useState } from 'react';
import { getFreshAccessToken } from '@/account/keychain';
import { LINK_PAYMENT_METHOD_ORDER } from '@/adyen/api';
import { PaymentError } from '@/adyen/errors';
import { payAlone } from '@/adyen/payAlone';
import { getLastUsedPaymentMethod, startPayment } from '@/adyen/startPayment';
import { useForeground } from '@/adyen/useForeground';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';

const link = async () => {
  try {
    // Amount 0, even if the screen mentions a small verification payment.
    await startPayment(LINK_PAYMENT_METHOD_ORDER, 0, { storePaymentMethod: true });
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

import { useState } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import {
  BoughtProductsDocument,
  ConsumeVoucherByCodeDocument,
  ValidateVoucherByCodeDocument,
  type Voucher,
} from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { useProfile } from '@/profile/useProfile';
import { dialogClosed } from '@/shared/dialogClosed';
import { preferencesActions } from '@/store/preferences';
import { dispatch } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { heldBoughtIds, renewLists } from '@/transactions/ticketLists';
import { transact } from '@/transactions/transact';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { wait } from '@/utils/wait';
import { usePurchaseRequirements, type CachedProfile } from '../purchaseRequirements';
import { getSanitizedVoucherCode } from './code';

const logger = createLogger('VoucherCard');

const check = async (code: string) => {
  const { data } = await getApolloClient().query({
    query: ValidateVoucherByCodeDocument,
    variables: { input: { code } },
    fetchPolicy: 'no-cache',
  });
  if (!data?.validateVoucherByCode) throw new Error('Unknown error');
  return data.validateVoucherByCode;
};

/** Redeems the code. */
const consume = ({ id, code }: Voucher) =>
  transact({ kind: 'voucher', thing: id }, async ({ begin }) => {
    await renewLists();
    begin({ before: heldBoughtIds() });
    await getApolloClient().mutate({
      mutation: ConsumeVoucherByCodeDocument,
      variables: { input: { code: code! } },
      refetchQueries: [{ query: BoughtProductsDocument }],
    });
  });

/** The steps from a typed code to its ticket: login, checking the code, the traveller's confirmation, redeeming. */
export const useVoucher = () => {
  const isLoggedIn = useLoggedIn();
  const { data, loading: isProfileLoading } = useProfile();
  const completeSteps = usePurchaseRequirements();
  const navigate = useNavigate();
  const { presentNotification } = useNotificationManager();
  /** True until the last question is answered, so that only one code is processed at a time. */
  const [isBusy, setBusy] = useState(false);
  const [voucher, setVoucher] = useState<Voucher>();
  const [error, setError] = useState<unknown>();
  const [shown, setShown] = useState<'login' | 'profile'>();

  const validate = async (code: string) => {
    setBusy(true);
    setError(undefined);
    logger.debug('validating voucher');
    try {
      setVoucher(await check(code));
    } catch (failure) {
      logger.error('error validating voucher', failure);
      setError(failure);
      setBusy(false);
    }
  };

  const goOn = (text: string, profile?: CachedProfile | null) =>
    completeSteps(profile ?? data?.profile, () => void validate(getSanitizedVoucherCode(text)));

  const submit = (text: string) => {
    if (isBusy) return;
    if (isLoggedIn) goOn(text);
    else {
      logger.debug('user is not logged in, showing login dialog');
      setShown('login');
    }
  };

  const afterDialog = async (next: () => void) => {
    setShown(undefined);
    await dialogClosed();
    next();
  };

  const redeem = async (given: Voucher) => {
    const { code, campaignCode } = given;
    setVoucher(undefined);
    try {
      const { is } = await consume(given);
      if (is === 'declined') {
        setBusy(false);
        return;
      }
      if (is === 'confirmed')
        void logEvent('REDEEM_VOUCHER_SUCCESS', { voucherCode: code, campaign: campaignCode });
      dispatch(preferencesActions.setCurrentProductsTab('products'));
      await wait(1000);
      navigate(Screens.MY_PRODUCTS);
      if (is === 'confirmed')
        presentNotification({
          title: t('voucher_card_notification_title'),
          message: t('voucher_card_notification_message'),
        });
    } catch (failure) {
      // Without the code itself, which may still be valid.
      void logEvent('REDEEM_VOUCHER_FAILURE', { campaign: campaignCode });
      setError(failure);
    }
    setBusy(false);
  };

  return {
    submit,
    isBusy,
    isProfileLoading,
    error,
    forgetError: () => setError(undefined),
    voucher,
    redeem: () => voucher && void redeem(voucher),
    decline: () => {
      setVoucher(undefined);
      setBusy(false);
    },
    shown,
    setShown,
    /** Continues with the text that is now in the field. */
    loggedIn: (text: string, profile: CachedProfile) => void afterDialog(() => goOn(text, profile)),
    missProfile: () => void afterDialog(() => setShown('profile')),
  };
};

export type VoucherRun = ReturnType<typeof useVoucher>;

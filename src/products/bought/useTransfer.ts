import { useState } from 'react';
import {
  BoughtProductsDocument,
  useGenerateVoucherMutation,
  useRevokeVoucherMutation,
  type BoughtProduct,
} from '@/backend/graphqlOperations';
import { share } from '@/device/share';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { dialogClosed } from '@/shared/dialogClosed';
import { logEvent } from '@/telemetry/analytics';
import { askForLists } from '@/transactions/ticketLists';
import { getPropertyForLanguage, t } from '@/utils/translate';

const refetchQueries = [{ query: BoughtProductsDocument }];

type Step = 'offer' | 'withdraw' | 'received';

/** Passes on a ticket: the server creates a code, which the traveller shares. */
export const useTransfer = (ticket: BoughtProduct) => {
  const { id, transferCode, productInfo } = ticket;
  const [step, setStep] = useState<Step>();
  const [transferError, setTransferError] = useState<unknown>();
  const [revokeError, setRevokeError] = useState<unknown>();
  const [generate, { loading: isSharing }] = useGenerateVoucherMutation({ refetchQueries });
  const [revoke, { loading: isRevoking }] = useRevokeVoucherMutation({ refetchQueries });
  const { presentMessage } = useNotificationManager();
  const log = (event: string) => void logEvent(event, { uuid: id, sku: productInfo?.id });

  const send = async (message: string) => {
    try {
      log((await share({ message })) === 'dismissed' ? 'SHARE_TICKET_DISMISSED' : 'SHARE_TICKET_SHARED');
    } catch {
      // The code exists anyway, and can be shared again.
    }
  };

  const passOn = async () => {
    const isFirst = !transferCode;
    log(isFirst ? 'PRESS_SHARE_TICKET' : 'PRESS_SHARE_TICKET_RESEND');
    try {
      const { data } = await generate({ variables: { input: { id } } });
      log(isFirst ? 'SHARE_TICKET_SUCCESS' : 'SHARE_TICKET_RESEND_SUCCESS');
      setStep(undefined);
      await dialogClosed();
      await send(getPropertyForLanguage(data?.generateVoucher?.description) || '');
    } catch (error) {
      log('SHARE_TICKET_FAILURE');
      setStep(undefined);
      await dialogClosed();
      setTransferError(error);
      return;
    }
    if (!isFirst) return;
    presentMessage({
      id: 'SHARE_TICKET_SUCCESS',
      title: t('transfer_product_success_notification_title'),
      message: t('transfer_product_success_notification'),
    });
  };

  const withdraw = async () => {
    setStep(undefined);
    if (!transferCode) return;
    try {
      await revoke({ variables: { input: { id } } });
      log('SHARE_TICKET_CANCEL_SUCCESS');
    } catch (error) {
      log('SHARE_TICKET_CANCEL_ERROR');
      await dialogClosed();
      setRevokeError(error);
    }
  };

  return {
    step,
    setStep,
    log,
    passOn: () => void passOn(),
    withdraw: () => void withdraw(),
    isSharing,
    isRevoking,
    transferError,
    revokeError,
    forgetErrors: () => {
      setTransferError(undefined);
      setRevokeError(undefined);
      // The list may be outdated: somebody may have redeemed the code.
      void askForLists();
    },
  };
};

export type Transfer = ReturnType<typeof useTransfer>;

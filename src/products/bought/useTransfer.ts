import { useState } from 'react';
import { isPast } from 'date-fns';
import { getApolloClient } from '@/backend/apollo';
import {
  BoughtProductsDocument,
  useGenerateVoucherMutation,
  useRevokeVoucherMutation,
  type BoughtProduct,
} from '@/backend/graphqlOperations';
import { isRefusal } from '@/backend/isRefusal';
import { showAlert } from '@/device/alert';
import { share } from '@/device/share';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { dialogClosed } from '@/shared/dialogClosed';
import { logEvent } from '@/telemetry/analytics';
import type { TicketLists } from '@/transactions/outcome';
import { askForLists, renewLists } from '@/transactions/ticketLists';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { untilAnswered } from '@/utils/untilAnswered';

const refetchQueries = [{ query: BoughtProductsDocument }];

type Step = 'offer' | 'withdraw' | 'received';

/** Checks whether a ticket has a code when there was no clear answer; undefined if that is unknown. */
const hasCode = async (ticketId: string) => {
  const { data } = await getApolloClient().query({
    query: BoughtProductsDocument,
    fetchPolicy: 'network-only',
  });
  return data.boughtProducts?.find(({ id }) => id === ticketId)?.isInTransfer;
};

/** Whether somebody has redeemed the ticket's code. Then the ticket is no longer listed, like one that has expired. */
const isRedeemed = async ({ id, transferCode, expires }: BoughtProduct) => {
  if (!transferCode || (expires && isPast(expires))) return false;
  const { bought } = await askForLists().catch((): TicketLists => ({}));
  return Boolean(bought) && !bought?.some(ticket => ticket.id === id);
};

/** By the system, since the ticket's card has gone. */
const tellRedeemed = () => showAlert(t('ticket_history_passed_on_label'), t('transfer_product_redeemed'));

/** Passes on a ticket: the server creates a code, which the traveller shares. */
export const useTransfer = (ticket: BoughtProduct) => {
  const { id, transferCode, productInfo } = ticket;
  const [step, setStep] = useState<Step>();
  const [transferError, setTransferError] = useState<unknown>();
  const [revokeError, setRevokeError] = useState<unknown>();
  const [isSharing, setSharing] = useState(false);
  const [isRevoking, setRevoking] = useState(false);
  const [generate] = useGenerateVoucherMutation({ refetchQueries });
  const [revoke] = useRevokeVoucherMutation({ refetchQueries });
  const { presentMessage } = useNotificationManager();
  const log = (event: string) => void logEvent(event, { uuid: id, sku: productInfo?.id });

  const send = async (message: string) => {
    try {
      log((await share({ message })) === 'dismissed' ? 'SHARE_TICKET_DISMISSED' : 'SHARE_TICKET_SHARED');
    } catch {
      // The code exists anyway, and can be shared again.
    }
  };

  const createCode = async () => {
    const ask = () => generate({ variables: { input: { id } } });
    setSharing(true);
    try {
      await renewLists();
      return await ask().catch(async error => {
        if (isRefusal(error) || !(await untilAnswered(() => hasCode(id)))) throw error;
        // The server returns the same code again.
        return ask();
      });
    } finally {
      setSharing(false);
    }
  };

  const passOn = async () => {
    const isFirst = !transferCode;
    log(isFirst ? 'PRESS_SHARE_TICKET' : 'PRESS_SHARE_TICKET_RESEND');
    try {
      const { data } = await createCode();
      log(isFirst ? 'SHARE_TICKET_SUCCESS' : 'SHARE_TICKET_RESEND_SUCCESS');
      setStep(undefined);
      await dialogClosed();
      await send(getPropertyForLanguage(data?.generateVoucher?.description) || '');
    } catch (error) {
      log('SHARE_TICKET_FAILURE');
      setStep(undefined);
      await dialogClosed();
      if (await isRedeemed(ticket)) tellRedeemed();
      else setTransferError(error);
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
    setRevoking(true);
    try {
      await renewLists();
      await revoke({ variables: { input: { id } } }).catch(async error => {
        if (isRefusal(error) || (await untilAnswered(() => hasCode(id))) !== false) throw error;
      });
      log('SHARE_TICKET_CANCEL_SUCCESS');
    } catch (error) {
      log('SHARE_TICKET_CANCEL_ERROR');
      await dialogClosed();
      if (await isRedeemed(ticket)) tellRedeemed();
      else setRevokeError(error);
    } finally {
      setRevoking(false);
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
      askForLists().catch(() => undefined);
    },
  };
};

export type Transfer = ReturnType<typeof useTransfer>;

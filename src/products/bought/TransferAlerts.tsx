import { containsErrorCode } from '@/backend/graphqlErrorCodes';
import { Alert } from '@/shared/Alert';
import { t, type TextKey } from '@/utils/translate';
import type { Transfer } from './useTransfer';

/** The reason for which a ticket can't be passed on. */
const refusalOf = (error: unknown): [title: TextKey, text: TextKey] => {
  const title = 'transfer_product_can_not_transfer_ticket_title';
  if (containsErrorCode(error, 'GENERATE_VOUCHER_CONTRACT_INCOMPLETE'))
    return [title, 'transfer_product_error_only_full_products'];
  if (containsErrorCode(error, 'GENERATE_VOUCHER_CONTRACT_NOT_ALLOWED'))
    return [title, 'transfer_product_not_allowed_to_transfer_error'];
  return ['error_title', 'transfer_product_error'];
};

export const TransferAlerts = ({ transfer }: { transfer: Transfer }) => {
  const { step, setStep, withdraw, transferError, revokeError, forgetErrors } = transfer;
  const [title, text] = refusalOf(transferError);
  const close = () => setStep(undefined);
  return (
    <>
      <Alert
        visible={step === 'withdraw'}
        title={t('transfer_product_revoke_code')}
        description={t('transfer_product_revoke_code_message')}
        useMarkdownDescription
        cancelButtonText={t('cancel')}
        cancelButtonOnPress={close}
        actionButtonText={t('transfer_product_revoke_code_button')}
        actionButtonOnPress={withdraw}
      />
      <Alert
        visible={step === 'received'}
        title={t('transfer_product_can_not_transfer_ticket_title')}
        description={t('transfer_product_can_not_share_transfered_ticket_message')}
        cancelButtonText={t('close')}
        cancelButtonOnPress={close}
      />
      <Alert
        visible={Boolean(transferError)}
        title={t(title)}
        description={t(text)}
        cancelButtonText={t('close')}
        cancelButtonOnPress={forgetErrors}
      />
      <Alert
        visible={Boolean(revokeError)}
        title={t('error_title')}
        description={t('transfer_product_revoke_error')}
        cancelButtonText={t('close')}
        cancelButtonOnPress={forgetErrors}
      />
    </>
  );
};

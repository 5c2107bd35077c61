import { Alert } from '@/shared/Alert';
import { Text } from '@/shared/Text';
import { reportTicketError, useTicketError } from '@/shop/ticketErrors';
import { t } from '@/utils/translate';
import { FailureAlert } from './FailureAlert';

const forget = () => reportTicketError();

const PurchaseAlert = ({ reason }: { reason?: string }) => (
  <Alert
    visible={Boolean(reason)}
    title={t('adyen_refusal_modal_title')}
    description={reason}
    cancelButtonOnPress={forget}
    actionButtonText={t('adyen_refusal_modal_generic_single_cta')}
    actionButtonOnPress={forget}
  >
    {reason !== t('too_much_tickets_today_error') && (
      <Text large light>
        {t('buy_ticket_error_modal_extra_paragraph')}
      </Text>
    )}
  </Alert>
);

/** Reports on any screen that a ticket couldn't be activated or bought. */
export const TicketFailures = () => {
  const failure = useTicketError();
  return (
    <>
      <FailureAlert visible={failure === 'activation'} onClose={forget} />
      <PurchaseAlert reason={typeof failure === 'object' ? failure.purchase : undefined} />
    </>
  );
};

import { getConfig } from '@/config/remoteConfig';
import { getActivateTicketFailedInformationURL } from '@/config/remoteConfigGetters';
import { openURL } from '@/device/links';
import { Alert } from '@/shared/Alert';
import { Markdown } from '@/shared/Markdown';
import { Text } from '@/shared/Text';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';

const logger = createLogger('PurchasedTicket');

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Markdown: alternatives, such as a ticket by text message. */
  advice?: string;
}

/**
 * Shown when a ticket couldn't be activated or bought: the traveller may already be on the bus, so it suggests
 * alternatives.
 */
export const FailureAlert = ({
  visible,
  onClose,
  advice = t('activate_ticket_error_modal_paragraph2'),
}: Props) => {
  const explain = () => {
    onClose();
    openURL(getActivateTicketFailedInformationURL(getConfig())).catch(error =>
      logger.error('The explanation could not be opened', error),
    );
  };
  return (
    <Alert
      visible={visible}
      title={t('activate_ticket_error_modal_title')}
      secondaryButtonText={t('activate_ticket_error_modal_more_info_button')}
      secondaryButtonOnPress={explain}
      cancelButtonOnPress={onClose}
      actionButtonText={t('ok')}
      actionButtonOnPress={onClose}
    >
      <Text large light>
        {t('activate_ticket_error_modal_paragraph1')}
      </Text>
      <Markdown large light content={advice} />
    </Alert>
  );
};

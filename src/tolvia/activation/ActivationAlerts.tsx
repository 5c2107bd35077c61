import { getConfig } from '@/config/remoteConfig';
import { getActivateTicketFailedInformationURL } from '@/config/remoteConfigGetters';
import { openURL } from '@/device/links';
import { Alert } from '@/shared/Alert';
import { Markdown } from '@/shared/Markdown';
import { Text } from '@/shared/Text';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';

const logger = createLogger('TolviaProvider');

interface Props {
  alert?: 'failure' | 'zone';
  onClose: () => void;
}

/** The traveller stands on the bus without a valid ticket: these say why, and what else there is. */
export const ActivationAlerts = ({ alert, onClose }: Props) => {
  const explain = () => {
    onClose();
    openURL(getActivateTicketFailedInformationURL(getConfig())).catch(error =>
      logger.error('The explanation could not be opened', error),
    );
  };
  const common = {
    title: t('activate_ticket_error_modal_title'),
    cancelButtonOnPress: onClose,
    actionButtonText: t('ok'),
    actionButtonOnPress: onClose,
  };
  return (
    <>
      <Alert
        {...common}
        visible={alert === 'failure'}
        secondaryButtonText={t('activate_ticket_error_modal_more_info_button')}
        secondaryButtonOnPress={explain}
      >
        <Text large light>
          {t('activate_ticket_error_modal_paragraph1')}
        </Text>
        <Markdown large light content={t('activate_ticket_error_modal_paragraph2_markdown')} />
      </Alert>
      <Alert {...common} visible={alert === 'zone'}>
        <Text large light>
          {t('activate_ticket_zone_error_paragraph_1')}
        </Text>
        <Markdown large light content={t('activate_ticket_zone_error_paragraph_2')} />
      </Alert>
    </>
  );
};

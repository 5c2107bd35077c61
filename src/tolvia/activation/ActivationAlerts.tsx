import { FailureAlert } from '@/products/FailureAlert';
import { Alert } from '@/shared/Alert';
import { Markdown } from '@/shared/Markdown';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  alert?: 'failure' | 'zone';
  onClose: () => void;
}

/** Explains why the ticket couldn't be activated, and suggests alternatives. */
export const ActivationAlerts = ({ alert, onClose }: Props) => (
  <>
    <FailureAlert
      visible={alert === 'failure'}
      onClose={onClose}
      advice={t('activate_ticket_error_modal_paragraph2_markdown')}
    />
    <Alert
      visible={alert === 'zone'}
      title={t('activate_ticket_error_modal_title')}
      cancelButtonOnPress={onClose}
      actionButtonText={t('ok')}
      actionButtonOnPress={onClose}
    >
      <Text large light>
        {t('activate_ticket_zone_error_paragraph_1')}
      </Text>
      <Markdown large light content={t('activate_ticket_zone_error_paragraph_2')} />
    </Alert>
  </>
);

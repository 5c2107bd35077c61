import { Alert } from '@/shared/Alert';
import { t } from '@/utils/translate';

interface Props {
  visible: boolean;
  onClose: () => void;
}

export const BoardingFailure = ({ visible, onClose }: Props) => (
  <Alert
    visible={visible}
    title={t('error_title')}
    description={t('digital_travel_register_fail_description')}
    actionButtonText={t('ok')}
    actionButtonOnPress={onClose}
    cancelButtonOnPress={onClose}
  />
);

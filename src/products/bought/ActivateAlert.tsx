import { Alert } from '@/shared/Alert';
import { t } from '@/utils/translate';

interface Props {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

export const ActivateAlert = ({ visible, onClose, onConfirm }: Props) => (
  <Alert
    visible={visible}
    title={t('activate_modal_title')}
    description={t('activate_modal_description')}
    cancelButtonText={t('cancel')}
    cancelButtonOnPress={onClose}
    actionButtonText={t('activate_modal_button')}
    actionButtonOnPress={onConfirm}
  />
);

import { Alert } from '@/shared/Alert';
import { t } from '@/utils/translate';

interface Props {
  visible: boolean;
  onClose: () => void;
  onTryAgain: () => void;
}

/** Shown when the position is allowed but could not be found. */
export const NotFoundAlert = ({ visible, onClose, onTryAgain }: Props) => (
  <Alert
    visible={visible}
    title={t('error_title')}
    description={t('error_no_location_found')}
    cancelButtonText={t('cancel')}
    cancelButtonOnPress={onClose}
    actionButtonText={t('try_again')}
    actionButtonOnPress={() => {
      onClose();
      onTryAgain();
    }}
  />
);

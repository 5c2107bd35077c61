import { useState } from 'react';
import { Alert } from '@/shared/Alert';
import { t } from '@/utils/translate';
import { resetApp } from './resetApp';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/** Stays open until the app restarts, so that nothing else can be changed. */
export const ResetAlert = ({ visible, onClose }: Props) => {
  const [isRunning, setRunning] = useState(false);
  const reset = () => {
    if (isRunning) return;
    setRunning(true);
    void resetApp();
  };
  return (
    <Alert
      visible={visible}
      title={t('reset_app_confirmation_title')}
      description={t('reset_app_confirmation_message')}
      cancelButtonText={isRunning ? undefined : t('cancel')}
      cancelButtonOnPress={isRunning ? undefined : onClose}
      forceAccept={isRunning}
      actionButtonText={t('reset_app_confirmation_reset_button')}
      actionButtonOnPress={reset}
      loading={isRunning}
    />
  );
};

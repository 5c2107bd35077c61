import { useEffect } from 'react';
import { finishLogin } from '@/account/useLogin';
import { showSystemAlert } from '@/shared/showSystemAlert';
import { t } from '@/utils/translate';

/** Finishes a login if the system has ended the app while the login page was open. */
export const InterruptedLoginEffect = () => {
  useEffect(() => {
    void finishLogin().then(isFinished => {
      if (!isFinished) showSystemAlert(t('error_title'), t('error_description_unknown'));
    });
  }, []);
  return null;
};

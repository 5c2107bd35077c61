import { useProfile } from '@/profile/useProfile';
import { Alert } from '@/shared/Alert';
import { t } from '@/utils/translate';

interface Props {
  visible: boolean;
  onVisibleChange: (isVisible: boolean) => void;
}

/** Shown when the profile couldn't be loaded. "Try again" loads it; the traveller then repeats the action. */
export const ProfileAlert = ({ visible, onVisibleChange }: Props) => {
  const { refetch } = useProfile({ fetchPolicy: 'cache-only' });
  const retry = () => {
    onVisibleChange(false);
    refetch().catch(() => onVisibleChange(true));
  };
  return (
    <Alert
      visible={visible}
      title={t('error_title')}
      description={t('error_buy_tickets_profile_message')}
      cancelButtonText={t('cancel')}
      cancelButtonOnPress={() => onVisibleChange(false)}
      actionButtonText={t('try_again')}
      actionButtonOnPress={retry}
    />
  );
};

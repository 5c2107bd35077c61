import { useProfile } from '@/profile/useProfile';
import { Alert } from '@/shared/Alert';
import { t } from '@/utils/translate';

interface Props {
  visible: boolean;
  onVisibleChange: (isVisible: boolean) => void;
}

/** Nothing is known of the traveller's account. "Try again" fetches it; what needed it is then pressed anew. */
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

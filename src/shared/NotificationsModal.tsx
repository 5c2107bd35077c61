import { isIOS } from '@/store/deviceInfo';
import { requestNotificationsPermissions } from '@/store/devicePermissions';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';
import { BulletList } from './BulletList';
import { PermissionDialog } from './PermissionDialog';
import { Text } from './Text';

interface Props {
  isVisible: boolean;
  onCloseNotificationsModal: () => void;
  onNotificationOk: () => void;
  /** What the feature uses notifications for. */
  bullets?: string[];
}

/** Asks for the permission for notifications, or explains how to give it in the phone's settings. */
export const NotificationsModal = ({
  isVisible,
  onCloseNotificationsModal,
  onNotificationOk,
  bullets = [],
}: Props) => {
  const wasAsked = useAppSelector(preferencesSelectors.isNotificationPermissionPopupShown);
  const change = t(
    isIOS()
      ? 'notification_permission_modal_change_permission_bullet_ios'
      : 'notification_permission_modal_change_permission_bullet_android',
  );
  const texts = wasAsked ? [...bullets, change] : bullets;

  const request = async () => {
    if (await requestNotificationsPermissions()) onNotificationOk();
  };

  return (
    <PermissionDialog
      isVisible={isVisible}
      onClose={onCloseNotificationsModal}
      picture="notifications"
      title={t('notification_permission_modal_title')}
      buttonText={t(wasAsked ? 'open_settings' : 'give_notification_permission')}
      onPress={() => void request()}
    >
      {texts.length === 1 ? <Text light>{texts[0]}</Text> : <BulletList bullets={texts} />}
    </PermissionDialog>
  );
};

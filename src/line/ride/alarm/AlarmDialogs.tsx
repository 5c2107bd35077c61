import { Alert } from '@/shared/Alert';
import { LocationModal } from '@/shared/LocationModal';
import { NotificationsModal } from '@/shared/NotificationsModal';
import { t } from '@/utils/translate';
import type { AlarmQuestion } from './useStopAlarm';

interface Props {
  question?: AlarmQuestion;
  onReplace: () => void;
  onDismiss: () => void;
}

/** The dialogs close by themselves after the permission was given. */
const nothing = () => undefined;

export const AlarmDialogs = ({ question, onReplace, onDismiss }: Props) => (
  <>
    <Alert
      visible={question?.about === 'replacing'}
      title={t('follow_your_ride_override_stop_notification_title')}
      description={t('follow_your_ride_override_stop_notification_message')}
      cancelButtonText={t('cancel')}
      cancelButtonOnPress={onDismiss}
      actionButtonText={t('follow_your_ride_override_stop_notification_action_button')}
      actionButtonOnPress={onReplace}
    />
    <LocationModal
      permissionType="always"
      isVisible={question?.about === 'location'}
      onCloseLocationModal={onDismiss}
      onLocationOk={nothing}
      bullets={[t('location_permission_modal_bullet_generic_stop_notification')]}
    />
    <NotificationsModal
      isVisible={question?.about === 'notifications'}
      onCloseNotificationsModal={onDismiss}
      onNotificationOk={nothing}
      bullets={[t('notification_permission_modal_text_stop_notification')]}
    />
  </>
);

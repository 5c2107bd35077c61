import { Alert } from '@/shared/Alert';
import { requestNotificationsPermissions } from '@/store/devicePermissions';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import type { QuestionProps } from './NotificationConsentAlert';

const logger = createLogger('NotificationPermissionAlert');

/** The system only asks once; afterwards this opens its settings. */
export const NotificationPermissionAlert = ({ isVisible, onSuccess, onCancelPressed }: QuestionProps) => {
  const wasAsked = useAppSelector(preferencesSelectors.isNotificationPermissionPopupShown);
  const request = async () => {
    try {
      if (await requestNotificationsPermissions()) onSuccess();
    } catch (error) {
      logger.error('The permission could not be asked for', error);
    }
  };
  return (
    <Alert
      forceVisible
      visible={isVisible}
      title={t('personal_travel_information_notification_permission_alert_title')}
      description={t(
        wasAsked
          ? 'personal_travel_information_notification_permission_alert_body_to_settings'
          : 'personal_travel_information_notification_permission_alert_body_in_app',
      )}
      actionButtonText={t(
        wasAsked
          ? 'personal_travel_information_notification_permission_alert_confirm_to_settings'
          : 'personal_travel_information_notification_permission_alert_confirm_in_app',
      )}
      actionButtonOnPress={() => void request()}
      cancelButtonText={t('personal_travel_information_notification_permission_alert_decline')}
      cancelButtonOnPress={onCancelPressed}
    />
  );
};

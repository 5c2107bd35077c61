import { Alert } from '@/shared/Alert';
import { t } from '@/utils/translate';

export interface QuestionProps {
  isVisible: boolean;
  onSuccess: () => void;
  onCancelPressed: () => void;
}

export const NotificationConsentAlert = ({ isVisible, onSuccess, onCancelPressed }: QuestionProps) => (
  <Alert
    forceVisible
    visible={isVisible}
    title={t('personal_travel_information_notification_consent_alert_title')}
    description={t('personal_travel_information_notification_consent_alert_body')}
    actionButtonText={t('personal_travel_information_notification_consent_alert_confirm')}
    actionButtonOnPress={onSuccess}
    cancelButtonText={t('personal_travel_information_notification_consent_alert_decline')}
    cancelButtonOnPress={onCancelPressed}
  />
);

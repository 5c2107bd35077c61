import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { getActiveStopNotification } from '@/notifications/stopAlarm';
import { BottomBanner } from '@/shared/BottomBanner';
import { BellYellow } from '@/shared/moreIcons';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';

/** Opens the ride with the active stop alarm. */
export const ActiveStopNotificationBanner = () => {
  const navigate = useNavigate();
  const alarm = useAppSelector(getActiveStopNotification);
  if (!alarm) return null;
  const { tripId: rideId, vehicleNumber: vehicleId, lineId } = alarm;
  return (
    <BottomBanner
      pinToBottom={false}
      icon={<BellYellow large />}
      title={t('stop_notification_banner_title')}
      onPress={() => navigate(Screens.RIDE, { mode: 'follow_your_ride', rideId, vehicleId, lineId })}
    />
  );
};

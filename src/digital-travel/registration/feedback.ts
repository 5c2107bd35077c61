import type { TravelState } from '@/backend/graphqlOperations';
import { isEmulator } from '@/device/facts';
import { playHaptic } from '@/device/haptics';
import { announceForAccessibility, isScreenReaderEnabled } from '@/device/screenReader';
import { navigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import type { useNotificationManager } from '@/notifications/useNotificationManager';
import { playDigitalTravelBeep } from '@/shared/playDigitalTravelBeep';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { wait } from '@/utils/wait';
import { boardingCodeOf } from '../boardingCode';

export type Notifications = ReturnType<typeof useNotificationManager>;

/** Awaited before the screen changes, which would interrupt the screen reader. */
export const announceSuccess = async () => {
  if (!(await isScreenReaderEnabled())) return;
  announceForAccessibility(t('digital_travel_checkin_success_modal_title'));
  await wait(1000);
};

/** A notification that opens the boarding code. */
export const presentBoardingSuccess = (
  { presentNotification }: Notifications,
  state: TravelState,
  isStillWithoutVehicle: boolean,
) =>
  presentNotification({
    title: t(
      isStillWithoutVehicle
        ? 'digital_travel_scan_again_confirmation_title'
        : 'digital_travel_boarding_success_title',
    ),
    message: t(
      isStillWithoutVehicle
        ? 'digital_travel_scan_again_confirmation_message'
        : 'digital_travel_boarding_success_message',
    ),
    onPress: () => {
      void logEvent('PRESS_DIGITALTRAVEL_CHECK_IN_NOTIF');
      const code = boardingCodeOf(state);
      if (code) navigate(Screens.DIGITAL_TRAVEL_DETAILS, code);
    },
  });

export const giveSignal = () => {
  if (isEmulator()) return;
  playHaptic('notificationSuccess', { enableVibrateFallback: true });
  if (preferencesSelectors.isBeepOnCheckinEnabled(getState())) playDigitalTravelBeep();
};

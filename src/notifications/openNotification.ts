import { navigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { closeOverlays } from '@/shared/closeOverlays';
import { logEvent } from '@/telemetry/analytics';
import { DIGITAL_TRAVEL_REVISION_ID } from './ids';

/** The data of a notification, returned when it is tapped. */
export interface UserInfo {
  stopId?: string;
  type?: string;
  tripId?: string;
  vehicleNumber?: string;
  lineId?: string;
  id?: number | string;
  title?: string;
}

export const isRevision = ({ id }: UserInfo) => Number(id) === DIGITAL_TRAVEL_REVISION_ID;

export const openRevision = () => {
  void logEvent('PRESS_DT_REVISION_NOTIFICATION');
  closeOverlays(() =>
    navigate(Stacks.PRODUCTS, { screen: Screens.MY_PRODUCTS, params: { openRevision: true } }),
  );
};

/** Opens the screen that the notification is about, if there is one. */
export const openNotification = (info: UserInfo) => {
  const { stopId, type, tripId, vehicleNumber, lineId } = info;
  if (stopId) {
    void logEvent('PRESS_RECOMMENDATION_NOTIFICATION', { type: 'schrapping' });
    const params = { screen: Screens.STOP, params: { halteNummer: stopId } } as const;
    closeOverlays(() => navigate({ name: Stacks.STOP_MODAL, params }));
  } else if (type === 'stopNotification' && tripId && lineId) {
    void logEvent('FOLLOW_YOUR_RIDE_NOTIFICATION');
    const ride = { mode: 'follow_your_ride', rideId: tripId, vehicleId: vehicleNumber, lineId } as const;
    closeOverlays(() => navigate(Stacks.MORE, { screen: Screens.RIDE, params: ride }));
  } else if (isRevision(info)) openRevision();
};

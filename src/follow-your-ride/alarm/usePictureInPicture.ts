import { useContext, useEffect, useState } from 'react';
import { BluetoothContext } from '@/beacons/BluetoothContext';
import { findVehicle } from '@/beacons/useBeaconOf';
import * as pictureInPicture from '@/device/pictureInPicture';
import { getActiveStopNotification, type ActiveStopNotification } from '@/notifications/stopAlarm';
import { useAppSelector } from '@/store/hooks';
import { positionsOf } from './progress';

/** Without `visibleStop` the vehicle isn't in range. */
const showProgress = (alarm: ActiveStopNotification, visibleStop?: number) => {
  const positions = visibleStop === undefined ? undefined : positionsOf(alarm, visibleStop);
  if (!positions) return pictureInPicture.showBeaconLost();
  const { current, target } = positions;
  if (current >= target) return pictureInPicture.showDestinationReached();
  const nextStopName = alarm.pearlcord[current + 1]!.name;
  pictureInPicture.setData({ numberOfStops: target - current, nextStopName });
};

/**
 * Shows the followed ride in a picture-in-picture window while another app is open. Returns whether that window is
 * shown.
 */
export const usePictureInPicture = () => {
  const alarm = useAppSelector(getActiveStopNotification);
  const { beacons, isEnabled, isScanning } = useContext(BluetoothContext);
  const [isSmall, setSmall] = useState(false);
  useEffect(() => pictureInPicture.addPictureInPictureListener(setSmall), []);

  useEffect(() => {
    if (!alarm || alarm.forceGeolocation) {
      pictureInPicture.disablePictureInPictureMode();
      return;
    }
    const vehicle = isEnabled && isScanning ? findVehicle(beacons, alarm.vehicleNumber) : undefined;
    showProgress(alarm, vehicle?.visibleStop);
    pictureInPicture.enablePictureInPictureMode();
  }, [alarm, beacons, isEnabled, isScanning]);
  return isSmall;
};

import { useContext, useEffect, useState } from 'react';
import { BluetoothContext } from '@/beacons/BluetoothContext';
import { findVehicle } from '@/beacons/useBeaconOf';
import * as pictureInPicture from '@/device/pictureInPicture';
import { getActiveStopNotification } from '@/notifications/stopAlarm';
import { useAppSelector } from '@/store/hooks';
import { smallWindowOf, type SmallWindow } from './smallWindow';

const show = (content: SmallWindow) => {
  if (content === 'lost') pictureInPicture.showBeaconLost();
  else if (content === 'reached') pictureInPicture.showDestinationReached();
  else pictureInPicture.setData(content);
};

/**
 * Shows the followed ride in a picture-in-picture window while another app is open. Returns whether that window is
 * shown.
 */
export const useSmallWindow = () => {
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
    show(smallWindowOf(alarm, vehicle?.visibleStop));
    pictureInPicture.enablePictureInPictureMode();
  }, [alarm, beacons, isEnabled, isScanning]);
  return isSmall;
};

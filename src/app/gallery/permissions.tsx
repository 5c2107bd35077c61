import { useState } from 'react';
import { LocationModal } from '@/shared/LocationModal';
import { NotificationsModal } from '@/shared/NotificationsModal';
import type { Example } from '@/shared/Gallery';
import { Button } from '../SharedComponents';

const Location = () => {
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Button type="tertiary" text="Ask for the location" onPress={() => setVisible(true)} />
      <LocationModal
        isVisible={isVisible}
        bullets={['We wake you before your stop']}
        onCloseLocationModal={close}
        onLocationOk={close}
      />
    </>
  );
};

const Notifications = () => {
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Button type="tertiary" text="Ask for notifications" onPress={() => setVisible(true)} />
      <NotificationsModal
        isVisible={isVisible}
        bullets={['We tell you when it is time to leave']}
        onCloseNotificationsModal={close}
        onNotificationOk={close}
      />
    </>
  );
};

export const permissions: Example[] = [
  { name: 'Permissions', states: { location: <Location />, notifications: <Notifications /> } },
];

import { View } from 'react-native';
import { Button } from '@/shared/Button';
import type { Example } from '@/shared/Gallery';
import { InAppNotification } from './InAppNotification';
import { useNotificationManager } from './useNotificationManager';

const Notifications = () => {
  const { presentNotification, presentMessage } = useNotificationManager();
  const message = 'Line 4 to Watertoren leaves in 5 minutes from Stadsplein.';
  return (
    <View style={{ width: 360, height: 420, gap: 12, justifyContent: 'center', overflow: 'hidden' }}>
      <Button
        text="Notification"
        onPress={() => presentNotification({ title: "Hey, it's time to leave!", message })}
      />
      <Button
        text="Message"
        type="secondary"
        onPress={() => presentMessage({ message: 'The ticket was sent.' })}
      />
      <InAppNotification />
    </View>
  );
};

export const notificationExamples: Example[] = [
  { name: 'Notifications', states: { 'when pressed': <Notifications /> } },
];

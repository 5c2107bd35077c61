import { StyleSheet, View } from 'react-native';
import { requestToEnable } from '@/device/bluetooth';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { columnWith } from '@/shared/styleUtil';
import { t } from '@/utils/translate';
import { allowBluetooth } from '../scanning';

const styles = StyleSheet.create({
  room: { ...columnWith(24), flex: 1, justifyContent: 'center', padding: 24 },
});

/** The scan then starts by itself. */
const switchOn = async () => {
  if (await allowBluetooth()) await requestToEnable();
};

export const BluetoothOff = () => (
  <View style={styles.room}>
    <ErrorNotice
      error="follow-ride-bluetooth-disabled"
      showIcon={false}
      showRetryIcon
      fullWidth
      retriesOnReconnect={false}
      retry={() => void switchOn().catch(() => undefined)}
      retryAccessibilityHint={t('acc_follow_ride_bluetooth_disabled_try_again_button_hint')}
    />
  </View>
);

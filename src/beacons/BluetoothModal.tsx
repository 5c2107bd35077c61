import { StyleSheet } from 'react-native';
import { requestToEnable } from '@/device/bluetooth';
import { isEmulator } from '@/device/facts';
import { BulletList } from '@/shared/BulletList';
import { PermissionDialog } from '@/shared/PermissionDialog';
import { Text } from '@/shared/Text';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { t, type TextKey } from '@/utils/translate';
import { BLE, useIsBluetoothEnabled } from './BLE';
import { allowBluetooth } from './scanning';

interface Props {
  title: string;
  /** What the feature uses Bluetooth for. */
  bullets: TextKey[];
  isVisible: boolean;
  onCloseBluetoothModal: () => void;
  /** Called when Bluetooth is allowed and on. */
  onBluetoothOk: () => void;
}

const styles = StyleSheet.create({ help: { marginTop: 12 } });

/** Asks for the permission and for Bluetooth to be switched on. Afterwards the traveller continues with a press. */
export const BluetoothModal = ({
  title,
  bullets,
  isVisible,
  onCloseBluetoothModal,
  onBluetoothOk,
}: Props) => {
  const isEnabled = useIsBluetoothEnabled();
  const hasPermission = useAppSelector(preferencesSelectors.hasBluetoothPermission);

  const ask = async () => {
    if ((await allowBluetooth()) && BLE.isBluetoothEnabled()) onBluetoothOk();
  };
  const switchOn = () => requestToEnable();

  const isPermissionMissing = !hasPermission && !isEmulator();
  const isReady = isEnabled || isEmulator();
  const [buttonText, onPress]: [TextKey, () => void | Promise<void>] = isPermissionMissing
    ? ['give_bluetooth_permission', ask]
    : isReady
      ? ['bluetooth_modal_button_go_next', onBluetoothOk]
      : ['bluetooth_modal_button_ask_bluetooth', switchOn];
  return (
    <PermissionDialog
      isVisible={isVisible}
      onClose={onCloseBluetoothModal}
      picture="bluetooth"
      title={title}
      buttonText={t(buttonText)}
      onPress={() => void Promise.resolve(onPress()).catch(() => undefined)}
    >
      <BulletList bullets={bullets.map(key => t(key))} />
      {hasPermission && !isEnabled && (
        <Text light style={styles.help}>
          {t('bluetooth_permission_turn_on_and_off')}
        </Text>
      )}
    </PermissionDialog>
  );
};

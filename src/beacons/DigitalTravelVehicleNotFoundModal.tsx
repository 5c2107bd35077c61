import { StyleSheet } from 'react-native';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  isVisible: boolean;
  onConfirm: () => void;
  onCancel: () => void;
  loading?: boolean;
  onModalHide?: () => void;
}

const styles = StyleSheet.create({
  header: { padding: 16, paddingBottom: 8 },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  footer: { padding: 16, paddingTop: 8, gap: 8 },
});

/** Lets travellers board without choosing a vehicle if theirs isn't found. */
export const DigitalTravelVehicleNotFoundModal = ({
  isVisible,
  onConfirm,
  onCancel,
  loading = false,
  onModalHide,
}: Props) => (
  <Dialog visible={isVisible} onDialogClose={onCancel} onModalHide={onModalHide}>
    <Dialog.Header style={styles.header}>
      <Text XL bold accessibilityRole="header">
        {t('digital_travel_vehicle_not_found_modal_title')}
      </Text>
    </Dialog.Header>
    <Dialog.Content style={styles.content}>
      <PartialBoldText light content={t('digital_travel_vehicle_not_found_modal_description')} />
    </Dialog.Content>
    <Dialog.Footer style={styles.footer}>
      <Button
        text={t('digital_travel_vehicle_not_found_confirm_button')}
        loading={loading}
        onPress={onConfirm}
      />
      <Button
        type="secondary"
        text={t('digital_travel_vehicle_not_found_cancel_button')}
        onPress={onCancel}
      />
    </Dialog.Footer>
  </Dialog>
);

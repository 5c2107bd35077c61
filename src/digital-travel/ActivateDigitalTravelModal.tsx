import { StyleSheet, View } from 'react-native';
import { BulletList } from '@/shared/BulletList';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { Band } from '@/shared/dialogParts';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { ActivationPicture } from './activation/ActivationPicture';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  onNext: () => void;
}

const styles = StyleSheet.create({
  title: { padding: 16, paddingBottom: 0 },
  reasons: { padding: 16 },
  footer: { padding: 16, paddingTop: 0 },
});

/** Explains digital boarding before the traveller chooses a smart card. */
export const ActivateDigitalTravelModal = ({ isVisible, onClose, onNext }: Props) => (
  <Dialog visible={isVisible} allowHeaderBehindClose onDialogClose={onClose}>
    <Dialog.Header>
      <Band height={195} color="transparent">
        <ActivationPicture />
      </Band>
      <Text large bold accessibilityRole="header" style={styles.title}>
        {t('activate_digital_travel_modal_title')}
      </Text>
    </Dialog.Header>
    <Dialog.Content>
      <View style={styles.reasons}>
        <BulletList
          bullets={[t('activate_digital_travel_modal_bullet1'), t('activate_digital_travel_modal_bullet2')]}
        />
      </View>
    </Dialog.Content>
    <Dialog.Footer style={styles.footer}>
      <Button text={t('activate_digital_travel_modal_button')} onPress={onNext} />
    </Dialog.Footer>
  </Dialog>
);

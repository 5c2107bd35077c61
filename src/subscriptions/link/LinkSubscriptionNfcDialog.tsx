import { View } from 'react-native';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { DialogTitle } from '@/shared/DialogTitle';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  visible: boolean;
  canRead: boolean;
  onHandleCta: () => void;
  onDialogClose: () => void;
}

/** Explains that this card can only be linked by NFC, which not every phone has. */
export const LinkSubscriptionNfcDialog = ({ visible, canRead, onHandleCta, onDialogClose }: Props) => (
  <Dialog visible={visible} onDialogClose={onDialogClose}>
    <Dialog.Header>
      <DialogTitle>
        {t(canRead ? 'link_subscription_form_nfc_dialog_title' : 'link_subscription_nfc_error_title')}
      </DialogTitle>
    </Dialog.Header>
    <Dialog.Content>
      <View style={{ padding: 16 }}>
        <Text light>
          {t(canRead ? 'link_subcription_form_nfc_dialog_description' : 'link_subscription_nfc_missing')}
        </Text>
      </View>
    </Dialog.Content>
    <Dialog.Footer>
      <View style={{ padding: 16, paddingTop: 0, gap: 8 }}>
        {canRead && <Button wide text={t('link_subcription_form_nfc_dialog_cta')} onPress={onHandleCta} />}
        <Button wide type="secondary" text={t(canRead ? 'cancel' : 'ok')} onPress={onDialogClose} />
      </View>
    </Dialog.Footer>
  </Dialog>
);

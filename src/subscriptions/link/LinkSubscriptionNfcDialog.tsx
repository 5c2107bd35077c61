import { View } from 'react-native';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { DialogTitle } from '@/shared/DialogTitle';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  visible: boolean;
  onHandleCta: () => void;
  onDialogClose: () => void;
}

/** Some cards tell who they belong to only when they are read. */
export const LinkSubscriptionNfcDialog = ({ visible, onHandleCta, onDialogClose }: Props) => (
  <Dialog visible={visible} onDialogClose={onDialogClose}>
    <Dialog.Header>
      <DialogTitle>{t('link_subscription_form_nfc_dialog_title')}</DialogTitle>
    </Dialog.Header>
    <Dialog.Content>
      <View style={{ padding: 16 }}>
        <Text light>{t('link_subcription_form_nfc_dialog_description')}</Text>
      </View>
    </Dialog.Content>
    <Dialog.Footer>
      <View style={{ padding: 16, paddingTop: 0, gap: 8 }}>
        <Button wide text={t('link_subcription_form_nfc_dialog_cta')} onPress={onHandleCta} />
        <Button wide type="secondary" text={t('cancel')} onPress={onDialogClose} />
      </View>
    </Dialog.Footer>
  </Dialog>
);

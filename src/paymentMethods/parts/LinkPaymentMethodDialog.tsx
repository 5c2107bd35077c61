import { View } from 'react-native';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { Band, BulletRow, Heading } from '@/shared/dialogParts';
import { Picture } from '@/shared/Picture';
import { t } from '@/utils/translate';

interface Props {
  visible: boolean;
  onDialogClose: () => void;
  onStartLinkPaymentMethod: () => void;
}

const steps = [
  'link_payment_method_dialog_bullet_1',
  'link_payment_method_dialog_bullet_2',
  'link_payment_method_dialog_bullet_3',
] as const;

/** Explains how to link a payment method. */
export const LinkPaymentMethodDialog = ({ visible, onDialogClose, onStartLinkPaymentMethod }: Props) => (
  <Dialog
    visible={visible}
    allowHeaderBehindClose
    backdropClose
    onOpenEvent="SCREEN_LINKPAYMENT_MODAL"
    onDialogClose={onDialogClose}
  >
    <Dialog.Header>
      <Band height={214}>
        <Picture name="paymentMethods" style={{ width: '100%', height: '100%' }} />
      </Band>
    </Dialog.Header>
    <Dialog.Content>
      <View style={{ padding: 16, paddingBottom: 0, gap: 8 }}>
        <Heading>{t('link_payment_method_dialog_why')}</Heading>
        {steps.map(step => (
          <BulletRow key={step}>{t(step)}</BulletRow>
        ))}
      </View>
    </Dialog.Content>
    <Dialog.Footer>
      <View style={{ padding: 16 }}>
        <Button text={t('link_payment_method_dialog_continue_button')} onPress={onStartLinkPaymentMethod} />
      </View>
    </Dialog.Footer>
  </Dialog>
);

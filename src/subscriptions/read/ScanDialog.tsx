import { View } from 'react-native';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Dialog } from '@/shared/Dialog';
import { Picture } from '@/shared/Picture';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { Hint } from '../Hint';

/** Shown while the phone searches for a card. */
export const ScanDialog = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <Dialog visible={visible} allowHeaderBehindClose onDialogClose={onClose}>
    <Dialog.Header>
      <View style={{ alignItems: 'center', gap: 16, padding: 24, paddingBottom: 0 }}>
        <Picture name="scanCard" style={{ width: 120, height: 120 }} />
        <AccessibilityFocuser>
          <Text XL bold accessibilityRole="header">
            {t('link_subscription_nfc_dialog_title')}
          </Text>
        </AccessibilityFocuser>
      </View>
    </Dialog.Header>
    <Dialog.Content>
      <View style={{ gap: 16, padding: 24, paddingTop: 12 }}>
        <Text style={{ textAlign: 'center' }}>{t('link_subscription_nfc_modal_android')}</Text>
        <Hint text={t('link_subscription_nfc_modal_hint_android')} />
      </View>
    </Dialog.Content>
  </Dialog>
);

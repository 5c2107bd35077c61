import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { isEmulator } from '@/device/facts';
import { playHaptic } from '@/device/haptics';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Dialog } from '@/shared/Dialog';
import { BigCheck } from '@/shared/moreIcons';
import { Subtitle, Text } from '@/shared/Text';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { t } from '@/utils/translate';

interface Props {
  isVisible: boolean;
  /** Called by the traveller's press, or automatically after a while. */
  onConfirm: () => void;
}

const DURATION = 3500;

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 16 },
  check: { width: 100, height: 100, marginTop: 48 },
  words: { padding: 16, paddingBottom: 32, textAlign: 'center' },
});

/** Confirms that a smart card was activated for digital boarding. */
export const ActivateDigitalTravelSuccessModal = ({ isVisible, onConfirm }: Props) => {
  const confirm = useLatestCallback(onConfirm);
  useEffect(() => {
    if (!isVisible) return;
    if (!isEmulator()) playHaptic('notificationSuccess', { enableVibrateFallback: true });
    const timer = setTimeout(confirm, DURATION);
    return () => clearTimeout(timer);
  }, [isVisible, confirm]);

  return (
    <Dialog visible={isVisible} allowHeaderBehindClose onDialogClose={onConfirm}>
      <Dialog.Header>
        <View style={styles.head}>
          <BigCheck aria-hidden importantForAccessibility="no" style={styles.check} />
          <AccessibilityFocuser>
            <Subtitle bold accessibilityRole="header">
              {t('digital_travel_activate_success_modal_title')}
            </Subtitle>
          </AccessibilityFocuser>
        </View>
      </Dialog.Header>
      <Dialog.Content>
        <Text light style={styles.words}>
          {t('digital_travel_activate_success_modal_description')}
        </Text>
      </Dialog.Content>
    </Dialog>
  );
};

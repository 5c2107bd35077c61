import { View } from 'react-native';
import styled from 'styled-components/native';
import { useProfile } from '@/profile/useProfile';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { Band } from '@/shared/dialogParts';
import { CheckCircle } from '@/shared/moreIcons';
import { Picture } from '@/shared/Picture';
import { Subtitle, Text } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';

interface Props {
  visible: boolean;
  /** Called whenever the dialog is closed. */
  onConfirm: () => void;
}

const Tip = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  padding: 12px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const tips = ['link_payment_method_success_tip1', 'link_payment_method_success_tip2'] as const;

/** Confirms that a payment method was linked, and explains its use. */
export const LinkPaymentSuccessModal = ({ visible, onConfirm }: Props) => {
  const { data } = useProfile({ fetchPolicy: 'cache-only' });
  const confirm = () => {
    onConfirm();
    void logEvent('SCREEN_LINKPAYMENT_CONFIRMATION');
  };
  return (
    <Dialog visible={visible} allowHeaderBehindClose backdropClose onDialogClose={onConfirm}>
      <Dialog.Header>
        <Band height={148}>
          <Picture name="done" style={{ width: 100, height: 100, maxHeight: '100%' }} />
        </Band>
        <AccessibilityFocuser style={{ padding: 16, paddingBottom: 0 }}>
          <Subtitle bold accessibilityRole="header">
            {t('link_payment_method_success_thanks', { name: data?.profile?.person?.givenName ?? '' }).trim()}
          </Subtitle>
        </AccessibilityFocuser>
      </Dialog.Header>
      <Dialog.Content>
        <View style={{ padding: 16, paddingBottom: 0, gap: 12 }}>
          <Text light>{t('link_payment_method_success_thanks_description')}</Text>
          <Text bold>{t('link_payment_method_success_tips_header')}</Text>
          {tips.map(tip => (
            <Tip key={tip}>
              <CheckCircle large />
              <Text style={{ flex: 1 }}>{t(tip)}</Text>
            </Tip>
          ))}
        </View>
      </Dialog.Content>
      <Dialog.Footer>
        <View style={{ padding: 16 }}>
          <Button text={t('link_payment_method_success_button')} onPress={confirm} />
        </View>
      </Dialog.Footer>
    </Dialog>
  );
};

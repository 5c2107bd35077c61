import { View } from 'react-native';
import styled from 'styled-components/native';
import { Button } from '@/shared/Button';
import { Close } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Subtitle, Text } from '@/shared/Text';
import { productsActions } from '@/shop/store';
import { useAppDispatch } from '@/store/hooks';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';

const Frame = styled.View`
  margin: 24px 24px 6px;
  padding: 16px;
  gap: 12px;
  border: 2px solid ${({ theme }) => theme.paymentMethodLinkCard.border};
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** Suggests to link a payment method. Closed for good by the traveller. */
export const LinkPaymentMethodCard = ({
  onLinkPaymentMethodPressed,
}: {
  onLinkPaymentMethodPressed: () => void;
}) => {
  const dispatch = useAppDispatch();
  const open = () => {
    void logEvent('PRESS_LINKPAYMENT_BANNER');
    onLinkPaymentMethodPressed();
  };
  return (
    <Frame>
      <View style={{ flexDirection: 'row', alignItems: 'flex-start', gap: 12 }}>
        <Subtitle bold style={{ flex: 1 }}>
          {t('link_payment_method_card_title')}
        </Subtitle>
        <SafeTouchable
          accessibilityRole="button"
          accessibilityLabel={t('acc_close_label')}
          accessibilityHint={t('acc_link_payment_method_dismiss_banner_hint')}
          hitSlop={10}
          onPress={() => dispatch(productsActions.setHideLinkPaymentMethodBanner(true))}
        >
          <Close large />
        </SafeTouchable>
      </View>
      <Text>{t('link_payment_method_card_description')}</Text>
      <Button text={t('link_payment_method_card_button')} onPress={open} />
    </Frame>
  );
};

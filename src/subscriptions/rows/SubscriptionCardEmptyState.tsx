import { View } from 'react-native';
import styled from 'styled-components/native';
import { SUBSCRIPTION_SHOP } from '@/config/appConstants';
import { Button } from '@/shared/Button';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { Text } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { EmptyCardPicture } from './EmptyCardPicture';

const Frame = styled.View`
  align-items: center;
  gap: 16px;
  padding: 8px 16px;
`;

const buyNew = () => {
  void logEvent('PRESS_PIVEX_BUY_NEW');
  void openInAppBrowser(SUBSCRIPTION_SHOP);
};

/** Shown on a card without travel passes. */
export const SubscriptionCardEmptyState = () => (
  <Frame>
    <View style={{ width: 80, height: 60 }}>
      <EmptyCardPicture />
    </View>
    <Text accessible style={{ textAlign: 'center' }}>
      {t('subscription_card_empty_state_title')}
    </Text>
    <Button
      wide
      text={t('subscription_card_buy_new_button')}
      onPress={buyNew}
      style={{ alignSelf: 'stretch' }}
    />
  </Frame>
);

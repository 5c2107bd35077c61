import styled from 'styled-components/native';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const Frame = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  padding: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

export const LinkMoreSubscriptionsCard = () => {
  const navigate = useNavigate();
  const text = t('subscriptions_link_more_text');
  return (
    <Frame>
      <Text bold accessibilityLabel={text.toLowerCase()} style={{ flex: 1 }}>
        {text}
      </Text>
      <Button
        type="secondary"
        text={t('subscriptions_link_more_button_text')}
        accessibilityLabel={t('acc_subscriptions_link_more_label')}
        accessibilityHint={t('acc_subscriptions_link_more_hint')}
        onPress={() => navigate(Screens.LINK_SUBSCRIPTION_INFO)}
      />
    </Frame>
  );
};

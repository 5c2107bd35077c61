import styled from 'styled-components/native';
import { asOneElement } from '@/shared/accessibilityProps';
import { InfoBlueCircle } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';

const Frame = styled.View`
  flex-direction: row;
  gap: 12px;
  padding: 12px 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.subscriptions.disclaimerCard.background};
`;

/** Explains that only the physical card is a valid ticket. */
export const SubscriptionDisclaimer = () => {
  const isDigital = useAppSelector(isFeatureEnabled('digital_travel'));
  const text = t(isDigital ? 'pivex_card_disclaimer' : 'subscriptions_disclaimer');
  return (
    <Frame {...asOneElement(text.toLowerCase())}>
      <InfoBlueCircle large />
      <Text small color="subscriptions.disclaimerCard.text" style={{ flex: 1 }}>
        {text}
      </Text>
    </Frame>
  );
};

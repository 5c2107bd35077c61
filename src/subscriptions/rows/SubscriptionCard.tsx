import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { Subscription } from '@/backend/graphqlOperations';
import { SUBSCRIPTION_SHOP } from '@/config/appConstants';
import { asOneElement } from '@/shared/accessibilityProps';
import { Button } from '@/shared/Button';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { Text } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import { format } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { Tag } from '../Tag';
import { describeSubscription } from './describeSubscription';

const INNER_MARGIN = 12;

const Frame = styled.View`
  gap: 8px;
  padding: 4px 16px 8px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.subscriptions.subscriptionCard.default.background};
`;

const End = styled.View<{ $isHighlighted: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  ${({ theme, $isHighlighted }) =>
    $isHighlighted &&
    `padding: ${INNER_MARGIN}px; border-radius: 8px;
     background-color: ${theme.subscriptions.subscriptionCard.closeToExpiry.background};`}
`;

const dateOf = (moment?: string | null) => (moment ? format(moment, 'dd/MM/yyyy') : '');

/** A travel pass on a smart card. */
export const SubscriptionCard = ({ subscription }: { subscription: Subscription }) => {
  const { expired, default: usual } = useTheme().subscriptions.subscriptionCard;
  const { name, starts, expires, renewalUrl, isNewSubscription } = subscription;
  const {
    endText,
    hasEndDate,
    hasEnded,
    sign: Sign,
    isHighlighted,
    buttonText,
  } = describeSubscription(subscription);
  const end = hasEndDate ? dateOf(expires) : '';
  const endColor = hasEnded ? 'subscriptions.subscriptionCard.expired.text' : undefined;

  const goOn = () => {
    if (renewalUrl) void logEvent('PRESS_PIVEX_ABO_EXTEND', { url: renewalUrl });
    else void logEvent('PRESS_BUY_SUBSCRIPTION_VIA_WEB');
    void openInAppBrowser(renewalUrl || SUBSCRIPTION_SHOP);
  };

  return (
    <Frame>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <Text large bold style={{ flexShrink: 1, color: usual.text }}>
          {name}
        </Text>
        {isNewSubscription && <Tag look="new" text={t('subscription_new_label')} />}
      </View>
      <View
        {...asOneElement(`${t('pivex_subscription_valid_from')} ${dateOf(starts)}`)}
        style={{ marginLeft: isHighlighted ? INNER_MARGIN : 0 }}
      >
        <Text>
          {t('pivex_subscription_valid_from')} <Text bold>{dateOf(starts)}</Text>
        </Text>
      </View>
      <End {...asOneElement(`${t(endText)} ${end}`.trim())} $isHighlighted={isHighlighted}>
        <Text color={endColor} style={{ flex: 1 }}>
          {t(endText)}{' '}
          {end ? (
            <Text bold color={endColor}>
              {end}
            </Text>
          ) : null}
        </Text>
        {Sign && <Sign large tintColor={hasEnded ? expired.text : undefined} />}
      </End>
      {buttonText && (
        <Button
          wide
          text={t(buttonText)}
          accessibilityHint={t(buttonText)}
          onPress={goOn}
          style={{ marginTop: 4 }}
        />
      )}
    </Frame>
  );
};

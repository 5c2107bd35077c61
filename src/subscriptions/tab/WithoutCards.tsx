import { View } from 'react-native';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { t } from '@/utils/translate';
import { SubscriptionCardSkeleton } from '../rows/SubscriptionCardSkeleton';
import { MessageCard } from './MessageCard';
import { SignedOut } from './SignedOut';
import type { TabStage } from './tabStage';

const NoCards = () => {
  const navigate = useNavigate();
  const text = t('subscriptions_overview_no_subscriptions');
  const linkCard = t('subscriptions_overview_no_subscriptions_button');
  return (
    <MessageCard text={text} accessibilityLabel={text.toLowerCase()}>
      <Button
        text={linkCard}
        accessibilityLabel={linkCard.toLowerCase()}
        accessibilityHint={t('acc_subscriptions_overview_no_subscriptions_button_hint')}
        onPress={() => navigate(Screens.LINK_SUBSCRIPTION_INFO)}
      />
    </MessageCard>
  );
};

interface Props {
  stage: Exclude<TabStage, 'cards' | 'unverified'>;
  onRetry: () => void;
}

/** The content of the tab while there are no cards to show. */
export const WithoutCards = ({ stage, onRetry }: Props) => (
  <View style={{ paddingHorizontal: 24, gap: 16 }}>
    {stage === 'signedOut' && <SignedOut />}
    {stage === 'loading' && (
      <>
        <SubscriptionCardSkeleton />
        <SubscriptionCardSkeleton />
      </>
    )}
    {stage === 'empty' && <NoCards />}
    {stage === 'failed' && (
      <MessageCard text={t('subscriptions_overview_error')}>
        <Button text={t('try_again')} onPress={onRetry} />
      </MessageCard>
    )}
  </View>
);

import { useEffect, useState } from 'react';
import { useScrollToTop } from '@/products/productsHooks';
import { TabScroll } from '@/products/TabScroll';
import { VerifyEmailCard } from '@/profile/VerifyEmailCard';
import { useLatestCallback } from '@/shared/useLatestCallback';
import type { BoardingParts } from './boardingParts';
import { Cards } from './tab/Cards';
import { LinkSubscriptionSuccessModal } from './tab/LinkSubscriptionSuccessModal';
import { useCards } from './tab/useCards';
import { WithoutCards } from './tab/WithoutCards';

interface Props {
  /** True after a smart card was linked. */
  linkPivexSuccessRedirect?: boolean;
  /** True after a card was activated for digital boarding. */
  activateDigitalTravelSuccessRedirect?: boolean;
  /** Called when one of the two was handled, so that it happens only once. */
  onTakenUp: (redirect: 'linkPivexSuccessRedirect' | 'activateDigitalTravelSuccessRedirect') => void;
  onActivateDigitalTravel?: () => void;
  boarding?: BoardingParts;
}

const AFTER_ACTIVATION = 400;

/** The traveller's smart cards. */
export const SubscriptionsTabContent = ({
  linkPivexSuccessRedirect = false,
  activateDigitalTravelSuccessRedirect = false,
  onTakenUp,
  onActivateDigitalTravel,
  boarding,
}: Props) => {
  const { ref } = useScrollToTop();
  const { stage, cards, travelState, refresh, refreshCards } = useCards();
  const [praised, setPraised] = useState<'link' | 'activation'>();
  const forget = () => setPraised(undefined);

  const showLink = useLatestCallback(() => {
    onTakenUp('linkPivexSuccessRedirect');
    setPraised('link');
    void refresh();
  });
  useEffect(() => {
    if (linkPivexSuccessRedirect) showLink();
  }, [linkPivexSuccessRedirect, showLink]);

  const showActivation = useLatestCallback(() => {
    onTakenUp('activateDigitalTravelSuccessRedirect');
    setPraised('activation');
    void refreshCards();
  });
  useEffect(() => {
    if (!activateDigitalTravelSuccessRedirect) return;
    const timer = setTimeout(showActivation, AFTER_ACTIVATION);
    return () => clearTimeout(timer);
  }, [activateDigitalTravelSuccessRedirect, showActivation]);

  return (
    <>
      <TabScroll ref={ref} onRefresh={stage === 'signedOut' ? undefined : refresh}>
        {stage === 'unverified' && <VerifyEmailCard />}
        {stage === 'cards' && (
          <Cards
            cards={cards}
            travelState={travelState}
            boarding={boarding}
            refresh={refresh}
            onActivateDigitalTravel={onActivateDigitalTravel}
          />
        )}
        {stage !== 'unverified' && stage !== 'cards' && <WithoutCards stage={stage} onRetry={refresh} />}
      </TabScroll>
      <LinkSubscriptionSuccessModal isVisible={praised === 'link'} onConfirm={forget} />
      {boarding && <boarding.Success isVisible={praised === 'activation'} onConfirm={forget} />}
    </>
  );
};

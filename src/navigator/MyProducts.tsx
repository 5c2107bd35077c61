import { useState } from 'react';
import { ActivateDigitalTravelCard } from '@/digital-travel/ActivateDigitalTravelCard';
import { ActivateDigitalTravelModal } from '@/digital-travel/ActivateDigitalTravelModal';
import { ActivateDigitalTravelSuccessModal } from '@/digital-travel/ActivateDigitalTravelSuccessModal';
import { DigitalTravel } from '@/digital-travel/DigitalTravel';
import { DigitalTravelTipsCard } from '@/digital-travel/DigitalTravelTipsCard';
import { useActivation } from '@/digital-travel/useActivation';
import { useRevision } from '@/digital-travel/useRevision';
import type { ScreenProps } from '@/navigation/navigation';
import { MyProductsScreen } from '@/products/MyProductsScreen';
import type { BoardingParts } from '@/subscriptions/boardingParts';
import { DeactivateDigitalTravel } from '@/subscriptions/DeactivateDigitalTravel';
import { SubscriptionsTabContent } from '@/subscriptions/SubscriptionsTabContent';
import { useCardOptions } from '@/subscriptions/useCardOptions';

const boarding: BoardingParts = {
  Invitation: ActivateDigitalTravelCard,
  CheckIn: DigitalTravel,
  Tips: DigitalTravelTipsCard,
  Success: ActivateDigitalTravelSuccessModal,
};

/** Combines tickets, smart cards and digital boarding on one screen, since their rooms don't import each other. */
export const MyProducts = (screen: ScreenProps<'MyProducts'>) => {
  const { route, navigation } = screen;
  const { linkPivexSuccessRedirect, activateDigitalTravelSuccessRedirect, openRevision } = route.params ?? {};
  useRevision({
    isWanted: openRevision ?? false,
    onTakenUp: () => navigation.setParams({ openRevision: false }),
  });
  const activation = useActivation();
  const [isDeactivating, setDeactivating] = useState(false);
  const { options, canActivate } = useCardOptions({
    onActivate: activation.explain,
    onDeactivate: () => setDeactivating(true),
  });
  return (
    <>
      <MyProductsScreen
        {...screen}
        furtherOptions={options}
        subscriptions={
          <SubscriptionsTabContent
            linkPivexSuccessRedirect={linkPivexSuccessRedirect}
            activateDigitalTravelSuccessRedirect={activateDigitalTravelSuccessRedirect}
            onTakenUp={redirect => navigation.setParams({ [redirect]: false })}
            onActivateDigitalTravel={canActivate ? activation.explain : undefined}
            boarding={boarding}
          />
        }
      />
      <ActivateDigitalTravelModal {...activation.dialog} />
      <DeactivateDigitalTravel isVisible={isDeactivating} onClose={() => setDeactivating(false)} />
    </>
  );
};

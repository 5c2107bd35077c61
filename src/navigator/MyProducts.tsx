import { useState } from 'react';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { MyProductsScreen } from '@/products/MyProductsScreen';
import { DeactivateDigitalTravel } from '@/subscriptions/DeactivateDigitalTravel';
import { SubscriptionsTabContent } from '@/subscriptions/SubscriptionsTabContent';
import { useCardOptions } from '@/subscriptions/useCardOptions';

/** Tickets and smart cards share a screen; their rooms meet here. */
export const MyProducts = (screen: ScreenProps<'MyProducts'>) => {
  const { route, navigation } = screen;
  const { linkPivexSuccessRedirect, activateDigitalTravelSuccessRedirect } = route.params ?? {};
  const navigate = useNavigate();
  const [isDeactivating, setDeactivating] = useState(false);
  const activate = () => navigate(Screens.SELECT_PIVEX_CARD);
  const { options, canActivate } = useCardOptions({
    onActivate: activate,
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
            onActivateDigitalTravel={canActivate ? activate : undefined}
          />
        }
      />
      <DeactivateDigitalTravel isVisible={isDeactivating} onClose={() => setDeactivating(false)} />
    </>
  );
};

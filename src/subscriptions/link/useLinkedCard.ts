import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { isPersonalizedTravelConsentGiven } from '@/store/consents';
import { getState } from '@/store/storeRef';

/** Opens the next screen after a card was linked. */
export const useLinkedCard = () => {
  const navigate = useNavigate();
  return () => {
    if (isPersonalizedTravelConsentGiven(getState()))
      navigate(Screens.MY_PRODUCTS, { linkPivexSuccessRedirect: true });
    else navigate(Screens.TRAVEL_INFO_CONSENT);
  };
};

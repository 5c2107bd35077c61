import { useEffect, useEffectEvent } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useAppDispatch } from '@/store/hooks';
import { preferencesActions } from '@/store/preferences';

const START_LINKING = 'startLinkingPivex';

interface Given extends ScreenProps<'MyProducts'> {
  /** Called when a payment method was linked. */
  onLinked: () => void;
}

/** In milliseconds, until the screen for linking has closed. */
const AFTER_LINKING = 400;

/** Carries out what a link or another screen has requested by the tab's parameters, once. */
export const useTabParams = ({ route, navigation, onLinked }: Given) => {
  const { tab, args, linkPivexSuccessRedirect, activateDigitalTravelSuccessRedirect, startLinkingPivex } =
    route.params ?? {};
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const isLoggedIn = useLoggedIn();
  const show = (name: 'products' | 'pivex') => dispatch(preferencesActions.setCurrentProductsTab(name));

  const openTab = useEffectEvent(() => {
    if (!tab) return;
    // Cleared first, since the following steps may open the tab again.
    navigation.setParams({ tab: undefined });
    if (tab === 'tickets') show('products');
    if (tab === 'buy') {
      show('products');
      navigate(Screens.BUY_PRODUCTS, args ? { sku: args } : undefined);
    }
    if (tab === 'subscriptions') {
      show('pivex');
      if (args === START_LINKING) navigation.setParams({ startLinkingPivex: true });
    }
  });
  useEffect(() => openTab(), [tab]);

  const isLinked = Boolean(route.params?.linkSuccessRedirect);
  const welcomeBack = useEffectEvent(() => {
    navigation.setParams({ linkSuccessRedirect: false });
    onLinked();
  });
  useEffect(() => {
    if (!isLinked) return undefined;
    const timer = setTimeout(() => welcomeBack(), AFTER_LINKING);
    return () => clearTimeout(timer);
  }, [isLinked]);

  // The list of cards clears these parameters itself when it is mounted.
  const hasNewCard = Boolean(linkPivexSuccessRedirect || activateDigitalTravelSuccessRedirect);
  const showCards = useEffectEvent(() => void (hasNewCard && show('pivex')));
  useEffect(() => showCards(), [hasNewCard]);

  // Without a login it waits until the traveller has signed in.
  const startLinking = useEffectEvent(() => {
    if (!startLinkingPivex || !isLoggedIn) return;
    navigation.setParams({ startLinkingPivex: false });
    navigate(Screens.LINK_SUBSCRIPTION_INFO);
  });
  useEffect(() => startLinking(), [startLinkingPivex, isLoggedIn]);
};

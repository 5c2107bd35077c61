import { useEffect, useEffectEvent } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useHasScreen } from '@/navigation/useHasScreen';
import { useAppDispatch } from '@/store/hooks';
import { preferencesActions } from '@/store/preferences';

const START_LINKING = 'startLinkingPivex';

interface Given extends ScreenProps<'MyProducts'> {
  /** A payment method has just been linked. */
  onLinked: () => void;
}

/** Until the screen that linked has gone. */
const AFTER_LINKING = 400;

/** Does what a link or another screen opened the tab for, once. */
export const useTabParams = ({ route, navigation, onLinked }: Given) => {
  const { tab, args, linkPivexSuccessRedirect, activateDigitalTravelSuccessRedirect, startLinkingPivex } =
    route.params ?? {};
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const isLoggedIn = useLoggedIn();
  const hasShop = useHasScreen(Screens.BUY_PRODUCTS);
  const hasLinking = useHasScreen(Screens.LINK_SUBSCRIPTION_INFO);
  const show = (name: 'products' | 'pivex') => dispatch(preferencesActions.setCurrentProductsTab(name));

  const openTab = useEffectEvent(() => {
    if (!tab) return;
    // First, or the same tab would be opened again by what follows.
    navigation.setParams({ tab: undefined });
    if (tab === 'tickets') show('products');
    if (tab === 'buy') {
      show('products');
      if (hasShop) navigate(Screens.BUY_PRODUCTS, args ? { sku: args } : undefined);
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

  // Whoever shows the cards clears these: it may only now come on the screen.
  const hasNewCard = Boolean(linkPivexSuccessRedirect || activateDigitalTravelSuccessRedirect);
  const showCards = useEffectEvent(() => void (hasNewCard && show('pivex')));
  useEffect(() => showCards(), [hasNewCard]);

  // Signed out it waits: the login makes it go on.
  const startLinking = useEffectEvent(() => {
    if (!startLinkingPivex || !isLoggedIn || !hasLinking) return;
    navigation.setParams({ startLinkingPivex: false });
    navigate(Screens.LINK_SUBSCRIPTION_INFO);
  });
  useEffect(() => startLinking(), [startLinkingPivex, isLoggedIn]);
};

import { useCallback, useContext, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useLoggedIn } from '@/account/keychain';
import { useActiveProductsQuery } from '@/backend/graphqlOperations';
import { useIsFocused } from '@/navigation/useIsFocused';
import { TabBarContext } from '@/shared/TabBarContext';
import { JointTicketsContext } from '@/shop/jointTickets';
import { productsSelectors } from '@/shop/store';
import { useAppSelector } from '@/store/hooks';
import { mostBoughtProduct } from './lists/mostBoughtProduct';
import { useActiveProducts } from './active/useActiveProducts';

export const useShouldShowLogin = () => !useLoggedIn();

/** The running tickets as they were last known; it asks the server nothing. */
export const useCachedActiveProducts = () => {
  const { data } = useActiveProductsQuery({ fetchPolicy: 'cache-only' });
  return { ...useActiveProducts(data?.activeProducts), isFetched: Boolean(data?.activeProducts) };
};

/** Of this operator alone: tickets that hold in several cities are counted by those who show them. */
export const useTotalActiveTickets = () => useCachedActiveProducts().activeProducts.length;

/** Tickets are on their way. */
export const useIsBuying = () => {
  const isAwaited = Boolean(useAppSelector(productsSelectors.getBoughtProductsPrediction));
  const { hasPendingOrders } = useContext(JointTicketsContext);
  return isAwaited || hasPendingOrders;
};

/** What to offer for another purchase. */
export const useMostBoughtProduct = () => {
  const purchases = useAppSelector(productsSelectors.getPurchases);
  try {
    return mostBoughtProduct(purchases);
  } catch {
    // Saved by an older version, perhaps: an offer is not worth an error.
    return undefined;
  }
};

/** Another press on the tab that is open already leads back to its top. */
export const useScrollToTop = () => {
  const isFocused = useIsFocused();
  const { registerTabPressListener, unregisterTabPressListener } = useContext(TabBarContext);
  const ref = useRef<ScrollView>(null);
  const scrollToTop = useCallback(() => ref.current?.scrollTo({ x: 0, y: 0 }), []);
  useEffect(() => {
    if (!isFocused) return undefined;
    const id = registerTabPressListener('products', scrollToTop);
    return () => unregisterTabPressListener(id);
  }, [isFocused, registerTabPressListener, unregisterTabPressListener, scrollToTop]);
  return { ref, scrollToTop };
};

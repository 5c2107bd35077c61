import { useCallback, useContext, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useLoggedIn } from '@/account/keychain';
import { useActiveProductsQuery } from '@/backend/graphqlOperations';
import { useIsFocused } from '@/navigation/useIsFocused';
import { TabBarContext } from '@/shared/TabBarContext';
import { JointTicketsContext } from '@/shop/jointTickets';
import { productsSelectors } from '@/shop/store';
import { useAppSelector } from '@/store/hooks';
import { isExpected } from '@/transactions/outcome';
import { useTransactions } from '@/transactions/store';
import { mostBoughtProduct } from './lists/mostBoughtProduct';
import { useActiveProducts } from './active/useActiveProducts';

export const useShouldShowLogin = () => !useLoggedIn();

/** The last known active tickets, without a request. */
export const useCachedActiveProducts = () => {
  const { data } = useActiveProductsQuery({ fetchPolicy: 'cache-only' });
  return { ...useActiveProducts(data?.activeProducts), isFetched: Boolean(data?.activeProducts) };
};

/** Without joint city tickets, which have their own list. */
export const useTotalActiveTickets = () => useCachedActiveProducts().activeProducts.length;

/** Whether bought tickets are expected. */
export const useIsBuying = () => {
  const isAwaited = Boolean(useAppSelector(productsSelectors.getBoughtProductsPrediction));
  const { hasPendingOrders } = useContext(JointTicketsContext);
  return isAwaited || hasPendingOrders;
};

/** Whether a ticket may exist that no list shows yet: a paid ticket must never be denied. */
export const useMayHaveMoreTickets = () => useTransactions().some(isExpected);

/** The ticket to offer for another purchase. */
export const useMostBoughtProduct = () => {
  const purchases = useAppSelector(productsSelectors.getPurchases);
  try {
    return mostBoughtProduct(purchases);
  } catch {
    // Possibly stored by an older version; an offer isn't worth an error.
    return undefined;
  }
};

/** Scrolls to the top when the open tab is pressed again. */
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

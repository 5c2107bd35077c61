import { useContext, useEffect } from 'react';
import { View } from 'react-native';
import { useLoggedIn } from '@/account/keychain';
import { useActiveProductsQuery, type ActiveProduct } from '@/backend/graphqlOperations';
import { getConfig } from '@/config/remoteConfig';
import { getActiveAndBoughtProductsPollingInterval } from '@/config/remoteConfigGetters';
import { useIsFocused } from '@/navigation/useIsFocused';
import { LinkPaymentMethodCard } from '@/paymentMethods/LinkPaymentMethodCard';
import { useHasNoMethod } from '@/paymentMethods/useHasNoMethod';
import { useInterval } from '@/shared/sharedHooks';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { JointTicketsContext } from '@/shop/jointTickets';
import { productsSelectors } from '@/shop/store';
import { useAppSelector } from '@/store/hooks';
import { Products } from '../lists/Products';
import { useScrollToTop } from '../productsHooks';
import { TabScroll } from '../TabScroll';
import { SaldoCheckerBanner } from '../saldo/SaldoCheckerBanner';
import { useBoughtProducts } from '../bought/useBoughtProducts';
import { useExpiryNotifications } from '../expiry/useExpiryNotifications';
import { NotSignedIn } from './NotSignedIn';

const none: ActiveProduct[] = [];

/** Reloads all tickets. Each list shows its own error, so the result needn't be awaited. */
const useTicketsRefresh = (isLoggedIn: boolean) => {
  const { refetch: refetchBought } = useBoughtProducts();
  const { data, refetch: refetchActive } = useActiveProductsQuery({
    fetchPolicy: 'cache-and-network',
    skip: !isLoggedIn,
  });
  const { refresh: refreshJoint } = useContext(JointTicketsContext);

  const refresh = async () => {
    if (!isLoggedIn) return;
    const answers = Promise.allSettled([refetchBought(), refetchActive()]);
    refreshJoint();
    await answers;
  };
  return { refresh, activeProducts: (isLoggedIn && data?.activeProducts) || none };
};

/** The tickets, refreshed while the screen is visible. */
export const ProductsTabContent = ({
  showLinkPaymentMethodDialog,
}: {
  showLinkPaymentMethodDialog: () => void;
}) => {
  const isCardClosed = useAppSelector(productsSelectors.getHideLinkPaymentMethodBanner);
  const { hasNoMethod, refetch: reloadMethods } = useHasNoMethod();
  const isLoggedIn = useLoggedIn();
  const isFocused = useIsFocused();
  const { DebugView, refresh: refreshJoint } = useContext(JointTicketsContext);
  const { refresh, activeProducts } = useTicketsRefresh(isLoggedIn);
  const { ref, scrollToTop } = useScrollToTop();
  const isAwaiting = useAppSelector(
    state =>
      Boolean(productsSelectors.getActiveProductsPrediction(state)) ||
      Boolean(productsSelectors.getBoughtProductsPrediction(state)),
  );

  const refreshTickets = useLatestCallback(() => void refresh());
  const reload = useLatestCallback(() => {
    // If this fails, the card that offers to link a payment method stays hidden.
    reloadMethods().catch(() => undefined);
    refreshTickets();
  });
  useEffect(() => {
    if (isFocused && isLoggedIn) reload();
  }, [isFocused, isLoggedIn, reload]);
  useRetryOnReconnect(refreshTickets);
  // Only the joint city tickets: `TransactionsEffect` refreshes the operator's own ones.
  useInterval(() => {
    if (isAwaiting) refreshJoint();
  }, getActiveAndBoughtProductsPollingInterval(getConfig()));
  useExpiryNotifications(activeProducts);

  return (
    <TabScroll ref={ref} onRefresh={isLoggedIn ? refresh : undefined}>
      {isLoggedIn ? (
        <>
          {hasNoMethod && !isCardClosed && (
            <LinkPaymentMethodCard onLinkPaymentMethodPressed={showLinkPaymentMethodDialog} />
          )}
          <Products scrollToTop={scrollToTop} refreshTickets={refreshTickets} />
        </>
      ) : (
        <View style={{ paddingHorizontal: 24, gap: 16 }}>
          <NotSignedIn />
          <SaldoCheckerBanner />
        </View>
      )}
      {DebugView && <DebugView />}
    </TabScroll>
  );
};

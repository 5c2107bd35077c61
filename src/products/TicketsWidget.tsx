import { useContext } from 'react';
import { useTheme } from 'styled-components/native';
import { useLoggedIn } from '@/account/keychain';
import { useActiveProductsQuery } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { useHomeScreenRefresh } from '@/shared/HomeScreenContext';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { TitleLoadingSkeleton, WidgetStyles } from '@/shared/WidgetStyles';
import { TicketSkeleton } from '@/ticketCard/TicketSkeleton';
import { hasNoJointTickets, JointTicketsContext } from '@/shop/jointTickets';
import { productsSelectors } from '@/shop/store';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { ActiveTicket } from './active/ActiveTicket';
import { BoughtTicket } from './bought/BoughtTicket';
import { ExpiredTicket } from './active/ExpiredTicket';
import { useActiveProducts } from './active/useActiveProducts';
import { useBoughtProducts } from './bought/useBoughtProducts';
import { ActivatingProduct, ProcessingBoughtProduct } from './lists/PendingRow';
import { TicketsEmpty, TicketsError } from './parts/TicketsEmpty';
import { useIsBuying, useMayHaveMoreTickets } from './productsHooks';

const { Container, TitleBar, BarFiller } = WidgetStyles;

export const TicketsWidgetSkeleton = () => (
  <Container>
    <TitleLoadingSkeleton />
    <TicketSkeleton />
  </Container>
);

/** Opens all tickets. */
const Title = ({ amount }: { amount?: number }) => {
  const theme = useTheme();
  const navigate = useNavigate();
  return (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={t('acc_tickets_widget_title', { amount: amount ?? '' })}
      accessibilityHint={t('acc_tickets_widget_show_all')}
      onPress={() => navigate(Stacks.PRODUCTS, { screen: Screens.MY_PRODUCTS, params: { tab: 'tickets' } })}
    >
      <TitleBar>
        <Text XL medium>
          {t('widget_tickets_title')}
        </Text>
        <BarFiller />
        {amount ? (
          <Text style={{ color: theme.interaction }}>{t('widget_show_all_label', { amount })}</Text>
        ) : null}
      </TitleBar>
    </SafeTouchable>
  );
};

/**
 * The most important ticket: an expired one that wasn't dismissed, else the newest active one, else the first that
 * can be activated.
 */
export const TicketsWidget = () => {
  const {
    boughtProducts,
    errorMessage,
    isBoughtProductsLoading,
    refetch: refetchBought,
  } = useBoughtProducts();
  const {
    data,
    loading,
    refetch: refetchActive,
  } = useActiveProductsQuery({
    fetchPolicy: 'cache-and-network',
    skip: !useLoggedIn(),
  });
  const { activeProducts, expiredProducts } = useActiveProducts(data?.activeProducts);

  const refresh = () => void Promise.allSettled([refetchBought(), refetchActive()]);
  useHomeScreenRefresh(refresh);
  useRetryOnReconnect(refresh);

  const isActivating = Boolean(useAppSelector(productsSelectors.getActiveProductsPrediction));
  const isBuying = useIsBuying();
  const mayHaveMore = useMayHaveMoreTickets();
  const joint = useContext(JointTicketsContext);
  const hasNone = !isBuying && hasNoJointTickets(joint);
  const hasFailed = Boolean(errorMessage) || joint.boughtTicketsAre === 'failed';
  const retry = () => {
    refresh();
    joint.refresh();
  };

  // The last known active tickets are shown at once, since an inspector doesn't wait for a slow network.
  if (!activeProducts.length && (loading || isBoughtProductsLoading)) return <TicketsWidgetSkeleton />;

  const count = boughtProducts && boughtProducts.length + joint.boughtCount;
  const [expired] = expiredProducts;
  const [active] = activeProducts;
  const [bought] = boughtProducts ?? [];
  const shown = () => {
    if (expired) return <ExpiredTicket ticket={expired} />;
    if (active) return <ActiveTicket ticket={active} refreshTickets={refresh} showFollowYourRide={false} />;
    // Else the traveller could activate the next ticket by mistake.
    if (isActivating) return null;
    if (bought) return <BoughtTicket ticket={bought} refreshTickets={refresh} source="HOME" />;
    if (hasFailed && !joint.activeCount) return <TicketsError onRetry={retry} />;
    const isJointAwaited = joint.activeTicketsAre === 'awaited';
    return (
      <>
        {joint.ActiveSection && <joint.ActiveSection isSingle />}
        {isJointAwaited && <TicketSkeleton />}
        {joint.BoughtSection && !joint.activeCount && !isJointAwaited && <joint.BoughtSection isSingle />}
        {hasNone && <TicketsEmpty />}
      </>
    );
  };
  return (
    <Container>
      <Title amount={count || !mayHaveMore ? count : undefined} />
      {isActivating && <ActivatingProduct />}
      {isBuying && <ProcessingBoughtProduct />}
      {shown()}
    </Container>
  );
};

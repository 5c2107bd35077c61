import { useContext } from 'react';
import { JointTicketsContext } from '@/shop/jointTickets';
import { productsActions, productsSelectors } from '@/shop/store';
import { usePayment } from '@/shop/usePayment';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { EmptyCard } from '@/ticketCard/EmptyCard';
import { TicketSkeleton } from '@/ticketCard/TicketSkeleton';
import { TicketsCollapsibleSection } from '@/ticketCard/TicketsCollapsibleSection';
import { t } from '@/utils/translate';
import { BoughtTicket } from '../bought/BoughtTicket';
import { BuyTicketsButton } from './BuyTicketsButton';
import { useIsBuying, useMayHaveMoreTickets, useMostBoughtProduct } from '../productsHooks';
import { SaldoCheckerBanner } from '../saldo/SaldoCheckerBanner';
import { BoughtSectionError } from './BoughtSectionError';
import { ProcessingBoughtProduct } from './PendingRow';
import { TicketBundleBuyMoreCard } from './TicketBundleBuyMoreCard';
import { TicketBundleRebuyCard } from './TicketBundleRebuyCard';

const spokenTitle = (boughtTicketsCounter?: number) => {
  if (boughtTicketsCounter === undefined) return t('my_tickets');
  if (!boughtTicketsCounter) return t('acc_products_tickets_bought_none');
  return boughtTicketsCounter === 1
    ? t('acc_products_tickets_bought_single_ticket')
    : t('acc_products_tickets_bought_multiple_tickets', { boughtTicketsCounter });
};

interface Props {
  refreshTickets: () => void;
  onErrorRetry: () => void;
}

/** Tickets that can be activated. */
export const BoughtSection = ({ refreshTickets, onErrorRetry }: Props) => {
  const dispatch = useAppDispatch();
  const joint = useContext(JointTicketsContext);
  const hasOwnFailed = Boolean(useAppSelector(productsSelectors.getBoughtProductsError));
  const held = useAppSelector(productsSelectors.getBoughtProducts);
  const isLoading = useAppSelector(productsSelectors.getIsBoughtProductsLoading);
  const isBuying = useIsBuying();
  const usual = useMostBoughtProduct();
  const payment = usePayment();
  const boughtProducts = (!hasOwnFailed && held) || [];
  const hasFailed = hasOwnFailed || (joint.boughtTicketsAre === 'failed' && !boughtProducts.length);
  const count = boughtProducts.length + joint.boughtCount;
  const hasNone = !hasFailed && !count;
  const isKnown = !hasOwnFailed && joint.boughtTicketsAre === 'known';
  const mayHaveMore = useMayHaveMoreTickets();
  const isEmpty = hasNone && isKnown && !usual && !mayHaveMore;
  const shownCount = isKnown && held && (count || !mayHaveMore) ? count : undefined;
  return (
    <TicketsCollapsibleSection
      title={t('my_tickets')}
      count={shownCount}
      expanded={useAppSelector(productsSelectors.getIsBoughtProductsExpanded)}
      onExpandedChange={isOpen => dispatch(productsActions.setIsBoughtProductsExpanded(isOpen))}
      loading={isLoading}
      accessibilityLabel={spokenTitle(shownCount)}
      accessibilityHintExpanded={t('acc_products_tickets_hide_bought')}
      accessibilityHintCollapsed={t('acc_products_tickets_show_bought')}
    >
      {isBuying && <ProcessingBoughtProduct />}
      {hasFailed && <BoughtSectionError isLoading={isLoading} onRetry={onErrorRetry} />}
      {hasNone && joint.boughtTicketsAre === 'awaited' && <TicketSkeleton />}
      {hasNone && !isEmpty && (
        <>
          {usual && !isBuying && <TicketBundleRebuyCard purchase={usual} payment={payment} />}
          <TicketBundleBuyMoreCard />
        </>
      )}
      {isEmpty && joint.BoughtNotice && (
        <>
          <joint.BoughtNotice />
          <TicketBundleBuyMoreCard />
        </>
      )}
      {isEmpty && !joint.BoughtNotice && (
        <EmptyCard text={t('no_tickets')}>
          <BuyTicketsButton />
        </EmptyCard>
      )}
      {boughtProducts.map(ticket => (
        <BoughtTicket key={ticket.id} ticket={ticket} refreshTickets={refreshTickets} />
      ))}
      {joint.BoughtSection && <joint.BoughtSection />}
      {boughtProducts.length > 0 && <TicketBundleBuyMoreCard />}
      <SaldoCheckerBanner />
    </TicketsCollapsibleSection>
  );
};

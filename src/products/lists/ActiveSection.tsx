import { useContext } from 'react';
import { JointTicketsContext } from '@/shop/jointTickets';
import { productsActions, productsSelectors } from '@/shop/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { EmptyCard } from '@/ticketCard/EmptyCard';
import { TicketSkeleton } from '@/ticketCard/TicketSkeleton';
import { TicketsCollapsibleSection } from '@/ticketCard/TicketsCollapsibleSection';
import { t } from '@/utils/translate';
import { ActiveTicket } from '../active/ActiveTicket';
import { ExpiredTicket } from '../active/ExpiredTicket';
import { useCachedActiveProducts } from '../productsHooks';
import { ActivatingProduct } from './PendingRow';

const spokenTitle = (activeTicketsCounter?: number) => {
  if (activeTicketsCounter === undefined) return t('active_tickets');
  if (!activeTicketsCounter) return t('acc_products_tickets_active_none');
  return activeTicketsCounter === 1
    ? t('acc_products_tickets_active_single_ticket')
    : t('acc_products_tickets_active_multiple_tickets', { activeTicketsCounter });
};

/** Active tickets, and those that have just expired. */
export const ActiveSection = ({ refreshTickets }: { refreshTickets: () => void }) => {
  const dispatch = useAppDispatch();
  const joint = useContext(JointTicketsContext);
  const { activeProducts, expiredProducts, isFetched } = useCachedActiveProducts();
  const isActivating = Boolean(useAppSelector(productsSelectors.getActiveProductsPrediction));
  const isKnown = isFetched && joint.activeTicketsAre === 'known';
  const count = activeProducts.length + joint.activeCount;
  const isEmpty = !isActivating && !count && !expiredProducts.length && isKnown;
  const shownCount = isKnown ? count : undefined;
  return (
    <TicketsCollapsibleSection
      title={t('active_tickets')}
      count={shownCount}
      highlightCountValueIfPositive
      expanded={useAppSelector(productsSelectors.getIsActiveProductsExpanded)}
      onExpandedChange={isOpen => dispatch(productsActions.setIsActiveProductsExpanded(isOpen))}
      accessibilityLabel={spokenTitle(shownCount)}
      accessibilityHintExpanded={t('acc_products_tickets_hide_active')}
      accessibilityHintCollapsed={t('acc_products_tickets_show_active')}
    >
      {isActivating && <ActivatingProduct />}
      {!count && !isActivating && joint.activeTicketsAre === 'awaited' && <TicketSkeleton />}
      {isEmpty && <EmptyCard text={t('no_active_tickets')} />}
      {activeProducts.map(ticket => (
        <ActiveTicket key={ticket.id} ticket={ticket} refreshTickets={refreshTickets} />
      ))}
      {joint.ActiveSection && <joint.ActiveSection />}
      {expiredProducts.map(ticket => (
        <ExpiredTicket key={ticket.id} ticket={ticket} />
      ))}
    </TicketsCollapsibleSection>
  );
};

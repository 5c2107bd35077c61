import type { JointSectionProps } from '@/shop/jointTickets';
import { EmptyCard } from '@/ticketCard/EmptyCard';
import { t } from '@/utils/translate';
import { useTolvia } from '../TolviaContext';
import { TolviaActiveTicketCard } from './TolviaActiveTicketCard';

export const TolviaActiveSection = ({ isSingle }: JointSectionProps) => {
  const { activeTickets, activeTicketsAre } = useTolvia();
  if (activeTicketsAre === 'failed') return <EmptyCard text={t('tolvia_active_tickets_error')} />;
  const newestFirst = [...activeTickets].sort((one, other) => other.validFrom.localeCompare(one.validFrom));
  return (isSingle ? newestFirst.slice(0, 1) : activeTickets).map(ticket => (
    <TolviaActiveTicketCard key={ticket.id} ticket={ticket} />
  ));
};

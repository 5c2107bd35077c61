import { EmptyCard } from '@/ticketCard/EmptyCard';
import { t } from '@/utils/translate';
import { useTolvia } from '../TolviaContext';
import { TolviaActiveTicketCard } from './TolviaActiveTicketCard';

export const TolviaActiveSection = () => {
  const { activeTickets, activeTicketsAre } = useTolvia();
  if (activeTicketsAre === 'failed') return <EmptyCard text={t('tolvia_active_tickets_error')} />;
  return activeTickets.map(ticket => <TolviaActiveTicketCard key={ticket.id} ticket={ticket} />);
};

import { useTolvia } from '../TolviaContext';
import { TolviaActiveTicketCard } from './TolviaActiveTicketCard';

export const TolviaActiveSection = () =>
  useTolvia().activeTickets.map(ticket => <TolviaActiveTicketCard key={ticket.id} ticket={ticket} />);

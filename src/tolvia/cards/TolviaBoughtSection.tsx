import { useTolvia } from '../TolviaContext';
import { TolviaBoughtTicketCard } from './TolviaBoughtTicketCard';

export const TolviaBoughtSection = () =>
  useTolvia().boughtTickets.map(ticket => (
    <TolviaBoughtTicketCard key={ticket.contractSerialNumber} boughtProduct={ticket} />
  ));

import type { JointSectionProps } from '@/shop/jointTickets';
import { useTolvia } from '../TolviaContext';
import { TolviaBoughtTicketCard } from './TolviaBoughtTicketCard';

export const TolviaBoughtSection = ({ isSingle }: JointSectionProps) =>
  useTolvia()
    .boughtTickets.slice(0, isSingle ? 1 : undefined)
    .map(ticket => <TolviaBoughtTicketCard key={ticket.contractSerialNumber} boughtProduct={ticket} />);

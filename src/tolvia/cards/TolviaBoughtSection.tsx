import { useEffect } from 'react';
import { useIsFocused } from '@/navigation/useIsFocused';
import type { JointSectionProps } from '@/shop/jointTickets';
import { seeDeliveredOrders } from '../orders/orders';
import { useTolvia } from '../TolviaContext';
import { TolviaBoughtTicketCard } from './TolviaBoughtTicketCard';

export const TolviaBoughtSection = ({ isSingle }: JointSectionProps) => {
  const { boughtTickets } = useTolvia();
  const isFocused = useIsFocused();
  useEffect(() => {
    // After each loading of the list, since an order is delivered shortly before its tickets are listed.
    if (isFocused && !isSingle) seeDeliveredOrders();
  }, [isFocused, isSingle, boughtTickets]);
  return boughtTickets
    .slice(0, isSingle ? 1 : undefined)
    .map(ticket => <TolviaBoughtTicketCard key={ticket.contractSerialNumber} boughtProduct={ticket} />);
};

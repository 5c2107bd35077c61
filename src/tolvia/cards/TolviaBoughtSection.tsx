import { useEffect } from 'react';
import { useIsFocused } from '@/navigation/useIsFocused';
import type { JointSectionProps } from '@/shop/jointTickets';
import { seeTickets, useTransactions } from '@/transactions/store';
import { useTolvia } from '../TolviaContext';
import { TolviaBoughtTicketCard } from './TolviaBoughtTicketCard';

export const TolviaBoughtSection = ({ isSingle }: JointSectionProps) => {
  const { boughtTickets } = useTolvia();
  const isFocused = useIsFocused();
  const transactions = useTransactions();
  useEffect(() => {
    const arrived = transactions.filter(
      ({ kind, progress }) => kind === 'jointPurchase' && progress === 'arrived',
    );
    if (isFocused && arrived.length) seeTickets(arrived.flatMap(({ tickets = [] }) => tickets));
  }, [isFocused, transactions]);
  return boughtTickets
    .slice(0, isSingle ? 1 : undefined)
    .map(ticket => <TolviaBoughtTicketCard key={ticket.contractSerialNumber} boughtProduct={ticket} />);
};

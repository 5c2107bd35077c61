import { useEffect } from 'react';
import { Screens } from '@/navigation/routeNames';
import { useTotalActiveTickets } from '@/products/productsHooks';
import { useSpareTime } from '@/shared/useHeadStart';
import { screens } from './screens';

const TicketScreen = () => {
  const isDue = useTotalActiveTickets() > 0;
  useEffect(() => {
    if (isDue) void screens[Screens.TICKET_DETAILS]?.preload?.();
  }, [isDue]);
  return null;
};

/** Who holds a running ticket may be asked for its code at any moment: its screen is fetched beforehand. */
export const TicketAtHand = () => useSpareTime() && <TicketScreen />;

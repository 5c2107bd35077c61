import { useEffect } from 'react';
import { Screens } from '@/navigation/routeNames';
import { useTotalActiveTickets } from '@/products/productsHooks';
import { useAfterMap } from '@/shared/startOrder';
import { usePreload } from './ScreensContext';

const TicketScreen = () => {
  const preload = usePreload();
  const isDue = useTotalActiveTickets() > 0;
  useEffect(() => {
    if (isDue) void preload(Screens.TICKET_DETAILS);
  }, [isDue, preload]);
  return null;
};

/** Who holds a running ticket may be asked for its code at any moment: its screen is fetched beforehand. */
export const TicketAtHand = () => useAfterMap() && <TicketScreen />;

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

/**
 * Loads the screen with the ticket's code in advance if there is an active ticket, since an inspector may ask for it
 * at any time, also offline.
 */
export const TicketAtHand = () => useAfterMap() && <TicketScreen />;

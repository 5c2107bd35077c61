import type { Screens } from '@/navigation/routeNames';
import type { TolviaActiveTicket } from './sdk/records';

declare module '@/navigation/params' {
  interface KnownParams {
    /** The ticket as it was when the screen was opened. */
    [Screens.TOLVIA_TICKET_DETAILS]: { activeProduct: TolviaActiveTicket };
  }
}

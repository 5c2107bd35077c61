import type { SalesChannel, TranslatedValue } from '@/backend/graphqlOperations';

/** A ride, from its activation to its end. All times are in milliseconds. */
export interface Ride {
  id: string;
  from: number;
  until: number;
  /** When it appears in the lists. */
  listedAt: number;
  /** The code for inspectors. */
  code: string;
  licensePlate?: string;
}

/** A ticket. Used ones and those that were passed on are kept for the history. */
export interface HeldTicket {
  id: string;
  /** The id in `products`. */
  productId: string;
  boughtAt: number;
  /** The last time for an activation. */
  expires: number;
  /** The first day of its validity, for some tickets. */
  holdsFrom?: number;
  travellers: number;
  ridesLeft: number;
  rides: Ride[];
  /** In cents, for all travellers. */
  price: number;
  channel: SalesChannel;
  /** When it appears in the lists. */
  listedAt: number;
  /** Set while it is being passed on. */
  transferCode?: string;
  sentAt?: number;
  /** The account that has redeemed the code. */
  sentTo?: string;
  receivedAt?: number;
  campaign?: TranslatedValue;
}

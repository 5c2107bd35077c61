import type { SalesChannel, TranslatedValue } from '@/backend/graphqlOperations';

/** One ride of a ticket, from its activation to its end. All moments are milliseconds. */
export interface Ride {
  id: string;
  from: number;
  until: number;
  /** The lists take a while to show it. */
  listedAt: number;
  /** What an inspector's device reads. */
  code: string;
  licensePlate?: string;
}

/** A ticket that somebody has or had: used ones and those passed on stay, for the history. */
export interface HeldTicket {
  id: string;
  /** The article code. */
  productId: string;
  boughtAt: number;
  /** The last moment at which it can be activated. */
  expires: number;
  /** Some hold only from a day on. */
  holdsFrom?: number;
  travellers: number;
  ridesLeft: number;
  rides: Ride[];
  /** In euro cents, for all its travellers. */
  price: number;
  channel: SalesChannel;
  /** When the lists show it. */
  listedAt: number;
  /** The code that is out to pass it on. */
  transferCode?: string;
  sentAt?: number;
  /** Who redeemed the code. */
  sentTo?: string;
  receivedAt?: number;
  campaign?: TranslatedValue;
}

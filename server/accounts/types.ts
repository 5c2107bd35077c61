import type { Location, Person, Preference, Route } from '@/backend/graphqlOperations';
import type { Boarding } from '../boarding/types';
import type { HeldCard } from '../cards/types';
import type { JointWallet } from '../jointTickets/types';
import type { StoredMethod } from '../shop/types';
import type { HeldTicket } from '../tickets/types';

export type Kind =
  'complete' | 'new' | 'unverified' | 'without-favorites' | 'beta' | 'tickets' | 'cards' | 'joint';

export type ConsentAnswer = 'ACTIVE' | 'WITHDRAWN';

/** An account and its data. Resolvers change the fields in place. */
export interface Account {
  /** The id at the identity provider: `sub` in the tokens, `auth0Id` in the profile. */
  id: string;
  kind: Kind;
  email: string;
  emailVerified: boolean;
  customerId: string;
  phoneNumber?: string;
  displayName: string;
  isBeta: boolean;
  person: Person;

  /** In the traveller's order. */
  stopIds: string[];
  lineGroupIds: string[];
  locations: Location[];
  routes: Route[];
  home?: Location;

  preferences: Preference[];
  /** The list of widgets as the app sent it last, as JSON. */
  widgetsJson?: string;
  /** Simulates an error of the widgets; set through `/control`. */
  hasBrokenWidgets?: boolean;
  pushChannelIds: string[];
  /** The id of the wallet for joint city tickets. */
  galtiroWalletId?: string;
  jointWallet?: JointWallet;
  /** Undefined until it is first requested. */
  tickets?: HeldTicket[];
  /** The internal number of the smart card for digital boarding. */
  boardingCard?: string;
  boarding?: Boarding;
  /** The linked smart cards; undefined until they are first requested. */
  cards?: HeldCard[];
  /** The linked payment methods. */
  storedMethods?: StoredMethod[];
  /** The times at which unknown voucher codes were tried. */
  wrongCodes?: number[];
  /** When a code of each campaign was redeemed. */
  campaigns?: Record<string, number>;
  /** Answers by the id of the purpose. */
  consents: Record<string, ConsentAnswer>;
}

/** The data that differs between accounts of the same kind. */
export type Identity = Pick<Account, 'email'> & { givenName: string; familyName: string };

export interface Accounts {
  /** All accounts. */
  all(): Account[];
  find(id: string): Account | undefined;
  /** Creates an account. For an existing e-mail address it returns that account. */
  open(kind: Kind, identity: Identity): Account;
  /** Deletes an account until the next reset. */
  close(id: string): void;
  /** Restores one account, or all of them and deletes new ones. False if the id is unknown. */
  reset(id?: string): boolean;
}

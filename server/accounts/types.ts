import type { Location, Person, Preference, Route } from '@/backend/graphqlOperations';
import type { Boarding } from '../boarding/types';
import type { HeldCard } from '../cards/types';
import type { JointWallet } from '../jointTickets/types';
import type { StoredMethod } from '../shop/types';
import type { HeldTicket } from '../tickets/types';

export type Kind =
  'complete' | 'new' | 'unverified' | 'without-favorites' | 'beta' | 'tickets' | 'cards' | 'joint';

export type ConsentAnswer = 'ACTIVE' | 'WITHDRAWN';

/** Who somebody is and what they changed. Resolvers change the fields in place. */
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

  /** Favorites, in the traveller's order. */
  stopIds: string[];
  lineGroupIds: string[];
  locations: Location[];
  routes: Route[];
  home?: Location;

  preferences: Preference[];
  /** The configuration of the home screen as the app last sent it: JSON text. */
  widgetsJson?: string;
  /** Set by hand, to see what the app says when favorites cannot be fetched. */
  hasBrokenWidgets?: boolean;
  pushChannelIds: string[];
  /** Opens the wallet for tickets that hold with several companies. */
  galtiroWalletId?: string;
  jointWallet?: JointWallet;
  /** What the traveller holds or held; nothing until it is first asked for. */
  tickets?: HeldTicket[];
  /** The smart card chosen for digital boarding, by its internal number. */
  boardingCard?: string;
  boarding?: Boarding;
  /** The linked smart cards; nothing until they are first asked for. */
  cards?: HeldCard[];
  /** Cards and accounts that the payment provider keeps for the traveller. */
  storedMethods?: StoredMethod[];
  /** When the traveller tried codes that belong to nothing. */
  wrongCodes?: number[];
  /** When the traveller redeemed the code of which campaign. */
  campaigns?: Record<string, number>;
  /** Answers by the id of the purpose. */
  consents: Record<string, ConsentAnswer>;
}

/** What tells one person from another of the same kind. */
export type Identity = Pick<Account, 'email'> & { givenName: string; familyName: string };

export interface Accounts {
  /** Everybody who can log in. */
  all(): Account[];
  find(id: string): Account | undefined;
  /** Somebody new, of the given kind. An e-mail address that is taken gives its owner. */
  open(kind: Kind, identity: Identity): Account;
  /** The account is gone until a reset. */
  close(id: string): void;
  /** One account as it was at first, or everybody, newcomers forgotten. False when nobody had this id. */
  reset(id?: string): boolean;
}

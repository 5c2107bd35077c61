import type { Account } from '../accounts';
import type { Company } from '../company';
import type { Language } from '../pages/page';
import type { Records } from './records';

/** The context of all resolvers. Use `requireAccount` and `optionalAccount` to get the account. */
export interface Context extends Company {
  hasToken: boolean;
  /** Undefined without a valid token. */
  account?: Account;
  /** Creates the records of stops, lines and rides in the traveller's language, all for the same time. */
  records: Records;
  language: Language;
  /** The address that the app uses for the local network. */
  origin: string;
}

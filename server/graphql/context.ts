import type { Account } from '../accounts';
import type { Company } from '../company';
import type { Language } from '../pages/page';
import type { Records } from './records';

/** What resolvers work with. Ask `requireAccount` and `optionalAccount` who is asking. */
export interface Context extends Company {
  hasToken: boolean;
  /** Whose token came along, if it is a good one. */
  account?: Account;
  /** Writes stops, lines and rides in the reader's language, all as of one moment. */
  records: Records;
  language: Language;
  /** The address by which the asking app knows this network. */
  origin: string;
}

import type { StoredPaymentMethod } from '@/backend/graphqlOperations';
import type { Outcome } from './bank';

/** A linked card or account, without its number. */
export interface StoredMethod {
  shown: StoredPaymentMethod;
  outcome: Outcome;
  /** It can't be deleted, because of a monthly payment. */
  isInUse?: boolean;
}

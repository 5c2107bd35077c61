import type { StoredPaymentMethod } from '@/backend/graphqlOperations';
import type { MethodName, Outcome } from './bank';

/** A linked card or account, without its number. */
export interface StoredMethod {
  shown: Omit<StoredPaymentMethod, 'brandName'> & { brandName: MethodName };
  outcome: Outcome;
  /** It can't be deleted, because of a monthly payment. */
  isInUse?: boolean;
}

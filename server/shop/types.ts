import type { StoredPaymentMethod } from '@/backend/graphqlOperations';
import type { Outcome } from './bank';

/** A card or an account that the provider remembers for its owner: never its number. */
export interface StoredMethod {
  shown: StoredPaymentMethod;
  outcome: Outcome;
  /** Something is paid from it every month, so it cannot be deleted. */
  isInUse?: boolean;
}

import { useLoggedIn } from '@/account/keychain';
import type { ActiveProduct } from '@/backend/graphqlOperations';
import { useRerenderInterval } from '@/shared/sharedHooks';
import { productsSelectors } from '@/shop/store';
import { useAppSelector } from '@/store/hooks';
import { splitActiveProducts } from './activeProducts';

const SPLIT_EVERY = 15_000;

/** Updates the lists when a ticket expires, without a new answer from the server. */
export const useActiveProducts = (tickets?: readonly ActiveProduct[] | null) => {
  const isLoggedIn = useLoggedIn();
  const putAway = useAppSelector(productsSelectors.getActiveProductsBlacklist);
  useRerenderInterval(SPLIT_EVERY);
  return splitActiveProducts((isLoggedIn && tickets) || [], putAway);
};

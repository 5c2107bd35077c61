import { useLoggedIn } from '@/account/keychain';
import { useStoredPaymentMethodsResultQuery } from '@/backend/graphqlOperations';

/** False until the list is loaded. */
export const useHasNoMethod = () => {
  const { data, loading, refetch } = useStoredPaymentMethodsResultQuery({ skip: !useLoggedIn() });
  const hasNoMethod = !loading && data?.storedPaymentMethods?.storedPaymentMethods?.length === 0;
  return { hasNoMethod, refetch };
};

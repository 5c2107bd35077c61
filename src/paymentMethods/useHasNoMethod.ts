import { useLoggedIn } from '@/account/keychain';
import { useStoredPaymentMethodsResultQuery } from '@/backend/graphqlOperations';

/** True only once it is known that the traveller has linked nothing. */
export const useHasNoMethod = () => {
  const { data, loading, refetch } = useStoredPaymentMethodsResultQuery({ skip: !useLoggedIn() });
  const hasNoMethod = !loading && data?.storedPaymentMethods?.storedPaymentMethods?.length === 0;
  return { hasNoMethod, refetch };
};

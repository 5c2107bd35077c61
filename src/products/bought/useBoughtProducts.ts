import { useEffect } from 'react';
import { NetworkStatus } from '@apollo/client/core';
import { useLoggedIn } from '@/account/keychain';
import { useBoughtProductsQuery } from '@/backend/graphqlOperations';
import { productsActions, productsSelectors } from '@/shop/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { widgetsActions } from '@/widgets/store';

/** Fetches the bought tickets and stores them for all screens. */
export const useBoughtProducts = () => {
  const dispatch = useAppDispatch();
  const { data, error, networkStatus, refetch } = useBoughtProductsQuery({
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    skip: !useLoggedIn(),
  });

  useEffect(() => {
    const hold = (isLoading: boolean, message?: string) => {
      dispatch(productsActions.setIsBoughtProductsLoading(isLoading));
      dispatch(productsActions.setBoughtProductsError(message));
    };
    if (networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables) {
      hold(true);
      dispatch(productsActions.resetBoughtProducts());
    } else if (error) {
      hold(false, error.message);
      dispatch(productsActions.resetBoughtProducts());
    } else if (networkStatus === NetworkStatus.ready && data?.boughtProducts) {
      hold(false);
      dispatch(productsActions.setBoughtProducts(data.boughtProducts));
      dispatch(widgetsActions.setShouldShowTicketsWidgetSuggestion(data.boughtProducts.length > 0));
    }
  }, [dispatch, data, error, networkStatus]);

  return {
    boughtProducts: useAppSelector(productsSelectors.getBoughtProducts),
    errorMessage: useAppSelector(productsSelectors.getBoughtProductsError),
    isBoughtProductsLoading: useAppSelector(productsSelectors.getIsBoughtProductsLoading),
    refetch,
  };
};

import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useLeaveOnLogout } from '@/account/useLeaveOnLogout';
import { useDbsProductsQuery } from '@/backend/graphqlOperations';
import type { ScreenProps } from '@/navigation/navigation';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { AddFavoriteSearchbox } from '@/shared/AddFavoriteSearchbox';
import { Card } from '@/shared/Card';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { SceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { getLocationWithTimeout, type UserLocation } from '@/store/location';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { BuyableTicket } from './catalogue/BuyableTicket';
import { SharedExpandedStateProvider } from './catalogue/SharedExpandedState';
import { LoadingState } from './catalogue/LoadingState';
import { ProductsFailed } from './catalogue/ProductSections';
import { searchProducts } from './catalogue/searchProducts';

const logger = createLogger('BuyDbsProducts');

const LOCATION_TIMEOUT = 2000;

/** The traveller's position if it is available soon. Doesn't ask for permission. */
const usePlace = () => {
  const [place, setPlace] = useState<{ location?: UserLocation }>();
  useEffect(() => {
    getLocationWithTimeout(LOCATION_TIMEOUT)
      .then(location => setPlace({ location }))
      .catch(error => {
        logger.info('No place to ask for', error);
        setPlace({});
      });
  }, []);
  return place;
};

/** Tickets that are paid for by the town in which the traveller is. */
export const BuyDbsProductsScreen = ({ navigation }: ScreenProps<'BuyDbsProducts'>) => {
  useLeaveOnLogout(navigation.goBack, { isOpenToAll: true });
  const place = usePlace();
  const [query, setQuery] = useState('');
  const { latitude: lt = 0, longitude: ln = 0 } = place?.location ?? {};
  const { data, loading, error, refetch } = useDbsProductsQuery({
    variables: { input: place?.location ? { location: { lt, ln } } : {} },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    skip: !place,
  });
  const showTickets = useLatestCallback(() => navigation.popToTop());
  const all = data?.dbsProductsForLocation;
  const products = all && (query ? searchProducts(all, query) : all);

  return (
    <SceneContainer>
      <SharedExpandedStateProvider>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={{ width: '100%' }}
          contentContainerStyle={[columnWith(24), { paddingBottom: 24 }]}
        >
          <AccessibilityFocuser focusDelay={1000}>
            {loading ? (
              <LoadingState />
            ) : (
              products && (
                <AddFavoriteSearchbox
                  autoFocus={false}
                  searchQuery={query}
                  setSearchQuery={setQuery}
                  placeholder={t('search_dbs_placeholder')}
                  accessibilityLabel={t('search_dbs_placeholder')}
                />
              )
            )}
          </AccessibilityFocuser>
          {!loading && products && (
            <View style={{ marginHorizontal: 24, gap: 16 }}>
              {products.map(ticket => (
                <BuyableTicket key={ticket.productInfo?.id} ticket={ticket} onBought={showTickets} />
              ))}
              {products.length === 0 && (
                <Card>
                  <View style={{ padding: 16 }}>
                    <ErrorNotice
                      error={{ code: 'search_dbs_noresults' }}
                      showIcon={false}
                      showTitle={false}
                      fullWidth
                    />
                  </View>
                </Card>
              )}
            </View>
          )}
          {error && !loading && <ProductsFailed retry={() => void refetch()} />}
        </ScrollView>
      </SharedExpandedStateProvider>
    </SceneContainer>
  );
};

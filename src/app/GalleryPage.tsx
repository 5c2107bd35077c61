import { Suspense } from 'react';
import { ApolloProvider } from '@apollo/client/react/context';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { getApolloClient } from '@/backend/apollo';
import { isDeveloperBuild } from '@/config/buildConfig';
import type { Specimen } from '@/shared/Gallery';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { useStart } from './start/useStart';
import { persistor, store } from './store';

/** What each room shows of its own parts, in this order. */
const rooms: (() => Promise<Specimen[]>)[] = [
  async () => (await import('./accountSpecimens')).accountSpecimens,
  async () => (await import('@/signs/lineSpecimens')).lineSpecimens,
  async () => (await import('@/stop/specimens')).stopSpecimens,
  async () => (await import('@/announcements/specimens')).announcementSpecimens,
  async () => (await import('@/notifications/specimens')).notificationSpecimens,
  async () => (await import('@/search/specimens')).searchSpecimens,
  async () => (await import('@/home/specimens')).homeSpecimens,
  async () => (await import('@/favorites/specimens')).favoriteSpecimens,
  async () => (await import('@/map/specimens')).mapSpecimens,
  async () => (await import('@/ticketCard/specimens')).ticketSpecimens,
  async () => (await import('@/products/specimens')).productSpecimens,
  async () => (await import('@/shop/specimens')).shopSpecimens,
  async () => (await import('@/paymentMethods/specimens')).paymentMethodSpecimens,
  async () => (await import('@/beacons/specimens')).beaconSpecimens,
  async () => (await import('@/digital-travel/specimens')).digitalTravelSpecimens,
  async () => (await import('@/subscriptions/specimens')).subscriptionSpecimens,
  async () => (await import('@/route/specimens')).routeSpecimens,
  async () => (await import('@/route/stepSpecimens')).stepSpecimens,
  async () => (await import('@/more/specimens')).moreSpecimens,
];

const Gallery = lazyWithRetry(async () => {
  const [shared, ...specimens] = await Promise.all([
    import('@/shared/Gallery'),
    ...rooms.map(load => load()),
  ]);
  return () => (
    <ApolloProvider client={getApolloClient()}>
      <shared.Gallery rooms={specimens.flat()} />
    </ApolloProvider>
  );
});

/** The address of a page for developers that travellers never get. */
export const isGalleryAddress = () =>
  Platform.OS === 'web' && isDeveloperBuild && window.location.pathname === '/gallery';

const Page = () => {
  const { isBooted, hasWords } = useStart();
  return <Suspense fallback={null}>{isBooted && hasWords && <Gallery />}</Suspense>;
};

export const GalleryPage = () => (
  <Provider store={store}>
    <PersistGate persistor={persistor}>
      <Page />
    </PersistGate>
  </Provider>
);

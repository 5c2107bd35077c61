import { Suspense } from 'react';
import { ApolloProvider } from '@apollo/client/react/context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { getApolloClient } from '@/backend/apollo';
import type { Example } from '@/shared/Gallery';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { useStart } from './start/useStart';
import { persistor, store } from './store';

/** The examples of each room, in this order; those of `shared/` at the end. */
const rooms: (() => Promise<Example[]>)[] = [
  async () => (await import('./accountExamples')).accountExamples,
  async () => (await import('@/signs/lineExamples')).lineExamples,
  async () => (await import('@/stop/examples')).stopExamples,
  async () => (await import('@/announcements/examples')).announcementExamples,
  async () => (await import('@/notifications/examples')).notificationExamples,
  async () => (await import('@/search/examples')).searchExamples,
  async () => (await import('@/home/examples')).homeExamples,
  async () => (await import('@/favorites/examples')).favoriteExamples,
  async () => (await import('@/map/examples')).mapExamples,
  async () => (await import('@/ticketCard/examples')).ticketExamples,
  async () => (await import('@/products/examples')).productExamples,
  async () => (await import('@/shop/examples')).shopExamples,
  async () => (await import('@/paymentMethods/examples')).paymentMethodExamples,
  async () => (await import('@/beacons/examples')).beaconExamples,
  async () => (await import('@/digital-travel/examples')).digitalTravelExamples,
  async () => (await import('@/subscriptions/examples')).subscriptionExamples,
  async () => (await import('@/route/examples')).routeExamples,
  async () => (await import('@/route/stepExamples')).stepExamples,
  async () => (await import('@/more/examples')).moreExamples,
  async () => (await import('./gallery/examples')).examples,
];

const Gallery = lazyWithRetry(async () => {
  const [shared, ...examples] = await Promise.all([import('@/shared/Gallery'), ...rooms.map(load => load())]);
  return () => (
    <ApolloProvider client={getApolloClient()}>
      <shared.Gallery examples={examples.flat()} />
    </ApolloProvider>
  );
});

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

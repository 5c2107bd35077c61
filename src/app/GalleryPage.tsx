import { Suspense } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { isDeveloperBuild } from '@/config/buildConfig';
import { late } from '@/shared/late';
import { useStart } from './start/useStart';
import { persistor, store } from './store';

const Gallery = late(async () => {
  const [
    { Gallery },
    { accountSpecimens },
    { lineSpecimens },
    { stopSpecimens },
    { notificationSpecimens },
    { searchSpecimens },
    { productSpecimens },
  ] = await Promise.all([
    import('@/shared/Gallery'),
    import('./accountSpecimens'),
    import('@/line/specimens'),
    import('@/stop/specimens'),
    import('@/notifications/specimens'),
    import('@/search/specimens'),
    import('@/products/specimens'),
  ]);
  const rooms = [
    ...accountSpecimens,
    ...lineSpecimens,
    ...stopSpecimens,
    ...notificationSpecimens,
    ...searchSpecimens,
    ...productSpecimens,
  ];
  return () => <Gallery rooms={rooms} />;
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

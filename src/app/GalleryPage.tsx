import { lazy, Suspense, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { isDeveloperBuild } from '@/config/buildConfig';
import { prepareLook } from '@/shared/prepareLook';
import { loadLanguage } from '@/utils/translate';

const Gallery = lazy(async () => ({ default: (await import('@/shared/Gallery')).Gallery }));

/** The address of a page for developers that travellers never get. */
export const isGalleryAddress = () =>
  Platform.OS === 'web' && isDeveloperBuild && window.location.pathname === '/gallery';

export const GalleryPage = () => {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    void Promise.all([prepareLook(), loadLanguage('en')]).then(() => setReady(true));
  }, []);
  return <Suspense fallback={null}>{isReady && <Gallery />}</Suspense>;
};

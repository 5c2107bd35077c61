import { Suspense } from 'react';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { useAfterFirstScreen } from '@/shared/startOrder';
import { ConsentsRefreshEffect } from './ConsentsRefreshEffect';

const LaterEffects = lazyWithRetry(async () => (await import('./LaterEffects')).LaterEffects);

/** The consents come first, since the other dialogs after the start have to wait for them. */
export const Effects = () => {
  const isTime = useAfterFirstScreen();
  return (
    <>
      <ConsentsRefreshEffect />
      {isTime && (
        <Suspense fallback={null}>
          <LaterEffects />
        </Suspense>
      )}
    </>
  );
};

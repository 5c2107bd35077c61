import { Suspense } from 'react';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { useAfterFirstScreen } from '@/shared/startOrder';
import { ConsentsRefreshEffect } from './ConsentsRefreshEffect';

const LaterEffects = lazyWithRetry(async () => (await import('./LaterEffects')).LaterEffects);

/** The consents go ahead: the other questions of a start wait until it is known whether to ask for them. */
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

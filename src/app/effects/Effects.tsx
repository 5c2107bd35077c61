import { Suspense } from 'react';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { useHeadStart } from '@/shared/useHeadStart';
import { ConsentsRefreshEffect } from './ConsentsRefreshEffect';

const LaterEffects = lazyWithRetry(async () => (await import('./LaterEffects')).LaterEffects);

/** The consents go ahead: the other questions of a start wait until it is known whether to ask for them. */
export const Effects = () => {
  const isTime = useHeadStart();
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

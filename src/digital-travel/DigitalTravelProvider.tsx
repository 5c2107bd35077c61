import { Suspense, useMemo, useState, type PropsWithChildren } from 'react';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { DigitalTravelContext, type DigitalTravelValue } from './DigitalTravelContext';

const BoardingDesk = lazyWithRetry(async () => (await import('./BoardingDesk')).BoardingDesk);

/** Answers once the desk is there. */
const awaitDesk = () => {
  let open: (desk: DigitalTravelValue) => void = () => undefined;
  const desk = new Promise<DigitalTravelValue>(resolve => {
    open = resolve;
  });
  return { desk, open };
};

/** The one way to board digitally from any screen. Nothing of it loads before somebody wants to. */
export const DigitalTravelProvider = ({ children }: PropsWithChildren) => {
  const [isNeeded, setNeeded] = useState(false);
  const [{ desk, open }] = useState(awaitDesk);
  const value = useMemo((): DigitalTravelValue => {
    const call = () => {
      setNeeded(true);
      return desk;
    };
    return {
      checkIfBluetoothOk: async () => (await call()).checkIfBluetoothOk(),
      travelWithModal: async request => (await call()).travelWithModal(request),
      travelWithDialog: async request => (await call()).travelWithDialog(request),
    };
  }, [desk]);
  return (
    <DigitalTravelContext value={value}>
      {children}
      {isNeeded && (
        <Suspense fallback={null}>
          <BoardingDesk onOpen={open} />
        </Suspense>
      )}
    </DigitalTravelContext>
  );
};

import { Suspense, useMemo, useState, type PropsWithChildren } from 'react';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { DigitalTravelContext, type DigitalTravelValue } from './DigitalTravelContext';

const BoardingController = lazyWithRetry(
  async () => (await import('./BoardingController')).BoardingController,
);

/** Answers once the controller is there. */
const awaitController = () => {
  let open: (controller: DigitalTravelValue) => void = () => undefined;
  const controller = new Promise<DigitalTravelValue>(resolve => {
    open = resolve;
  });
  return { controller, open };
};

/** The one way to board digitally from any screen. Nothing of it loads before somebody wants to. */
export const DigitalTravelProvider = ({ children }: PropsWithChildren) => {
  const [isNeeded, setNeeded] = useState(false);
  const [{ controller, open }] = useState(awaitController);
  const value = useMemo((): DigitalTravelValue => {
    const call = () => {
      setNeeded(true);
      return controller;
    };
    return {
      checkIfBluetoothOk: async () => (await call()).checkIfBluetoothOk(),
      travelWithModal: async request => (await call()).travelWithModal(request),
      travelWithDialog: async request => (await call()).travelWithDialog(request),
    };
  }, [controller]);
  return (
    <DigitalTravelContext value={value}>
      {children}
      {isNeeded && (
        <Suspense fallback={null}>
          <BoardingController onOpen={open} />
        </Suspense>
      )}
    </DigitalTravelContext>
  );
};

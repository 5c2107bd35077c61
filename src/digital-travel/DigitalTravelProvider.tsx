import { Suspense, useMemo, useState, type PropsWithChildren } from 'react';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { DigitalTravelContext, type DigitalTravelValue } from './DigitalTravelContext';

const BoardingController = lazyWithRetry(
  async () => (await import('./BoardingController')).BoardingController,
);

/** Resolves when the controller is loaded. */
const awaitController = () => {
  let open: (controller: DigitalTravelValue) => void = () => undefined;
  const controller = new Promise<DigitalTravelValue>(resolve => {
    open = resolve;
  });
  return { controller, open };
};

/** Provides digital boarding to all screens. Its code is loaded on first use. */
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

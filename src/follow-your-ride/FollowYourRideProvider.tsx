import { Suspense, useMemo, useRef, useState, type PropsWithChildren } from 'react';
import type { ScanVehiclesParams } from '@/beacons/scanParams';
import { useNavigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { dialogClosed } from '@/shared/dialogClosed';
import { lazyWithRetry, untilLoaded } from '@/shared/lazyWithRetry';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { isLocationReady } from '@/store/locationReady';
import { androidNeedsLocationForBluetooth } from '@/store/platformRules';
import { getState } from '@/store/storeRef';
import { FollowYourRideContext, type ScanPlace } from './FollowYourRideContext';

type Question = 'bluetooth' | 'location';

const FollowYourRideDialogs = lazyWithRetry(
  async () => (await import('./FollowYourRideDialogs')).FollowYourRideDialogs,
);

const isLocationMissing = () => androidNeedsLocationForBluetooth && !isLocationReady(getState());

/** Lets the traveller follow a ride from any screen: asks for permissions, then opens the scan for vehicles. */
export const FollowYourRideProvider = ({ children }: PropsWithChildren) => {
  const navigate = useNavigate();
  const [question, setQuestion] = useState<Question>();
  const [wasAsked, setWasAsked] = useState(false);
  const request = useRef<{ kind: ScanPlace; onSelect?: ScanVehiclesParams['onSelect'] }>({ kind: 'stack' });

  const ask = (next: Question) => {
    setWasAsked(true);
    setQuestion(next);
  };
  const open = () => {
    const { kind, onSelect } = request.current;
    const params = { mode: 'follow_your_ride', onSelect } as const;
    if (kind === 'stack') navigate(Screens.SCAN_VEHICLES, params);
    else navigate(Stacks.SCAN_VEHICLES_MODAL, { screen: Screens.SCAN_VEHICLES, params });
  };
  const checkLocation = () => (isLocationMissing() ? ask('location') : open());

  const onGoToScanVehiclesScreen = useLatestCallback(
    async (kind: ScanPlace, onSelect?: ScanVehiclesParams['onSelect']) => {
      const asked = { kind, onSelect };
      request.current = asked;
      const { isBluetoothReady } = await untilLoaded(() => import('@/beacons/scanning'));
      const isReady = await isBluetoothReady();
      if (request.current !== asked) return;
      if (isReady) checkLocation();
      else ask('bluetooth');
    },
  );

  const goOn = async (next: () => void) => {
    const answered = request.current;
    setQuestion(undefined);
    await dialogClosed();
    // Not if another request has replaced this one.
    if (request.current === answered) next();
  };

  const value = useMemo(
    () => ({
      onGoToScanVehiclesScreen: (...asked: Parameters<typeof onGoToScanVehiclesScreen>) =>
        void onGoToScanVehiclesScreen(...asked),
    }),
    [onGoToScanVehiclesScreen],
  );
  return (
    <FollowYourRideContext value={value}>
      {children}
      {wasAsked && (
        <Suspense fallback={null}>
          <FollowYourRideDialogs
            question={question}
            onClose={() => setQuestion(undefined)}
            onBluetoothOk={() => void goOn(checkLocation)}
            onLocationOk={() => void goOn(open)}
          />
        </Suspense>
      )}
    </FollowYourRideContext>
  );
};

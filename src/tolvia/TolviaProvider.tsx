import { Suspense, useState, type PropsWithChildren } from 'react';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { useLoggedIn } from '@/account/keychain';
import { MMKVStorage } from '@/device/storage';
import { awaitedJointTickets, JointTicketsContext, noJointTickets } from '@/shop/jointTickets';
import { useAppSelector } from '@/store/hooks';
import { switchedOff, TolviaContext, type TolviaState } from './TolviaContext';
import { isTolviaEnabled } from './isTolviaEnabled';
import { WALLET_ID_KEY } from './sdk/walletIdKey';
import { useLoadCount } from './loadTolvia';

const TolviaController = lazyWithRetry(
  async () => (await import('./controller/TolviaController')).TolviaController,
);

/**
 * Provides the joint city ticket to all screens. Loaded when tickets are opened or may exist, and never while the
 * feature is off.
 */
export const TolviaProvider = ({ children }: PropsWithChildren) => {
  const isEnabled = useAppSelector(isTolviaEnabled);
  const isWanted = useLoadCount() > 0;
  const [state, setState] = useState<TolviaState>();
  if (state && !isWanted) setState(undefined);
  const shown = isEnabled ? state : undefined;
  const hasWallet = Boolean(MMKVStorage.getString(WALLET_ID_KEY));
  const isAwaited = useLoggedIn() && isEnabled && (isWanted || hasWallet);
  return (
    <JointTicketsContext value={shown?.tickets ?? (isAwaited ? awaitedJointTickets : noJointTickets)}>
      <TolviaContext value={shown?.tolvia ?? switchedOff}>
        {children}
        {isEnabled && isWanted && (
          <Suspense fallback={null}>
            <TolviaController onChange={setState} />
          </Suspense>
        )}
      </TolviaContext>
    </JointTicketsContext>
  );
};

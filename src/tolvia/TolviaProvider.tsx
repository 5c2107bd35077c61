import { createContext, Suspense, useContext, useEffect, useState, type PropsWithChildren } from 'react';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { JointTicketsContext, type JointTickets } from '@/shop/jointTickets';
import { useAppSelector } from '@/store/hooks';
import { switchedOff, TolviaContext, type TolviaState } from './TolviaContext';
import { isTolviaEnabled } from './isTolviaEnabled';

const TolviaController = lazyWithRetry(
  async () => (await import('./controller/TolviaController')).TolviaController,
);

const OpenContext = createContext(() => {});

/** For the screens around tickets: from their first sight on, the joint ones are there, too. */
export const useOpenTolvia = () => useEffect(useContext(OpenContext), []);

const noTickets: JointTickets = {
  activeCount: 0,
  boughtCount: 0,
  hasPendingOrders: false,
  refresh: () => undefined,
};

/**
 * The joint city ticket for every screen. Nothing of it loads before somebody looks at tickets, nor at all while it is
 * switched off.
 */
export const TolviaProvider = ({ children }: PropsWithChildren) => {
  const isEnabled = useAppSelector(isTolviaEnabled);
  const [isWanted, setWanted] = useState(false);
  const [state, setState] = useState<TolviaState>();
  const [open] = useState(() => () => setWanted(true));
  const shown = isEnabled ? state : undefined;
  return (
    <OpenContext value={open}>
      <JointTicketsContext value={shown?.tickets ?? noTickets}>
        <TolviaContext value={shown?.tolvia ?? switchedOff}>
          {children}
          {isEnabled && isWanted && (
            <Suspense fallback={null}>
              <TolviaController onChange={setState} />
            </Suspense>
          )}
        </TolviaContext>
      </JointTicketsContext>
    </OpenContext>
  );
};

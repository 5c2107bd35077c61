import { useContext, useEffect, useEffectEvent } from 'react';
import { useNavigate } from '@/navigation/navigation';
import { useIsFocused } from '@/navigation/useIsFocused';
import { Screens, type ScreenName } from '@/navigation/routeNames';
import { useTurn } from '@/shared/useModalBoolean';
import { consentsActions, shouldAskAccountConsents, shouldAskDeviceConsents } from '@/store/consents';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ConsentsContext } from './ConsentsContext';

type Question = typeof Screens.DEVICE_CONSENTS | typeof Screens.ACCOUNT_CONSENTS;

/** Opens the screen for new consents when no other dialog is open; other dialogs wait until it is closed. */
export const useConsentsQuestion = (preload: (screen: ScreenName) => Promise<unknown> | undefined) => {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const { isShowingConsents, setIsShowingConsents } = useContext(ConsentsContext);
  const asksDevice = useAppSelector(shouldAskDeviceConsents);
  const asksAccount = useAppSelector(shouldAskAccountConsents);
  // A screen that was opened by a link has priority.
  const isFocused = useIsFocused();
  const canAsk = isFocused && (asksDevice || asksAccount);
  const isItsTurn = useTurn(canAsk || isShowingConsents);

  const ask = useEffectEvent(async (screen: Question, signal: AbortSignal) => {
    // Loaded before it opens, so that it can intercept the back button at once.
    await preload(screen);
    if (signal.aborted) return;
    setIsShowingConsents(true);
    navigate(screen, { mode: 'ONBOARDING' });
    const { _setShouldAskDeviceConsents, _setShouldAskAccountConsents } = consentsActions;
    const isAsked =
      screen === Screens.DEVICE_CONSENTS ? _setShouldAskDeviceConsents : _setShouldAskAccountConsents;
    dispatch(isAsked(false));
  });

  const screen = asksDevice ? Screens.DEVICE_CONSENTS : Screens.ACCOUNT_CONSENTS;
  const mustAsk = isItsTurn && canAsk;
  useEffect(() => {
    if (!mustAsk) return;
    const controller = new AbortController();
    void ask(screen, controller.signal);
    return () => controller.abort();
  }, [mustAsk, screen]);
};

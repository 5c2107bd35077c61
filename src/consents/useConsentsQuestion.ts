import { useContext, useEffect, useEffectEvent } from 'react';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useModalBoolean } from '@/shared/useModalBoolean';
import { consentsActions, shouldAskAccountConsents, shouldAskDeviceConsents } from '@/store/consents';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ConsentsContext } from './ConsentsContext';

/** Opens the question for new consents when no other dialog shows, and holds the others back until it is answered. */
export const useConsentsQuestion = () => {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const { isShowingConsents, setIsShowingConsents } = useContext(ConsentsContext);
  const asksDevice = useAppSelector(shouldAskDeviceConsents);
  const asksAccount = useAppSelector(shouldAskAccountConsents);
  const isItsTurn = useModalBoolean(asksDevice || asksAccount || isShowingConsents);

  const ask = useEffectEvent(() => {
    setIsShowingConsents(true);
    if (asksDevice) {
      navigate(Screens.DEVICE_CONSENTS, { mode: 'ONBOARDING' });
      dispatch(consentsActions._setShouldAskDeviceConsents(false));
    } else {
      navigate(Screens.ACCOUNT_CONSENTS, { mode: 'ONBOARDING' });
      dispatch(consentsActions._setShouldAskAccountConsents(false));
    }
  });

  useEffect(() => {
    if (isItsTurn && (asksDevice || asksAccount)) ask();
  }, [isItsTurn, asksDevice, asksAccount]);
};

import { CommonActions, useIsFocused, useNavigation, type NavigationAction } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { addBackButtonListener } from '@/device/backButton';
import { CloseModalButton } from '@/shared/CloseModalButton';
import { t } from '@/utils/translate';
import { ConsentsContext } from '../ConsentsContext';
import type { Mode } from './listConsents';

/** What the traveller has to confirm before leaving. */
export type Doubt = 'REFUSE_ALL' | 'LOSE_CHANGES';

/** Whether the action opens a new screen, as a link does, instead of returning to an existing one. */
const leadsOn = ({ type, payload }: NavigationAction) => {
  const routes = (payload as { routes?: { key?: string }[] } | undefined)?.routes;
  return type === 'NAVIGATE' || Boolean(routes?.some(({ key }) => !key));
};

/**
 * Intercepts every way of leaving the screen, so that the question isn't skipped and no changes are lost unnoticed.
 */
export const useLeaving = (mode: Mode, hasChanges: boolean) => {
  const navigation = useNavigation();
  const { setIsShowingConsents } = useContext(ConsentsContext);
  const [doubt, setDoubt] = useState<Doubt>();
  const isClosing = useRef(false);
  /** A navigation that waits for the answer. */
  const next = useRef<NavigationAction>(undefined);

  const close = () => {
    isClosing.current = true;
    setDoubt(undefined);
    setIsShowingConsents(false);
    navigation.dispatch(next.current ?? CommonActions.goBack());
  };

  const toConfirm = mode === 'ONBOARDING' ? 'REFUSE_ALL' : hasChanges ? 'LOSE_CHANGES' : undefined;
  const leave = () => (toConfirm ? setDoubt(toConfirm) : close());
  // The listeners below are registered once, so they need the latest functions.
  const latest = useRef({ toConfirm, leave });
  useEffect(() => {
    latest.current = { toConfirm, leave };
  });

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    return addBackButtonListener(() => {
      // A browser that is already on its way back would go back twice.
      if (!latest.current.toConfirm) return false;
      latest.current.leave();
      return true;
    });
  }, [isFocused]);

  // For gestures, links and browsers that report their Back button afterwards.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        if (isClosing.current || !latest.current.toConfirm) return;
        event.preventDefault();
        const { action } = event.data;
        if (leadsOn(action)) next.current = action;
        else latest.current.leave();
      }),
    [navigation],
  );

  // Other dialogs wait while the question is open, but not while another screen covers it.
  useEffect(() => {
    if (mode !== 'ONBOARDING') return;
    setIsShowingConsents(isFocused);
    return () => setIsShowingConsents(false);
  }, [mode, isFocused, setIsShowingConsents]);

  useLayoutEffect(() => {
    if (mode === 'SETTINGS') return;
    const texts = mode === 'ONBOARDING' && {
      accessibilityLabel: t('acc_consent_close_label'),
      accessibilityHint: t('acc_consent_close_hint'),
    };
    const close = () => latest.current.leave();
    navigation.setOptions({
      headerLeft: () => <CloseModalButton shouldGoBack={false} onPress={close} {...texts} />,
    });
  }, [navigation, mode]);

  return { doubt, setDoubt, close };
};

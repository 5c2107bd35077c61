import { CommonActions, useIsFocused, useNavigation, type NavigationAction } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { addBackButtonListener } from '@/device/backButton';
import { CloseModalButton } from '@/shared/CloseModalButton';
import { t } from '@/utils/translate';
import { ConsentsContext } from '../ConsentsContext';
import type { Mode } from './listConsents';

/** What the traveller has to confirm before the screen closes. */
export type Doubt = 'REFUSE_ALL' | 'LOSE_CHANGES';

/** Goes on to something new, such as a link, where a way back leads to screens that are there already. */
const leadsOn = ({ type, payload }: NavigationAction) => {
  const routes = (payload as { routes?: { key?: string }[] } | undefined)?.routes;
  return type === 'NAVIGATE' || Boolean(routes?.some(({ key }) => !key));
};

/** Every way out of the screen follows one rule: the question is not slipped past, and no change is lost in silence. */
export const useLeaving = (mode: Mode, hasChanges: boolean) => {
  const navigation = useNavigation();
  const { setIsShowingConsents } = useContext(ConsentsContext);
  const [doubt, setDoubt] = useState<Doubt>();
  const isClosing = useRef(false);
  /** What was to be opened meanwhile: it waits for the answer. */
  const next = useRef<NavigationAction>(undefined);

  const close = () => {
    isClosing.current = true;
    setDoubt(undefined);
    setIsShowingConsents(false);
    navigation.dispatch(next.current ?? CommonActions.goBack());
  };

  const toConfirm = mode === 'ONBOARDING' ? 'REFUSE_ALL' : hasChanges ? 'LOSE_CHANGES' : undefined;
  const leave = () => (toConfirm ? setDoubt(toConfirm) : close());
  // The header and the back button live longer than one rendering.
  const latest = useRef({ toConfirm, leave });
  useEffect(() => {
    latest.current = { toConfirm, leave };
  });

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    return addBackButtonListener(() => {
      latest.current.leave();
      return true;
    });
  }, [isFocused]);

  // Gestures, links and browsers that tell of their Back only afterwards come this way.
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

  // However it went, nobody has to wait for a question that is gone, or that lies beneath what a link has opened.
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

import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { addBackButtonListener } from '@/device/backButton';
import { CloseModalButton } from '@/shared/CloseModalButton';
import { t } from '@/utils/translate';
import { ConsentsContext } from '../ConsentsContext';
import type { Mode } from './listConsents';

/** What the traveller has to confirm before the screen closes. */
export type Doubt = 'REFUSE_ALL' | 'LOSE_CHANGES';

/** Every way out of the screen follows one rule: the question is not slipped past, and no change is lost in silence. */
export const useLeaving = (mode: Mode, hasChanges: boolean) => {
  const navigation = useNavigation();
  const { setIsShowingConsents } = useContext(ConsentsContext);
  const [doubt, setDoubt] = useState<Doubt>();

  const close = () => {
    setDoubt(undefined);
    setIsShowingConsents(false);
    navigation.goBack();
  };

  const leave = () => {
    if (mode === 'ONBOARDING') setDoubt('REFUSE_ALL');
    else if (hasChanges) setDoubt('LOSE_CHANGES');
    else close();
  };
  // The header and the back button live longer than one rendering.
  const latest = useRef(leave);
  useEffect(() => {
    latest.current = leave;
  });

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    return addBackButtonListener(() => {
      latest.current();
      return true;
    });
  }, [isFocused]);

  useLayoutEffect(() => {
    if (mode === 'SETTINGS') return;
    const texts = mode === 'ONBOARDING' && {
      accessibilityLabel: t('acc_consent_close_label'),
      accessibilityHint: t('acc_consent_close_hint'),
    };
    navigation.setOptions({
      headerLeft: () => <CloseModalButton shouldGoBack={false} onPress={() => latest.current()} {...texts} />,
    });
  }, [navigation, mode]);

  return { doubt, setDoubt, close };
};

import { useContext, useEffect, useState } from 'react';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';

/** Whether to ask how departures should be shown: once, and not with a screen reader. */
export const usePickerPrompt = () => {
  const dispatch = useAppDispatch();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const hasBeenShown = useAppSelector(preferencesSelectors.hasShownRtPickerModal);
  const [isPicking, setPicking] = useState(!hasBeenShown && !screenReaderEnabled);
  useEffect(() => {
    if (screenReaderEnabled) dispatch(preferencesActions.setHasShownRtPickerModal(true));
  }, [screenReaderEnabled, dispatch]);
  // Phones report a screen reader only after the first render.
  return [isPicking && !screenReaderEnabled, setPicking] as const;
};

import { useContext, useEffect, useState } from 'react';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';

/** How departures are to be written is asked once, and never of those who hear them. */
export const usePickerPrompt = () => {
  const dispatch = useAppDispatch();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const hasBeenShown = useAppSelector(preferencesSelectors.hasShownRtPickerModal);
  const [isPicking, setPicking] = useState(!hasBeenShown && !screenReaderEnabled);
  useEffect(() => {
    if (screenReaderEnabled) dispatch(preferencesActions.setHasShownRtPickerModal(true));
  }, [screenReaderEnabled, dispatch]);
  // A phone tells of its screen reader only after the first screen was drawn.
  return [isPicking && !screenReaderEnabled, setPicking] as const;
};

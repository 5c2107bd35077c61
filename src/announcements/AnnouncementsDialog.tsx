import { Suspense, useEffect, useState } from 'react';
import { useIsFocused } from '@/navigation/useIsFocused';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { useModalBoolean } from '@/shared/useModalBoolean';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import type { PopupProps } from './popup/PopupSheet';

// Most travellers have seen all there is: the screen must not wait for what nobody needs.
const PopupSheet = lazyWithRetry(async () => (await import('./popup/PopupSheet')).PopupSheet);

/** The screen comes first. */
const READY_AFTER = 500;

/** Tells once what changes at a stop or on a line, when no other dialog shows. */
export const AnnouncementsDialog = (props: PopupProps) => {
  const { announcements, stop, line } = props;
  const isSwitchedOn = useAppSelector(isFeatureEnabledLegacy('show_announcement_popups'));
  const isWanted = useAppSelector(preferencesSelectors.getShowAnnouncementsPopups);
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), READY_AFTER);
    return () => clearTimeout(timer);
  }, []);

  // A screen that somebody has left behind stays quiet until they come back.
  const isFocused = useIsFocused();
  const mayShow = announcements.length > 0 && isSwitchedOn && isWanted && isFocused && !!(stop || line);
  const isItsTurn = useModalBoolean(isReady && mayShow);
  const isOpen = mayShow && isItsTurn;
  // It leaves with what it showed, and keeps the second half of a hasty double press from what lies below.
  const [shown, setShown] = useState<PopupProps>();
  if (isOpen && shown !== props) setShown(props);
  return (
    shown && (
      <Suspense fallback={null}>
        <PopupSheet {...shown} isOpen={isOpen} onHidden={() => setShown(undefined)} />
      </Suspense>
    )
  );
};

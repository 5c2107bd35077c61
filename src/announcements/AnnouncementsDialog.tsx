import { Suspense, useState } from 'react';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { useIsPast } from '@/shared/useIsPast';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import type { PopupProps } from './popup/PopupSheet';

// Loaded when it is needed, since most travellers have already seen all announcements.
const PopupSheet = lazyWithRetry(async () => (await import('./popup/PopupSheet')).PopupSheet);

/** In milliseconds, so that the screen renders first. */
const READY_AFTER = 500;

/** Shows new changes at a stop or on a line once, when no other dialog is open. */
export const AnnouncementsDialog = (props: PopupProps) => {
  const { announcements, stop, line } = props;
  const isSwitchedOn = useAppSelector(isFeatureEnabledLegacy('show_announcement_popups'));
  const isWanted = useAppSelector(preferencesSelectors.getShowAnnouncementsPopups);
  const isReady = useIsPast(READY_AFTER);

  const isWaiting = isReady && announcements.length > 0 && isSwitchedOn && isWanted && !!(stop || line);
  // Keeps its content while it closes.
  const [shown, setShown] = useState<PopupProps>();
  if (isWaiting && shown !== props) setShown(props);
  return (
    shown && (
      <Suspense fallback={null}>
        <PopupSheet {...shown} isWaiting={isWaiting} onHidden={() => setShown(undefined)} />
      </Suspense>
    )
  );
};

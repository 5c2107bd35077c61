import { Suspense, useState } from 'react';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { useIsPast } from '@/shared/useIsPast';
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
  const isReady = useIsPast(READY_AFTER);

  const isWaiting = isReady && announcements.length > 0 && isSwitchedOn && isWanted && !!(stop || line);
  // It leaves with what it showed, and keeps the second half of a hasty double press from what lies below.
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

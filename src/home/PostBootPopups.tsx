import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ConsentsContext } from '@/consents/ConsentsContext';
import { useIsFocused } from '@/navigation/useIsFocused';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { areConsentsBusy } from '@/store/consents';
import { useAppSelector } from '@/store/hooks';
import { InAppRating, type RatingHandle } from './popups/InAppRating';
import { WhatsNewDialog, type WhatsNewHandle } from './popups/WhatsNewDialog';

type Popup = 'whatsNew' | 'rating';

/** Shows the dialogs one after another; not while consents are being asked or another screen is open. */
const Popups = () => {
  const isRefreshingConsents = useAppSelector(areConsentsBusy);
  const { isShowingConsents } = useContext(ConsentsContext);
  const isFocused = useIsFocused();
  const canShow = isFocused && !isRefreshingConsents && !isShowingConsents;
  const whatsNew = useRef<WhatsNewHandle>(null);
  const rating = useRef<RatingHandle>(null);
  const [waiting, setWaiting] = useState<Popup[]>([]);
  const showing = useRef<Popup>(undefined);

  const showNext = useEffectEvent((popups: Popup[]) => {
    if (showing.current) return;
    showing.current = popups.includes('whatsNew') ? 'whatsNew' : popups[0];
    if (showing.current === 'whatsNew') whatsNew.current?.showWhatsNew();
    if (showing.current === 'rating') rating.current?.showInAppRating();
  });
  useEffect(() => {
    if (canShow) showNext(waiting);
  }, [waiting, canShow]);

  const join = (popup: Popup) => setWaiting(others => [...others, popup]);
  const leave = (popup: Popup) => {
    showing.current = undefined;
    setWaiting(others => others.filter(other => other !== popup));
  };
  return (
    <>
      <WhatsNewDialog
        ref={whatsNew}
        onWhatsNewAvailable={() => join('whatsNew')}
        onWhatsNewDone={() => leave('whatsNew')}
      />
      <InAppRating
        ref={rating}
        onInAppRatingAvailable={() => join('rating')}
        onInAppRatingDone={() => leave('rating')}
      />
    </>
  );
};

/** The dialogs after the start: news about this version, and the request for a rating. */
export const PostBootPopups = () => {
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  return screenReaderEnabled ? null : <Popups />;
};

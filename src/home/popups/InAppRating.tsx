import { differenceInDays } from 'date-fns';
import { useEffect, useEffectEvent, useImperativeHandle, useState, type Ref } from 'react';
import { appVersion } from '@/config/appVersion';
import { getConfig, getInAppRatingIntervalInDays } from '@/config/remoteConfig';
import { isReviewAvailable, requestReview } from '@/device/review';
import { useFeedbackDialog } from '@/feedback/useFeedbackDialog';
import { Alert } from '@/shared/Alert';
import { dialogClosed } from '@/shared/dialogClosed';
import { isAnalyticsConsentGiven } from '@/store/consents';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { wait } from '@/utils/wait';
import { RatingDialog } from './RatingDialog';

const END_AFTER = 750;

export interface RatingHandle {
  showInAppRating: () => void;
}

interface Props {
  ref: Ref<RatingHandle>;
  onInAppRatingAvailable: () => void;
  onInAppRatingDone: () => void;
}

const isDue = async (latest: number) =>
  differenceInDays(Date.now(), latest) >= getInAppRatingIntervalInDays(getConfig()) &&
  (await isReviewAvailable());

/** Asks from time to time whether the traveller likes the app: if so, opens the store, else the feedback form. */
export const InAppRating = ({ ref, onInAppRatingAvailable, onInAppRatingDone }: Props) => {
  const dispatch = useAppDispatch();
  const latest = useAppSelector(preferencesSelectors.getLatestAppRatingTimestamp);
  const { showFeedbackDialog, alertProps } = useFeedbackDialog();
  const [shown, setShown] = useState<'question' | 'offer'>();

  const announce = useEffectEvent(onInAppRatingAvailable);
  useEffect(() => {
    let isCurrent = true;
    void isDue(latest).then(due => due && isCurrent && announce());
    return () => {
      isCurrent = false;
    };
  }, [latest]);

  useImperativeHandle(ref, () => ({
    showInAppRating: () => {
      setShown('question');
      void logEvent('SCREEN_RATING', { appVersion });
      // Whatever the answer, the next question follows after a full interval.
      dispatch(preferencesActions.setLatestAppRatingTimestamp(Date.now()));
    },
  }));

  const end = () => {
    setShown(undefined);
    onInAppRatingDone();
  };

  const like = async () => {
    void logEvent('PRESS_RATING_THUMBSUP');
    setShown(undefined);
    await dialogClosed();
    await requestReview().catch(() => undefined);
    end();
  };

  const dislike = async () => {
    void logEvent('PRESS_RATING_THUMBSDOWN');
    setShown(undefined);
    if (!isAnalyticsConsentGiven(getState())) return end();
    await dialogClosed();
    setShown('offer');
  };

  const closeOffer = async () => {
    setShown(undefined);
    await wait(END_AFTER);
    onInAppRatingDone();
  };

  const giveFeedback = async () => {
    void closeOffer();
    await dialogClosed();
    await showFeedbackDialog();
  };

  return (
    <>
      <RatingDialog visible={shown === 'question'} onThumbsUp={like} onThumbsDown={dislike} onClose={end} />
      <Alert
        visible={shown === 'offer'}
        title={t('in_app_rating_feedback_title')}
        description={t('in_app_rating_feedback_message')}
        actionButtonText={t('in_app_rating_feedback_give_feedback_button')}
        actionButtonOnPress={giveFeedback}
        cancelButtonText={t('in_app_rating_feedback_later_button')}
        cancelButtonOnPress={closeOffer}
      />
      <Alert {...alertProps} />
    </>
  );
};

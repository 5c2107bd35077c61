import { useCallback, useState } from 'react';
import { usePermissionPages } from '@/navigation/usePermissionPages';
import { isAnalyticsConsentGiven } from '@/store/consents';
import { getState } from '@/store/storeRef';
import { t } from '@/utils/translate';
import { useFeedbackForm } from './useFeedbackForm';

/** In milliseconds: how long the app is hidden from screen readers, while the form covers it. */
const FORM_TIME = 5000;

/**
 * Opens the feedback form, for which consent for analytics is needed. The caller renders an `Alert` with
 * `alertProps`.
 */
export const useFeedbackDialog = () => {
  const { openConsents } = usePermissionPages();
  const openFeedbackForm = useFeedbackForm();
  const [hideAccessibility, setHideAccessibility] = useState(false);
  const [isConsentMissing, setConsentMissing] = useState(false);

  const showFeedbackDialog = useCallback(async () => {
    if (!isAnalyticsConsentGiven(getState())) {
      setConsentMissing(true);
      return;
    }
    setHideAccessibility(true);
    const hasOpened = await openFeedbackForm();
    setTimeout(() => setHideAccessibility(false), hasOpened ? FORM_TIME : 0);
  }, [openFeedbackForm]);

  const giveConsent = () => {
    setConsentMissing(false);
    openConsents();
  };

  const alertProps = {
    visible: isConsentMissing,
    title: t('cookie_consent_missing_modal_title'),
    description: t('cookie_consent_missing_modal_description'),
    cancelButtonText: t('cookie_consent_missing_cancel'),
    cancelButtonOnPress: () => setConsentMissing(false),
    actionButtonText: t('cookie_consent_missing_approve'),
    actionButtonOnPress: giveConsent,
  };
  return { showFeedbackDialog, hideAccessibility, alertProps };
};

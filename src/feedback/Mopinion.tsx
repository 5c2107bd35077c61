import { Suspense, useEffect } from 'react';
import { MOPINION_ID } from '@/config/buildConfig';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { deploy } from '@/telemetry/surveyService';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { useConfirmation } from './useConfirmation';

const logger = createLogger('Mopinion');

// Loaded when it is needed, since surveys are rare.
const Alert = lazyWithRetry(async () => (await import('@/shared/Alert')).Alert);

const Deployment = () => {
  const { showConfirmationDialog, setConfirmationReply, askForConfirmation } = useConfirmation();
  useEffect(
    () =>
      deploy({
        deploymentId: MOPINION_ID,
        askForConfirmation,
        getLanguage: () => preferencesSelectors.getCurrentLanguage(getState()),
      }),
    [askForConfirmation],
  );
  if (!showConfirmationDialog) return null;
  return (
    <Suspense fallback={null}>
      <Alert
        visible
        title={t('mopinion_feedback_confirmation_title')}
        description={t('mopinion_feedback_confirmation_description')}
        actionButtonText={t('mopinion_feedback_confirmation_yes')}
        actionButtonOnPress={() => setConfirmationReply(true)}
        cancelButtonText={t('mopinion_feedback_confirmation_no')}
        cancelButtonOnPress={() => setConfirmationReply(false)}
      />
    </Suspense>
  );
};

/** Lets the survey service ask the traveller from time to time. */
export const Mopinion = () => {
  const isEnabled = useAppSelector(isFeatureEnabledLegacy('mopinion'));
  useEffect(() => {
    logger.info('checking mopinion permissions...');
    if (!isEnabled) logger.info('mopinion not enabled');
    else if (MOPINION_ID) logger.info('mopinion enabled');
    else logger.warn('ID not found!');
  }, [isEnabled]);
  return isEnabled && MOPINION_ID ? <Deployment /> : null;
};

import { useEffect } from 'react';
import { refreshConsents } from '@/consents/refreshConsents';
import { isAnalyticsConsentGiven, isPushConsentGiven } from '@/store/consents';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCachedEvents, intializeServices, resetCachedEvents, sendEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { writeFileLoggingToConsole } from '@/telemetry/logTransport';

const logger = createLogger('ConsentsRefreshEffect');

/** In milliseconds, until the services accept events. */
const START_TIME = 1000;

const sendHeldEvents = () => {
  writeFileLoggingToConsole().catch(error => logger.warn('The log file could not be read', error));
  for (const { tag, data } of getCachedEvents()) {
    logger.info(`Logging cached event ${tag}`);
    void sendEvent(tag, data);
  }
  resetCachedEvents();
};

/**
 * Refreshes the consents and starts the services that they allow. Then sends them the events that were logged before.
 */
export const ConsentsRefreshEffect = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    logger.info('Refreshing consents');
    void dispatch(refreshConsents());
  }, [dispatch]);

  const mayMeasure = useAppSelector(isAnalyticsConsentGiven);
  const mayPush = useAppSelector(isPushConsentGiven);
  // Each consent allows other services.
  useEffect(intializeServices, [mayMeasure, mayPush]);
  useEffect(() => {
    if (!mayMeasure) return;
    const timer = setTimeout(sendHeldEvents, START_TIME);
    return () => clearTimeout(timer);
  }, [mayMeasure]);
  return null;
};

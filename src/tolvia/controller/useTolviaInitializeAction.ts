import { createLogger } from '@/utils/logger';
import { initialize, INTERVAL_IN_MS_BETWEEN_INSTALL_RETRIES, MAX_INSTALL_RETRIES } from '../sdk/TolviaSDK';
import { useAttempts, useCountedAction } from './useCountedAction';

const logger = createLogger('TolviaProvider');

const SERVICE = '201';
const successes = ['0', '10'];

type Installation = Awaited<ReturnType<typeof initialize>>;

export const isInstalled = ({ installCode, serviceList, serviceInfo }: Partial<Installation> = {}) =>
  successes.includes(String(installCode)) &&
  String(serviceList?.[0]?.serviceId) === SERVICE &&
  String(serviceInfo?.serviceId) === SERVICE;

/** Initialises the partner's software, with several attempts. */
export const useTolviaInitializeAction = () => {
  const { run, result, loading, error, nbOfRetries } = useCountedAction(() => {
    logger.debug('initializing Tolvia Provider');
    return initialize();
  });
  const isInitialized = isInstalled(result);
  useAttempts({
    isDue: !isInitialized,
    loading,
    nbOfRetries,
    maxRetries: MAX_INSTALL_RETRIES,
    interval: INTERVAL_IN_MS_BETWEEN_INSTALL_RETRIES,
    attempt: () => void run(),
  });
  return { init: run, loading, error, result: { ...result, isInitialized, nbOfRetries } };
};

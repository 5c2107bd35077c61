import { useEffect } from 'react';
import { deviceSelectors } from '@/store/device';
import { useAppSelector } from '@/store/hooks';
import { createLogger } from '@/utils/logger';

const logger = createLogger('LogoutReasonEffect');

const useLogged = (name: string, value: unknown) =>
  useEffect(() => logger.info(`${name}: ${value}`), [name, value]);

/** Writes down how the last sign-out came about. Of its error only the status: the rest could hold a token. */
export const LogoutReasonEffect = () => {
  const error = useAppSelector(deviceSelectors.getLatestLogoutError);
  useLogged('latestLogoutReason', useAppSelector(deviceSelectors.getLatestLogoutReason));
  useLogged('latestLogoutTimestamp', useAppSelector(deviceSelectors.getLatestLogoutTimestamp));
  useLogged('latestLogoutError status', JSON.stringify(error?.status));
  return null;
};

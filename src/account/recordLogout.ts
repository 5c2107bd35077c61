import type { LogoutReason } from '@/backend/authErrors';
import { deviceActions } from '@/store/device';
import { dispatch } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import { errorFacts } from './errorFacts';

const logger = createLogger('src/account/keychain');

let latest: number | undefined;

/** Whether that sign-out happened in this run of the app. */
export const isOfThisRun = (timestamp?: number) => timestamp !== undefined && timestamp === latest;

/** Stores reason and time of a sign-out, for support. */
export const recordLogout = (reason: LogoutReason, error?: unknown) => {
  const facts = error ? errorFacts(error) : undefined;
  logger.info('Reset reason:', reason, ...(facts ? [facts] : []));
  latest = Math.floor(Date.now() / 1000);
  try {
    dispatch(deviceActions.setLatestLogoutReason(reason));
    dispatch(deviceActions.setLatestLogoutError(facts));
    dispatch(deviceActions.setLatestLogoutTimestamp(latest));
  } catch {
    logger.info('Could not set logout reason');
  }
};

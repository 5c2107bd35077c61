import type { LogoutReason } from '@/backend/authErrors';
import { deviceActions } from '@/store/device';
import { dispatch } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import { errorFacts } from './errorFacts';

const logger = createLogger('src/account/keychain');

let latest: number | undefined;

/** Whether a sign-out of that time happened since the app was started. */
export const isOfThisRun = (timestamp?: number) => timestamp !== undefined && timestamp === latest;

/** Why and when the phone was last signed out, for whoever has to find out. */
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

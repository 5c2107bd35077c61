import { logout, untilRevoked } from '@/account/accountApi';
import { errorFacts } from '@/account/errorFacts';
import { resetAppolloClient } from '@/backend/apollo';
import { disableFeatures } from '@/device/pushService';
import { MMKVStorage } from '@/device/storage';
import { restart } from '@/device/updates';
import { clearActiveStopNotification } from '@/notifications/stopAlarm';
import { dispatch, stopSaving } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { preservingEarlierOrders } from '@/tolvia/earlierOrders';
import { forgetWallet } from '@/tolvia/forgetWallet';
import { preservingTransactions } from '@/transactions/store';
import { wait } from '@/utils/wait';

/** In milliseconds. The restart would end the revocation of the login. */
const REVOCATION_TIMEOUT = 3000;

/** Deletes all data, signs out and restarts the app. */
export const resetApp = async () => {
  // Else the state would be saved again.
  stopSaving();
  // Else the next start would say that it has ended.
  dispatch(clearActiveStopNotification());
  try {
    await logout('RESET_APP_BY_USER_REQUEST');
  } catch (error) {
    void logEvent('LOGOUT_WHILE_RESET_FAILED', errorFacts(error));
  }
  // The push service remembers across starts what it may do, but the consents are deleted.
  void disableFeatures(['push', 'message_center', 'analytics']).catch(() => undefined);
  await forgetWallet();
  // Before the storage is cleared, since the app still writes to it until the restart.
  await Promise.race([untilRevoked(), wait(REVOCATION_TIMEOUT)]);
  preservingTransactions(() => preservingEarlierOrders(MMKVStorage.clearAll));
  await resetAppolloClient();
  await restart();
};

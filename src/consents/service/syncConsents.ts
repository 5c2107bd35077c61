import { getAuth0Id } from '@/account/keychain';
import {
  consentsActions,
  getConsents,
  getInstallationId,
  getUnsyncedLocalConsents,
  isDeviceConsent,
  type UnsyncedConsent,
} from '@/store/consents';
import { dispatch, getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import { setAccountConsents, setDeviceConsents } from './consentService';

const logger = createLogger('Consents');

/** The answers to send, without purposes that the service doesn't know: it would refuse all of them. */
const getUnsent = () => {
  const offered = new Set(getConsents(getState()).data?.map(({ id }) => id));
  return getUnsyncedLocalConsents(getState()).filter(({ id }) => offered.has(id));
};

/** Removes the answers that were sent, unless they have changed meanwhile. */
const forget = (sent: UnsyncedConsent[]) => {
  const rest = getUnsyncedLocalConsents(getState()).filter(answer => !sent.includes(answer));
  dispatch(consentsActions.setUnsyncedConsents(rest));
};

const push = async () => {
  dispatch(consentsActions._setConsentsSynced(false));
  try {
    const ofDevice = getUnsent().filter(isDeviceConsent);
    if (ofDevice.length) {
      logger.info('Saving consents on device-level in OneTrust');
      await setDeviceConsents(getInstallationId(getState()), ofDevice);
      forget(ofDevice);
    }
    // Read at the same time, so that answers are never sent for another account.
    const userId = getAuth0Id();
    const ofAccount = getUnsent().filter(answer => !isDeviceConsent(answer));
    if (userId && ofAccount.length) {
      logger.info('Saving consents on account-level in OneTrust');
      await setAccountConsents(userId, ofAccount);
      forget(ofAccount);
      logger.info('Saving consents on account-level in OneTrust done');
    }
    dispatch(consentsActions._setConsentsSynced(true));
  } catch (error) {
    logger.error('The consents could not be sent', error);
  }
};

let last = Promise.resolve();

/** Sends the unsent answers, after a running request. Never rejects. */
export const syncConsents = (): Promise<void> => {
  last = last.then(push);
  return last;
};

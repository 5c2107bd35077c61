import { getAuth0Id, isLoggedIn } from '@/account/keychain';
import { getConfig, getDefaultConsents } from '@/config/remoteConfig';
import {
  areConsentsSynced,
  consentsActions as actions,
  getConsents,
  getInstallationId,
  getUnsyncedLocalConsents,
  hasAskedConsents,
  isDeviceConsent,
  type Consent,
} from '@/store/consents';
import type { AppThunk } from '@/store/state';
import { dispatch, getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import * as consentService from './service/consentService';
import { mergeConsents } from './service/mergeConsents';
import { syncConsents } from './service/syncConsents';

const logger = createLogger('Consents');

const none: Consent[] = [];
const getLocal = () => getConsents(getState()).data ?? none;
const getUnsent = () => getUnsyncedLocalConsents(getState());

/** Earlier versions only stored that something wasn't sent, not what. */
const findUnsent = () => {
  if (areConsentsSynced(getState()) || getUnsent().length) return;
  const answered = getLocal().filter(({ status }) => status !== 'NOT_ASKED');
  dispatch(actions.addUnsyncedConsents(answered.map(({ id, status }) => ({ id, status }))));
};

/** The service's answers, overridden by those that weren't sent yet. */
const readConsents = async (): Promise<Consent[]> => {
  findUnsent();
  await syncConsents();
  const local = getLocal();
  const userId = getAuth0Id();
  const [ofDevice, ofAccount, all] = await Promise.all([
    consentService.getDeviceConsents(getInstallationId(getState())),
    consentService.getAccountConsents(userId),
    consentService.getAllConsents(),
  ]);
  // If something has changed during the request, the result is outdated: read again.
  if (getLocal() !== local || getAuth0Id() !== userId) return readConsents();
  return mergeConsents(
    userId ? all : all.filter(isDeviceConsent),
    getUnsent(),
    ofDevice.filter(isDeviceConsent),
    ofAccount.filter(consent => !isDeviceConsent(consent)),
    local,
  );
};

/** Asks once per run of the app, first for the device's consents. */
const askAboutNew = (consents: Consent[]) => {
  if (hasAskedConsents(getState())) return;
  const open = consents.filter(({ status }) => status === 'NOT_ASKED');
  const isDeviceOpen = open.some(isDeviceConsent);
  const isAccountOpen = !isDeviceOpen && open.length > 0 && isLoggedIn();
  dispatch(actions._setShouldAskDeviceConsents(isDeviceOpen));
  dispatch(actions._setShouldAskAccountConsents(isAccountOpen));
  if (isDeviceOpen || isAccountOpen) dispatch(actions._setHasAskedConsents(true));
};

/** Synchronises with the consent service, and asks for new consents. */
export const refreshConsents = (): AppThunk<Promise<void>> => async () => {
  logger.info('Refresh consents...');
  dispatch(actions._setConsents({ loading: true, error: undefined }));
  try {
    const data = await readConsents();
    askAboutNew(data);
    dispatch(actions._setConsents({ data, loading: false, error: undefined }));
    // Answers for purposes that were unknown before can be sent now.
    if (getUnsent().length) void syncConsents();
  } catch (error) {
    logger.error('Something went wrong when refreshing consents!', error);
    const result = getLocal().length
      ? { error: 'Something went wrong when trying to reach the server.' }
      : { data: mergeConsents(getDefaultConsents(getConfig()), getUnsent()) };
    dispatch(actions._setConsents({ ...result, loading: false }));
  }
};

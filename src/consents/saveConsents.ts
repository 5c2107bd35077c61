import { getConfig, getConsentPermissionConfig } from '@/config/remoteConfig';
import {
  consentsActions as actions,
  getConsents,
  type Consent,
  type UnsyncedConsent,
} from '@/store/consents';
import { dispatch, getState } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { syncConsents } from './service/syncConsents';

const logger = createLogger('Consents');

const getLocal = () => getConsents(getState()).data ?? [];

/** Stores the answers to all known purposes and sends them. */
export const saveConsents = (answers: Consent[]) => {
  logger.info(
    'saving consents',
    answers.map(({ name, status }) => `${name.en}: ${status}`),
  );
  void logEvent('UPDATE_CONSENTS', Object.fromEntries(answers.map(({ id, status }) => [id, status])));

  const local = getLocal();
  const data = local.map(consent => answers.find(({ id }) => id === consent.id) ?? consent);
  // Only changes are sent, since the others may have been changed on another phone.
  const changed = data.filter(({ status }, index) => status !== local[index]?.status);
  dispatch(actions.addUnsyncedConsents(changed.map(({ id, status }) => ({ id, status }))));
  logger.info('Saving consents locally in redux...');
  dispatch(actions._setConsents({ data, loading: false, error: undefined }));
  logger.info('Saving consents done');
  void syncConsents();
};

/** Answers to unknown purposes are stored until the next refresh. */
const answer = (ids: string[], isGiven: boolean) => {
  const status: UnsyncedConsent['status'] = isGiven ? 'GIVEN' : 'REJECTED';
  const known = getLocal().filter(({ id }) => ids.includes(id));
  if (known.length) saveConsents(known.map(consent => ({ ...consent, status })));
  else dispatch(actions.addUnsyncedConsents(ids.map(id => ({ id, status }))));
};

const purposes = () => getConsentPermissionConfig(getConfig());

export const updatePersonalizedTravelConsent = (isGiven: boolean) => {
  logger.info('Tailored travel information:', isGiven ? 'GIVEN' : 'REJECTED');
  answer([purposes().personalizedTravelInformationId], isGiven);
};

export const updateNotificationsConsent = (isGiven: boolean) =>
  answer(purposes().notificationsConsentIds, isGiven);

import { getConfig, getConsentPermissionConfig } from '@/config/remoteConfig';
import type { Consent } from '@/store/consents';
import { requestLocationPermission, requestNotificationsPermissions } from '@/store/devicePermissions';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { saveConsents } from '../saveConsents';

/** Requests the phone's permissions for the given consents, if the system hasn't asked before. */
const askPhone = async (consents: Consent[]) => {
  const { locationConsentIds, notificationsConsentIds } = getConsentPermissionConfig(getConfig());
  const isAnyGiven = (ids: string[]) =>
    consents.some(({ id, status }) => status === 'GIVEN' && ids.includes(id));
  const wasAsked = (flag: 'isLocationPermissionPopupShown' | 'isNotificationPermissionPopupShown') =>
    preferencesSelectors[flag](getState());

  if (isAnyGiven(locationConsentIds) && !wasAsked('isLocationPermissionPopupShown')) {
    await requestLocationPermission();
  }
  if (isAnyGiven(notificationsConsentIds) && !wasAsked('isNotificationPermissionPopupShown')) {
    await requestNotificationsPermissions();
  }
};

/** Saves the answers of a screen; unanswered consents count as refused. */
export const saveAnswers = async (consents: Consent[], checkNotifications: () => Promise<void>) => {
  await askPhone(consents);
  const { personalizedTravelInformationId } = getConsentPermissionConfig(getConfig());
  const travelInformation = consents.find(({ id }) => id === personalizedTravelInformationId);
  if (travelInformation) {
    const isGiven = travelInformation.status === 'GIVEN';
    void logEvent(`save_permission_reisinfo_op_maat_${isGiven}`);
    if (isGiven) await checkNotifications();
  }
  saveConsents(
    consents.map(consent => (consent.status === 'NOT_ASKED' ? { ...consent, status: 'REJECTED' } : consent)),
  );
};

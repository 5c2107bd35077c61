import type { TextKey } from '@/utils/translate';

export type LocationPermissionType = 'when_in_use' | 'always';

interface Situation {
  permissionType: LocationPermissionType;
  hasConsent: boolean;
  areServicesOn: boolean;
  /** The system has already asked and won't ask again. */
  wasAsked: boolean;
  isIOS: boolean;
}

interface LocationStep {
  title: TextKey;
  bullet: TextKey;
  button: TextKey;
  action: 'giveConsent' | 'ask' | 'openSettings' | 'openLocationServices';
}

const changes: Record<'ios' | 'android', Record<LocationPermissionType, TextKey>> = {
  ios: {
    when_in_use: 'location_permission_modal_change_permission_bullet_ios_in_use',
    always: 'location_permission_modal_change_permission_bullet_ios',
  },
  android: {
    when_in_use: 'location_permission_modal_change_permission_bullet_android_in_use',
    always: 'location_permission_modal_change_permission_bullet_android',
  },
};

const questions: typeof changes = {
  ios: {
    when_in_use: 'location_permission_modal_bullet_ios',
    always: 'location_permission_modal_bullet_ios',
  },
  android: {
    when_in_use: 'location_permission_modal_bullet_android_when_in_use',
    always: 'location_permission_modal_bullet_android',
  },
};

const bulletOf = ({ permissionType, hasConsent, areServicesOn, wasAsked, isIOS }: Situation): TextKey => {
  if (!hasConsent) return 'location_permission_modal_consents_bullet';
  if (!areServicesOn) return 'location_disabled_bullet';
  return (wasAsked ? changes : questions)[isIOS ? 'ios' : 'android'][permissionType];
};

const buttonOf = ({ areServicesOn, wasAsked }: Situation): TextKey => {
  if (!wasAsked) return 'give_location_permission';
  return areServicesOn ? 'open_settings' : 'enable_location_services';
};

const actionOf = ({ hasConsent, areServicesOn, wasAsked }: Situation): LocationStep['action'] => {
  if (!hasConsent) return 'giveConsent';
  if (!wasAsked) return 'ask';
  return areServicesOn ? 'openSettings' : 'openLocationServices';
};

/** The next step towards using the location. */
export const locationStep = (situation: Situation): LocationStep => ({
  title:
    situation.hasConsent && situation.wasAsked
      ? 'location_permission_modal_change_permission_title'
      : 'location_permission_modal_title',
  bullet: bulletOf(situation),
  button: buttonOf(situation),
  action: actionOf(situation),
});

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { usePermissionPages } from '@/navigation/usePermissionPages';
import { isLocationConsentGiven } from '@/store/consents';
import { isIOS } from '@/store/deviceInfo';
import {
  openSettings,
  requestLocationAlwaysPermission,
  requestLocationPermission,
} from '@/store/devicePermissions';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';
import { DIALOG_CLOSE_MS } from './dialogClosed';
import { BulletList } from './BulletList';
import { isSame } from './memoised';
import { PermissionDialog } from './PermissionDialog';
import { locationStep, type LocationPermissionType } from './parts/locationStep';

interface Props {
  permissionType?: LocationPermissionType;
  isVisible: boolean;
  onCloseLocationModal: () => void;
  /** Consent, permission and location services are all there. */
  onLocationOk: () => void;
  /** Why the feature needs it. */
  bullets?: string[];
}

/** Leads through everything that a feature needs to know where the phone is, and goes on by itself once it is there. */
export const LocationModal = ({
  permissionType = 'when_in_use',
  isVisible,
  onCloseLocationModal,
  onLocationOk,
  bullets = [],
}: Props) => {
  const { openConsents } = usePermissionPages();
  const hasConsent = useAppSelector(isLocationConsentGiven);
  const areServicesOn = useAppSelector(preferencesSelectors.getIsLocationEnabled);
  const hasPermission = useAppSelector(preferencesSelectors.hasLocationPermission);
  const hasAlways = useAppSelector(preferencesSelectors.hasLocationAlwaysPermission);
  const wasAskedOnce = useAppSelector(preferencesSelectors.isLocationPermissionPopupShown);
  const wasAskedAlways = useAppSelector(preferencesSelectors.isLocationAlwaysPermissionPopupShown);

  const needsAlways = permissionType === 'always';
  const nextStep = locationStep({
    permissionType,
    hasConsent,
    areServicesOn,
    wasAsked: wasAskedOnce && (!needsAlways || wasAskedAlways),
    isIOS: isIOS(),
  });
  const isComplete = hasConsent && hasPermission && areServicesOn && (!needsAlways || hasAlways);
  // While the dialog closes it still shows the last missing step.
  const [step, setStep] = useState(nextStep);
  if (!isComplete && !isSame(step, nextStep)) setStep(nextStep);

  // A granted permission arrives twice, as the answer and as a change of the state: only the first counts.
  const hasConfirmed = useRef(false);
  const confirm = () => {
    if (hasConfirmed.current) return;
    hasConfirmed.current = true;
    onLocationOk();
  };
  const confirmByItself = useEffectEvent(confirm);

  // Reset on opening, not on closing, when the answer may still be on its way.
  useEffect(() => {
    if (isVisible) hasConfirmed.current = false;
  }, [isVisible]);
  useEffect(() => {
    if (isVisible && isComplete) confirmByItself();
  }, [isVisible, isComplete]);

  const actions = {
    giveConsent: () => {
      onCloseLocationModal();
      setTimeout(openConsents, DIALOG_CLOSE_MS);
    },
    openSettings: () => openSettings(),
    openLocationServices: () => openSettings('location'),
    ask: async () => {
      const request = needsAlways ? requestLocationAlwaysPermission : requestLocationPermission;
      if (await request()) confirm();
    },
  };

  return (
    <PermissionDialog
      isVisible={isVisible}
      onClose={onCloseLocationModal}
      picture="location"
      title={t(step.title)}
      buttonText={t(step.button)}
      onPress={() => void actions[step.action]()}
    >
      <BulletList bullets={[t(step.bullet), ...bullets]} />
    </PermissionDialog>
  );
};

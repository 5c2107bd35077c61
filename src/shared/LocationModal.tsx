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
  /** Called when consent, permission and location services are all given. */
  onLocationOk: () => void;
  /** What the feature uses the location for. */
  bullets?: string[];
}

/** Asks for everything that a feature needs to use the location, step by step, then continues automatically. */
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
  // Keeps showing the last missing step while the dialog closes.
  const [step, setStep] = useState(nextStep);
  if (!isComplete && !isSame(step, nextStep)) setStep(nextStep);

  // A granted permission is reported twice, by the system's answer and by the state: only the first counts.
  const hasConfirmed = useRef(false);
  const confirm = () => {
    if (hasConfirmed.current) return;
    hasConfirmed.current = true;
    onLocationOk();
  };
  const confirmByItself = useEffectEvent(confirm);

  // Reset when it opens: when it closes, the answer may still be on its way.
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

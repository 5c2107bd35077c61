import { showAlert } from '@/device/alert';
import { navigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { t } from '@/utils/translate';

/** Leads to what is missing: the permission comes first, then the consent. */
export const showLocationMissing = (hasPermission: boolean) => {
  const openSettings = () =>
    hasPermission
      ? navigate(Stacks.PERMISSIONS, { screen: Screens.CONSENTS_SETTINGS, params: { mode: 'MODAL' } })
      : navigate(Stacks.PERMISSIONS, { screen: Screens.PERMISSIONS });
  showAlert(
    t('center_location_no_permission_consent_title'),
    t(hasPermission ? 'center_location_no_consent_description' : 'center_location_no_permission_description'),
    [
      { text: t('cancel'), style: 'cancel' },
      { text: t('open_settings'), onPress: openSettings },
    ],
  );
};

export const showPositionUnknown = (tryAgain: () => void) =>
  showAlert(t('error_title'), t('error_no_location_found'), [
    { text: t('cancel'), style: 'cancel' },
    { text: t('try_again'), onPress: tryAgain },
  ]);

import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { Content } from '@/shared/Content';
import { SceneContainer } from '@/shared/SceneContainer';
import { requestLocationPermission, requestNotificationsPermissions } from '@/store/devicePermissions';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { Block, Blocks } from './permissions/Block';

const LocationBlock = () => {
  const isGranted = useAppSelector(preferencesSelectors.hasLocationPermission);
  const wasAsked = useAppSelector(preferencesSelectors.isLocationPermissionPopupShown);
  return (
    <Block
      title={t('location_permission')}
      description={t('location_permission_description')}
      isGranted={isGranted}
      label={t(isGranted ? 'acc_location_permission_on' : 'acc_location_permission_off')}
      hint={t(isGranted ? 'acc_location_permission_on_hint' : 'acc_location_permission_off_hint')}
    >
      {!isGranted && (
        <Button
          text={t(wasAsked ? 'open_settings' : 'give_location_permission')}
          accessibilityHint={t(
            wasAsked
              ? 'acc_open_location_settings_button_hint'
              : 'acc_enable_location_permission_button_hint',
          )}
          onPress={() => void requestLocationPermission()}
        />
      )}
    </Block>
  );
};

const NotificationsBlock = () => {
  const isGranted = useAppSelector(preferencesSelectors.hasNotificationPermission);
  const wasAsked = useAppSelector(preferencesSelectors.isNotificationPermissionPopupShown);
  return (
    <Block
      title={t('notification_permission')}
      description={t('notification_permission_description')}
      isGranted={isGranted}
      label={t(isGranted ? 'acc_notification_permission_on' : 'acc_notification_permission_off')}
      hint={t(isGranted ? 'acc_notification_permission_on_hint' : 'acc_notification_permission_off_hint')}
    >
      {!isGranted && (
        <Button
          text={t(wasAsked ? 'open_settings' : 'give_notification_permission')}
          accessibilityHint={t(
            wasAsked
              ? 'acc_open_notification_settings_button_hint'
              : 'acc_enable_notification_permission_button_hint',
          )}
          onPress={() => void requestNotificationsPermissions()}
        />
      )}
    </Block>
  );
};

/** What the phone lets the app do, and the way to what the traveller lets the operator do. */
export const PermissionsScreen = () => {
  const navigate = useNavigate();
  const openConsents = () => {
    void logEvent('PRESS_SETTINGS_CONSENT');
    navigate(Screens.CONSENTS_SETTINGS, { mode: 'SETTINGS' });
  };
  return (
    <SceneContainer>
      <Content>
        <Blocks>
          <LocationBlock />
          <NotificationsBlock />
          <Block title={t('permissions_consents_title')} description={t('permissions_consents_description')}>
            <Button text={t('permissions_consents_cta')} onPress={openConsents} />
          </Block>
        </Blocks>
      </Content>
    </SceneContainer>
  );
};

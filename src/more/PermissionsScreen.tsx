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
import { PermissionBlock } from './permissions/PermissionBlock';

/** The phone's permissions, and a link to the consents. */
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
          <PermissionBlock
            name="location"
            isGranted={useAppSelector(preferencesSelectors.hasLocationPermission)}
            wasAsked={useAppSelector(preferencesSelectors.isLocationPermissionPopupShown)}
            request={requestLocationPermission}
          />
          <PermissionBlock
            name="notification"
            isGranted={useAppSelector(preferencesSelectors.hasNotificationPermission)}
            wasAsked={useAppSelector(preferencesSelectors.isNotificationPermissionPopupShown)}
            request={requestNotificationsPermissions}
          />
          <Block title={t('permissions_consents_title')} description={t('permissions_consents_description')}>
            <Button text={t('permissions_consents_cta')} onPress={openConsents} />
          </Block>
        </Blocks>
      </Content>
    </SceneContainer>
  );
};

import { usePermissionPages } from '@/navigation/usePermissionPages';
import { t } from '@/utils/translate';
import { Alert } from '@/shared/Alert';
import { NotFoundAlert } from './NotFoundAlert';

export type Obstacle = 'not-allowed' | 'not-found';

interface Props {
  obstacle?: Obstacle;
  hasPermission: boolean;
  onClose: () => void;
  onTryAgain: () => void;
}

export const LocationAlerts = ({ obstacle, hasPermission, onClose, onTryAgain }: Props) => {
  const { openPermissions, openConsents } = usePermissionPages();

  /** The permission is requested before the consent, which is useless without it. */
  const openSettings = () => {
    onClose();
    if (hasPermission) openConsents();
    else openPermissions();
  };

  return (
    <>
      <Alert
        visible={obstacle === 'not-allowed'}
        title={t('center_location_no_permission_consent_title')}
        description={t(
          hasPermission
            ? 'center_location_no_consent_description'
            : 'center_location_no_permission_description',
        )}
        cancelButtonText={t('cancel')}
        cancelButtonOnPress={onClose}
        actionButtonText={t('open_settings')}
        actionButtonOnPress={openSettings}
      />
      <NotFoundAlert visible={obstacle === 'not-found'} onClose={onClose} onTryAgain={onTryAgain} />
    </>
  );
};

import { Screens } from '@/navigation/routeNames';
import { CloseModalButton } from '@/shared/CloseModalButton';
import { Stack } from './Stack';

const options = { [Screens.PERMISSIONS]: { headerLeft: () => <CloseModalButton /> } };

/** Permissions and consents in a modal, for screens that need one of them. */
export const PermissionsNavigator = () => (
  <Stack id="permissions" first={Screens.PERMISSIONS} options={options} />
);

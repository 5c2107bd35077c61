import { useMemo } from 'react';
import { useNavigate } from './navigation';
import { Screens, Stacks } from './routeNames';

/** Open the app's own pages for permissions and consents. */
export const usePermissionPages = () => {
  const navigate = useNavigate();
  return useMemo(
    () => ({
      openPermissions: () => navigate(Stacks.PERMISSIONS, { screen: Screens.PERMISSIONS }),
      openConsents: () =>
        navigate(Stacks.PERMISSIONS, { screen: Screens.CONSENTS_SETTINGS, params: { mode: 'MODAL' } }),
    }),
    [navigate],
  );
};

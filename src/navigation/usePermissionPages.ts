import { useMemo } from 'react';
import { useNavigate } from './navigation';
import { Screens, Stacks } from './routeNames';

/** For notices about something that the traveller has not allowed: the app's own pages where they can. */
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

import { logout } from '@/account/accountApi';
import { getAccessToken, getAuth0Id, getRefreshToken, renewTokens } from '@/account/keychain';
import { connectLogin } from '@/account/useLogin';
import { connectBackend } from '@/backend/dependencies';
import { refreshConsents } from '@/consents/refreshConsents';
import { navigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { showLoadingError } from '@/notifications/showLoadingError';
import { recentsActions } from '@/search/store';
import { onLoadingError } from '@/shared/lazyWithRetry';
import { openLink } from '@/shared/openInAppBrowser';
import { dispatch } from '@/store/storeRef';
import { connectAirship } from '@/telemetry/airship';

/** Passes functions of higher floors to lower ones. Called before anything else. */
export const injectDependencies = () => {
  connectBackend({
    getAuth0Id,
    getAccessToken,
    getRefreshToken,
    renewTokens,
    logout,
    updateRecent: record => void dispatch(recentsActions.updateRecentIfExists(record)),
  });
  connectLogin({ refreshConsents: () => void dispatch(refreshConsents()) });
  connectAirship({ openMessage: id => navigate(Screens.AIRSHIP_MESSAGE_MODAL, { id }), openLink });
  onLoadingError(showLoadingError);
};

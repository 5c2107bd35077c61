import { getAuth0Id, onLoginChange } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import { onOtherPage, reloadPage, broadcastLogin } from '@/device/otherPages';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';

const startAnew = async () => {
  // What this page still holds of the last account must not be saved again.
  await getApolloClient()
    .clearStore()
    .catch(() => undefined);
  reloadPage();
};

/** Signing in or out in one tab of the browser does so in all of them. */
export const syncTabs = () => {
  let told = getAuth0Id();
  onLoginChange(() => {
    const id = getAuth0Id();
    if (id === told) return;
    told = id;
    broadcastLogin(id);
  });
  onOtherPage(id => {
    // Before the welcome is over, a restart deletes all tokens as those of an earlier installation.
    const isWelcomed = preferencesSelectors.isAppTourCompleted(getState());
    if (id !== getAuth0Id() && isWelcomed) void startAnew();
  });
};

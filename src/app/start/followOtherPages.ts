import { getAuth0Id, onLoginChange } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import { onOtherPage, reloadPage, tellOtherPages } from '@/device/otherPages';
import { getState } from '@/store/holder';
import { preferencesSelectors } from '@/store/preferences';

const startAnew = async () => {
  // What this page still holds of the last account must not be saved again.
  await getApolloClient()
    .clearStore()
    .catch(() => undefined);
  reloadPage();
};

/** Signing in or out in one tab of the browser does so in all of them. */
export const followOtherPages = () => {
  let told = getAuth0Id();
  onLoginChange(() => {
    const id = getAuth0Id();
    if (id === told) return;
    told = id;
    tellOtherPages(id);
  });
  onOtherPage(id => {
    // Before the welcome is over, a restart deletes all tokens as those of an earlier installation.
    const isWelcomed = preferencesSelectors.isAppTourCompleted(getState());
    if (id !== getAuth0Id() && isWelcomed) void startAnew();
  });
};

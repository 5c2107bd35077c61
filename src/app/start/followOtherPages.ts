import { getAuth0Id, onLoginChange } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import { onOtherPage, reloadPage, tellOtherPages } from '@/device/otherPages';
import { getState } from '@/store/holder';
import { preferencesSelectors } from '@/store/preferences';

const startAnew = async () => {
  // What this page knows of the traveller before must not be saved once more.
  await getApolloClient()
    .clearStore()
    .catch(() => undefined);
  reloadPage();
};

/** Who signs in or out in one page of a browser does so in all of them. */
export const followOtherPages = () => {
  let told = getAuth0Id();
  onLoginChange(() => {
    const id = getAuth0Id();
    if (id === told) return;
    told = id;
    tellOtherPages(id);
  });
  onOtherPage(id => {
    // A start before the welcome is over takes the tokens that it finds for those of an earlier installation.
    const isWelcomed = preferencesSelectors.isAppTourCompleted(getState());
    if (id !== getAuth0Id() && isWelcomed) void startAnew();
  });
};

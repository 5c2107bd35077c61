import { getAuth0Id, onLoginChange } from '@/account/keychain';
import { stopSavingAnswers } from '@/backend/apollo';
import { onOtherPage, reloadPage, tellOtherPages } from '@/device/otherPages';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';

/** Signing in or out in one tab of the browser does so in all of them. */
export const syncTabs = () => {
  let told = getAuth0Id();
  onLoginChange(() => {
    const id = getAuth0Id();
    if (id === told) return;
    told = id;
    tellOtherPages('login', id);
  });
  onOtherPage('login', id => {
    // Before the welcome is over, a restart deletes all tokens as those of an earlier installation.
    const isWelcomed = preferencesSelectors.isAppTourCompleted(getState());
    if (id === getAuth0Id() || !isWelcomed) return;
    // What this page still holds is of the last account.
    stopSavingAnswers();
    reloadPage();
  });
};

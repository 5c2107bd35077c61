import { getAuth0Id, onLoginChange } from '@/account/keychain';
import { stopSavingAnswers } from '@/backend/apollo';
import { onOtherPage, reloadPage, tellOtherPages } from '@/device/otherPages';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';

/** Applies a login or sign-out to all tabs of the browser. */
export const syncTabs = () => {
  let told = getAuth0Id();
  onLoginChange(() => {
    const id = getAuth0Id();
    if (id === told) return;
    told = id;
    tellOtherPages('login', id);
  });
  onOtherPage('login', id => {
    // Before the welcome page is completed, a restart deletes all tokens, like those of an earlier installation.
    const isWelcomed = preferencesSelectors.isAppTourCompleted(getState());
    if (id === getAuth0Id() || !isWelcomed) return;
    // Cached answers belong to the previous account.
    stopSavingAnswers();
    reloadPage();
  });
};

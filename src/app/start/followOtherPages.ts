import { getAuth0Id, onLoginChange } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import { onOtherPage, reloadPage, tellOtherPages } from '@/device/otherPages';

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
    if (id !== getAuth0Id()) void startAnew();
  });
};

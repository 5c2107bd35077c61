import { getAuth0Id } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import { ClearTravelStateDocument, ProfileResultDocument } from '@/backend/graphqlOperations';
import { showAlert } from '@/device/alert';
import { copyText } from '@/device/clipboard';
import { getInstallationId } from '@/store/consents';
import { getState } from '@/store/storeRef';
import type { DeveloperRow } from './DeveloperItem';

const copyCustomerId = () => {
  const known = getApolloClient().readQuery({ query: ProfileResultDocument });
  const id = known?.profile?.customerId;
  if (id) void copyText(id);
  else showAlert('No customer id found');
};

export const accountRows: DeveloperRow[] = [
  {
    id: 'SETTINGS_COPY_DEVICE_ID',
    text: 'Copy device-id',
    onPress: () => void copyText(getInstallationId(getState()) || 'no-installation-id'),
  },
  {
    id: 'SETTINGS_COPY_AUTH0_ID',
    text: 'Copy auth0-id',
    onPress: () => void copyText(getAuth0Id() ?? 'no-auth0-id'),
  },
  { id: 'SETTINGS_COPY_CUSTOMER_ID', text: 'Copy customer-id', onPress: copyCustomerId },
];

const clearTravelState = () =>
  void getApolloClient()
    .mutate({ mutation: ClearTravelStateDocument })
    .catch(() => undefined);

export const travelRows: DeveloperRow[] = [
  { id: 'SETTINGS_RESET_DIGITAL_TRAVEL', text: 'Reset digitaal reizen', onPress: clearTravelState },
];

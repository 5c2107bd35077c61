import { useSyncExternalStore } from 'react';
import { MMKVStorage } from '@/device/storage';
import { createListeners } from '@/utils/createListeners';
import {
  createOrConnectUser,
  INTERVAL_IN_MS_BETWEEN_CONNECT_RETRIES,
  MAX_CONNECT_RETRIES,
} from '../sdk/TolviaSDK';
import { WALLET_ID_KEY } from '../sdk/walletIdKey';
import { useAttempts, useCountedAction } from './useCountedAction';

const { add: listen, call: callListeners } = createListeners();
const read = () => MMKVStorage.getString(WALLET_ID_KEY);
const write = (walletId: string) => {
  MMKVStorage.set(WALLET_ID_KEY, walletId);
  callListeners();
};

/** The wallet that is open on the phone. Only write it right after opening that wallet. */
// oxlint-disable-next-line react-hooks/rules-of-hooks -- this is a hook, in spite of the prefix that warns callers
export const _dangerouslyUseWalletId = () => [useSyncExternalStore(listen, read, read), write] as const;

/** Opens the account's wallet if none is open, once the partner's software is ready. */
export const useTolviaConnectAction = (isInitialized: boolean, profileWalletId?: string | null) => {
  const [walletId, keepWalletId] = _dangerouslyUseWalletId();
  const { run, loading, error, nbOfRetries } = useCountedAction(async (wanted: string) => {
    const opened = await createOrConnectUser(wanted);
    if (opened === null) throw new Error('The wallet could not be opened');
    keepWalletId(opened);
  });
  useAttempts({
    isDue: isInitialized && Boolean(profileWalletId) && !walletId,
    loading,
    nbOfRetries,
    maxRetries: MAX_CONNECT_RETRIES,
    interval: INTERVAL_IN_MS_BETWEEN_CONNECT_RETRIES,
    attempt: () => void (profileWalletId && run(profileWalletId)),
  });
  return { connect: run, loading, error, result: { walletId, isConnected: Boolean(walletId), nbOfRetries } };
};

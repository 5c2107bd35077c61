import { deleteFile, documentsDirectory, listFiles } from '@/device/files';
import { MMKVStorage } from '@/device/storage';
import { createLogger } from '@/utils/logger';
import { unloadTolvia } from './loadTolvia';
import { WALLET_ID_KEY } from './sdk/walletIdKey';

const logger = createLogger('TolviaSDK');

const remove = async (path: string, level: 'error' | 'info') => {
  try {
    await deleteFile(path);
  } catch {
    logger[level](`couldnt find or delete: ${path}`);
  }
};

/** Deletes the data of the partner's software, which is in its initial state after a restart. Paid orders are kept. */
export const forgetWallet = async () => {
  const files = await listFiles(documentsDirectory).catch(() => []);
  for (const path of files)
    if (path.slice(path.lastIndexOf('/') + 1).startsWith('TVC')) await remove(path, 'error');
  for (const name of ['default.realm', 'default.realm.lock'])
    await remove(`${documentsDirectory}/${name}`, 'info');
  MMKVStorage.delete(WALLET_ID_KEY);
};

/** For a deleted account. Its wallet isn't necessarily the one on the phone, which may belong to another account. */
export const forgetWalletOf = async (walletId?: string | null) => {
  if (!walletId || walletId !== MMKVStorage.getString(WALLET_ID_KEY)) return;
  unloadTolvia();
  await forgetWallet();
};

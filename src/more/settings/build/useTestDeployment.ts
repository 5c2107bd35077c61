import { useState } from 'react';
import { CODE_PUSH_DEPLOYMENT_KEYS } from '@/config/appConstants';
import { showAlert } from '@/device/alert';
import { syncFrom, type SyncStatus } from '@/device/updates';

const words: Record<SyncStatus, string> = {
  CHECKING_FOR_UPDATE: 'checking for package',
  AWAITING_USER_ACTION: 'awaiting user error',
  DOWNLOADING_PACKAGE: 'downloading package',
  INSTALLING_UPDATE: 'installing package',
  SYNC_IN_PROGRESS: 'sync in progress',
  UNKNOWN_ERROR: 'unknown error',
  UPDATE_IGNORED: 'update ignored',
  UP_TO_DATE: 'no package available',
  UPDATE_INSTALLED: 'package installed',
};

/** In milliseconds, until the dialog has closed. */
const PAUSE = 2500;

const mayInstall = () =>
  new Promise<boolean>(resolve =>
    showAlert('Update available', 'Install the newest test version now?', [
      { text: 'Ignore', style: 'cancel', onPress: () => resolve(false) },
      { text: 'Install', onPress: () => resolve(true) },
    ]),
  );

/** Installs the latest test version, and returns its progress as a text. */
export const useTestDeployment = () => {
  const [isShown, setShown] = useState(false);
  const [status, setStatus] = useState('booting');
  const [percent, setPercent] = useState<number>();

  const start = () => {
    setShown(true);
    const steps = {
      onStatus: (next: SyncStatus) => setStatus(words[next]),
      onProgress: (part: number) => setPercent(Math.round(part * 100)),
      mayInstall,
    };
    setTimeout(() => void syncFrom(CODE_PUSH_DEPLOYMENT_KEYS.TEST, steps), PAUSE);
  };

  // The library only reports a fraction, not the number of bytes.
  const received = percent === undefined ? '0/0' : `${percent}/100`;
  return { start, progress: isShown ? `Nerd download: ${received} (${status})` : undefined };
};

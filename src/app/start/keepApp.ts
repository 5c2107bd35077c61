import { wait } from '@/utils/wait';

const RETRY_AFTER = 30_000;

/** Rejects if a file couldn't be loaded; the others stay cached for the next attempt. */
const install = async (workers: ServiceWorkerContainer) => {
  const { installing } = await workers.register('/sw.js');
  if (!installing) return;
  await new Promise<void>((resolve, reject) => {
    installing.addEventListener('statechange', () => {
      if (installing.state === 'redundant') reject(new Error('Not installed'));
      else resolve();
    });
  });
};

/** Installs the service worker, by which the app starts offline. Browsers only support it with https. */
export const keepApp = async (): Promise<void> => {
  const { serviceWorker } = navigator;
  if (!serviceWorker) return;
  try {
    await install(serviceWorker);
  } catch {
    await wait(RETRY_AFTER);
    return keepApp();
  }
};

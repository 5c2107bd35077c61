import { retry } from '@/utils/retry';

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

/** The app then also starts offline. Browsers only support it with https. */
export const installServiceWorker = async () => {
  const { serviceWorker } = navigator;
  if (serviceWorker) await retry(() => install(serviceWorker), RETRY_AFTER, Infinity);
};

import { wait } from '@/utils/wait';

const RETRY_AFTER = 30_000;

/** Rejects when a single file of the app did not come: what did is there at the next try. */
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

/** Keeps the app for a start without a connection. Browsers offer that at safe addresses only. */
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

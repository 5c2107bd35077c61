import type { SyncSteps } from './types/updates';

export type { SyncStatus, SyncSteps } from './types/updates';

// An address may hold what made the app fail, so a new start begins where the app itself would.
export const restart = async () => window.location.replace('/');

export const reload = async () => window.location.reload();

/** Every page that loads is the newest one. */
export const followUpdates = (_absence: number) => () => {};

export const syncFrom = async (_deployment: string, { onStatus }: SyncSteps) => {
  onStatus('CHECKING_FOR_UPDATE');
  onStatus('UP_TO_DATE');
};

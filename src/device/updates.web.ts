import type { SyncSteps } from './types/updates';

export type { SyncStatus, SyncSteps } from './types/updates';

// The current address may be the cause of the error, so the app starts at its first screen.
export const restart = async () => window.location.replace('/');

export const reload = async () => window.location.reload();

/** A loaded page is always up to date. */
export const followUpdates = (_absence: number, _mayRestart: () => boolean) => () => {};

export const syncFrom = async (_deployment: string, { onStatus }: SyncSteps) => {
  onStatus('CHECKING_FOR_UPDATE');
  onStatus('UP_TO_DATE');
};

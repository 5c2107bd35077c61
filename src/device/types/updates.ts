export type SyncStatus =
  | 'CHECKING_FOR_UPDATE'
  | 'AWAITING_USER_ACTION'
  | 'DOWNLOADING_PACKAGE'
  | 'INSTALLING_UPDATE'
  | 'SYNC_IN_PROGRESS'
  | 'UNKNOWN_ERROR'
  | 'UPDATE_IGNORED'
  | 'UP_TO_DATE'
  | 'UPDATE_INSTALLED';

export interface SyncSteps {
  onStatus: (status: SyncStatus) => void;
  /** Called with the downloaded part, from 0 to 1. */
  onProgress: (part: number) => void;
  mayInstall: () => Promise<boolean>;
}

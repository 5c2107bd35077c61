import type { WhatsNewSeen } from '@/store/whatsNew';

/** News shows once for each version of the app, and again when the editors wrote it anew. */
export const isWhatsNewDue = (appVersion: string, changelogVersion: number, seen?: WhatsNewSeen) =>
  !seen || seen.appVersion !== appVersion || seen.changelogVersion < changelogVersion;

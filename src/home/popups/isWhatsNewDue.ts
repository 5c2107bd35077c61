import type { WhatsNewSeen } from '@/store/whatsNew';

/** News is shown once per version of the app, and again if its text was revised. */
export const isWhatsNewDue = (appVersion: string, changelogVersion: number, seen?: WhatsNewSeen) =>
  !seen || seen.appVersion !== appVersion || seen.changelogVersion < changelogVersion;

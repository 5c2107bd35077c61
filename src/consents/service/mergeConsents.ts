import type { Consent, UnsyncedConsent } from '@/store/consents';

/** Adds to each purpose the first answer found. */
export const mergeConsents = (offered: Consent[], ...answers: UnsyncedConsent[][]): Consent[] => {
  const all = answers.flat();
  return offered.map(purpose => ({
    ...purpose,
    status: all.find(({ id }) => id === purpose.id)?.status ?? 'NOT_ASKED',
  }));
};

import type { Consent, UnsyncedConsent } from '@/store/consents';

/** The purposes on offer, each with the first answer that is found for it. */
export const mergeConsents = (offered: Consent[], ...answers: UnsyncedConsent[][]): Consent[] => {
  const all = answers.flat();
  return offered.map(purpose => ({
    ...purpose,
    status: all.find(({ id }) => id === purpose.id)?.status ?? 'NOT_ASKED',
  }));
};

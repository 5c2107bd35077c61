import { isDeviceConsent, type Consent } from '@/store/consents';

export type Scope = 'DEVICE' | 'ACCOUNT' | 'BOTH';
export type Mode = 'ONBOARDING' | 'MODAL' | 'SETTINGS';

/** The consents to list. When asking, only those that were never answered. */
export const listConsents = (stored: Consent[], scope: Scope, mode: Mode, travelInformationId: string) => {
  const isTravelInformation = ({ id }: Consent) => id === travelInformationId;
  const ofAccount = stored.filter(consent => !isDeviceConsent(consent));
  const inScope = {
    DEVICE: stored.filter(isDeviceConsent),
    ACCOUNT: [
      ...ofAccount.filter(isTravelInformation),
      ...ofAccount.filter(consent => !isTravelInformation(consent)),
    ],
    BOTH: stored.filter(consent => !isTravelInformation(consent)),
  }[scope];
  return mode === 'ONBOARDING' ? inScope.filter(({ status }) => status === 'NOT_ASKED') : inScope;
};

export const differ = (shown: Consent[], stored: Consent[]) =>
  shown.some(({ id, status }) => stored.some(consent => consent.id === id && consent.status !== status));

export const withStatus = (consents: Consent[], status: Consent['status'], id?: string): Consent[] =>
  consents.map(consent => (id === undefined || consent.id === id ? { ...consent, status } : consent));

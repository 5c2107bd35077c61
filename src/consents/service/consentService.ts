import type { Consent, UnsyncedConsent } from '@/store/consents';
import * as consentApi from './consentApi';
import type { BackendPurpose, ReceiptPurpose } from './consentApi';

type Answer = UnsyncedConsent;

const statuses: Record<string, Consent['status']> = { ACTIVE: 'GIVEN', NO_CONSENT: 'NOT_ASKED' };

export const fromBackendPurpose = (purpose: BackendPurpose): Consent => {
  const { Id, Languages, Label = '', Description = '', TransactionStatus = '' } = purpose;
  const textIn = (language: string, field: 'Name' | 'Description') =>
    Languages
      ? (Languages.find(({ Language }) => Language === language)?.[field] ?? '')
      : { Name: Label, Description }[field];
  const inEachLanguage = (field: 'Name' | 'Description') => ({
    en: textIn('en', field),
    nl: textIn('nl', field),
    fr: textIn('fr', field),
  });
  return {
    id: Id,
    name: inEachLanguage('Name'),
    description: inEachLanguage('Description'),
    status: statuses[TransactionStatus] ?? 'REJECTED',
  };
};

const toReceipt = ({ id, status }: Answer): ReceiptPurpose =>
  status === 'GIVEN' ? { Id: id } : { Id: id, TransactionType: 'WITHDRAWN' };

/** The answers stored for this installation. */
export const getDeviceConsents = async (installationId?: string): Promise<Consent[]> =>
  installationId ? (await consentApi.getDeviceConsents(installationId)).Purposes.map(fromBackendPurpose) : [];

/** The answers stored for the account. */
export const getAccountConsents = async (userId?: string): Promise<Consent[]> =>
  userId ? (await consentApi.getAccountConsents(userId)).Purposes.map(fromBackendPurpose) : [];

/** All purposes that can be answered. */
export const getAllConsents = async (): Promise<Consent[]> =>
  (await consentApi.getAllConsents()).Purposes.map(fromBackendPurpose);

export const setDeviceConsents = (installationId: string, answers: Answer[]) =>
  consentApi.setDeviceConsents(installationId, answers.map(toReceipt));

export const setAccountConsents = (userId: string, answers: Answer[]) =>
  consentApi.setAccountConsents(userId, answers.map(toReceipt));

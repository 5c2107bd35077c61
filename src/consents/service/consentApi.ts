import { getFreshAccessToken } from '@/account/keychain';
import { localOrigin } from '@/config/localNetwork';
import { getConfig, getConsentAxiosConfig } from '@/config/remoteConfig';
import { forgetReads, read, send } from './client';

/** A purpose as the consent service tells it. */
export interface BackendPurpose {
  Id: string;
  Languages?: { Language: string; Name: string; Description: string }[];
  Label?: string;
  Description?: string;
  TransactionStatus?: string;
}

/** An answer as the consent service takes it: without a type it is a yes. */
export interface ReceiptPurpose {
  Id: string;
  TransactionType?: 'WITHDRAWN';
}

interface Purposes {
  Purposes: BackendPurpose[];
}

const settings = () => getConsentAxiosConfig(getConfig());

const readPurposes = (name: string, path: string, headers: Record<string, string> = {}) => {
  const { prefCenterId, consentSubscriptionKey } = settings();
  return read<Purposes>(name, `preferencecenters/${prefCenterId}/${path}`, {
    ...headers,
    'Ocp-Apim-Subscription-Key': consentSubscriptionKey,
  });
};

/**
 * The local network tells an account's answers to its owner alone. Other consent services ask for no token, and whoever
 * has one can act for the traveller.
 */
const ownership = async (address: string) => {
  const isLocal = Boolean(localOrigin()) && address.startsWith(`${localOrigin()}/`);
  const token = isLocal && (await getFreshAccessToken());
  return token ? { Authorization: `Bearer ${token}` } : undefined;
};

const sendReceipt = async (
  identifier: string,
  purposes: ReceiptPurpose[],
  requestInformation: string,
  headers?: Record<string, string>,
) => {
  await send({
    method: 'POST',
    url: settings().consentReceiptUrl,
    headers: { identifier, ...headers },
    body: { purposes, identifier, requestInformation },
  });
  // What was read before would bring the old answers back.
  forgetReads();
};

export const getDeviceConsents = (identifier: string) =>
  readPurposes('get-consents', 'datasubjects/preferences', { identifier });

export const getAccountConsents = async (identifier: string) =>
  readPurposes('get-consents', 'datasubjects/preferences', {
    identifier,
    ...(await ownership(settings().consentBaseUrl)),
  });

export const getAllConsents = () => readPurposes('get-all-consents', 'preferences');

export const setDeviceConsents = (installationId: string, purposes: ReceiptPurpose[]) =>
  sendReceipt(installationId, purposes, settings().deviceCollectionPointKey);

export const setAccountConsents = async (userId: string, purposes: ReceiptPurpose[]) =>
  sendReceipt(
    userId,
    purposes,
    settings().accountCollectionPointKey,
    await ownership(settings().consentReceiptUrl),
  );

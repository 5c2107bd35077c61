import { getFreshAccessToken } from '@/account/keychain';
import { localOrigin } from '@/config/localNetwork';
import { getConfig, getConsentAxiosConfig } from '@/config/remoteConfig';
import { forgetReads, read, send } from './client';

/** A purpose as returned by the service. */
export interface BackendPurpose {
  Id: string;
  Languages?: { Language: string; Name: string; Description: string }[];
  Label?: string;
  Description?: string;
  TransactionStatus?: string;
}

/** An answer as sent to the service. Without a type it is a consent. */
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
 * The local network only returns an account's answers with its token. Other services don't need the token, and must
 * not get it, since it gives access to the account.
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
  // Cached answers are outdated now.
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

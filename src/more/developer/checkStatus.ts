import { errorFacts } from '@/account/errorFacts';
import { STATUS_KEY } from '@/config/buildConfig';
import { createLogger } from '@/utils/logger';
import { request } from '@/utils/http';

const logger = createLogger('BFF status');
const TIMEOUT = 20_000;

const secretsIn = (key: string) => [key, encodeURIComponent(key)].filter(Boolean);

/** A description that can be shown and logged: without the address, which contains the key. */
export const describeFailure = (error: unknown, key: string) => {
  const { name = 'Error', message = '', status } = errorFacts(error);
  const plain = secretsIn(key).reduce((text, secret) => text.replaceAll(secret, '…'), String(message));
  const words = plain.replaceAll(/https?:\/\/\S+/g, '…');
  return `${name}: ${words}${status === undefined ? '' : ` (status ${status})`}`;
};

/** Requests the status of the backend at this address. */
export const checkStatus = async (endpoint: string): Promise<{ result?: unknown; error?: string }> => {
  try {
    const address = `${endpoint}/status?key=${encodeURIComponent(STATUS_KEY)}`;
    const { text } = await request(address, { timeout: TIMEOUT });
    return { result: JSON.parse(text) };
  } catch (failure) {
    const error = describeFailure(failure, STATUS_KEY);
    logger.warn('The status could not be read', error);
    return { error };
  }
};

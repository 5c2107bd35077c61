import { createLogger } from '@/utils/logger';
import { request, type HttpError } from '@/utils/http';
import { defaultErrorInterceptor } from '../apiError';
import { API_HOST, API_SUBSCRIPTION_KEY } from '../buildConfig';
import type { RemoteConfig } from './document';
import { fallbackRemoteConfig } from './fallback';

export const CONFIG_NAMES = ['dev', 'uat', 'prd', 'beta'] as const;

const TIMEOUT = 5000;
const HEADERS = {
  'Ocp-Apim-Subscription-Key': API_SUBSCRIPTION_KEY,
  'Cache-Control': 'no-cache, no-store, must-revalidate',
};

const logger = createLogger('Remote Config API');
const formatLogger = createLogger('data-format-interceptor');

const destination = (type: string) =>
  CONFIG_NAMES.some(name => name === type) ? `${API_HOST}/mobile-app/${type}.json` : undefined;

const parseObject = (text: string) => {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null && !Array.isArray(value)
      ? (value as RemoteConfig)
      : undefined;
  } catch {
    return undefined;
  }
};

/** The login page of a public Wi-Fi also answers with status 200, so the content type must be exactly JSON. */
export const dataFormatInterceptor = (answer: { headers: Headers; text: string }): RemoteConfig => {
  const isJson = answer.headers.get('content-type') === 'application/json';
  const document = isJson ? parseObject(answer.text) : undefined;
  if (document) return document;
  const error = new Error('unsupported content-type, server did not respond with JSON object');
  formatLogger.error('error parsing data', error);
  throw error;
};

export const getRemoteConfig = async (type: string): Promise<RemoteConfig> => {
  const address = destination(type);
  logger.debug(`Fetching remote config "${type}" at "${address}"`);
  if (!address) {
    logger.debug('No valid uri, using fallback remote config');
    return fallbackRemoteConfig;
  }
  const answer = await request(address, { headers: HEADERS, timeout: TIMEOUT }).catch((error: HttpError) =>
    defaultErrorInterceptor(error),
  );
  return dataFormatInterceptor(answer);
};

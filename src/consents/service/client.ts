import { defaultErrorInterceptor } from '@/config/apiError';
import { CONSENT_API_KEY } from '@/config/buildConfig';
import { request } from '@/utils/http';
import { createLogger } from '@/utils/logger';
import { subscribe } from '@/utils/pubSub';
import { retry } from '@/utils/retry';

const logger = createLogger('Consent API');
const TIMEOUT = 10_000;
const ONE_DAY = 86_400_000;

let baseURL: string | undefined;

export const setConfig = (config: { baseURL: string }) => {
  logger.info('Setting consents api config');
  ({ baseURL } = config);
};

subscribe('remote-config', (_, document) => {
  const published = document?.consentAxiosConfig?.consentBaseUrl;
  if (published && published !== baseURL) setConfig({ baseURL: published });
});

/** At the start, the configuration with the service's address may not be loaded yet. */
const waitForBaseURL = () =>
  retry(
    async () => {
      if (baseURL) return baseURL;
      logger.info('No base url set for consent API. Waiting for 1 second before trying request again.');
      throw new Error('No base url');
    },
    1000,
    5,
  );

interface Call {
  method: 'GET' | 'POST';
  /** A path, or a complete address. */
  url: string;
  headers: Record<string, string>;
  body?: object;
}

export const send = async <Answer>({ method, url, headers, body }: Call): Promise<Answer> => {
  const base = await waitForBaseURL();
  const address = /^https?:/.test(url) ? url : `${base.replace(/\/$/, '')}/${url}`;
  logger.info(method, address);
  try {
    const { text } = await request(address, {
      method,
      timeout: TIMEOUT,
      headers: { 'content-type': 'application/json', APIkey: CONSENT_API_KEY, ...headers },
      body: body && JSON.stringify(body),
    });
    return (text ? JSON.parse(text) : undefined) as Answer;
  } catch (error) {
    return defaultErrorInterceptor(error as Error);
  }
};

const reads = new Map<string, { since: number; answer: Promise<unknown> }>();

/** Cached for a day. Simultaneous calls share one request. */
export const read = <Answer>(name: string, url: string, headers: Record<string, string>): Promise<Answer> => {
  const key = `${name} ${headers.identifier ?? ''}`;
  const known = reads.get(key);
  if (known && Date.now() - known.since < ONE_DAY) return known.answer as Promise<Answer>;
  const answer = send<Answer>({ method: 'GET', url, headers });
  reads.set(key, { since: Date.now(), answer });
  answer.catch(() => {
    if (reads.get(key)?.answer === answer) reads.delete(key);
  });
  return answer;
};

export const forgetReads = () => reads.clear();

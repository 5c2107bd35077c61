import { CONTENT_ADDRESS, CONTENT_SPACE_ID } from '@/config/buildConfig';
import { getConfig, getContentfulApiKey } from '@/config/remoteConfig';
import { request } from '@/utils/http';

/** Sends a request to the content service. Its errors don't contain the address, which includes the key. */
export const ask = async <Answer>(
  path: string,
  query: Record<string, string> = {},
): Promise<Answer | undefined> => {
  const given = { access_token: getContentfulApiKey(getConfig()), ...query };
  const words = Object.entries(given).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const space = encodeURIComponent(CONTENT_SPACE_ID);
  const address = `${CONTENT_ADDRESS}/spaces/${space}/environments/master/${path}?${words.join('&')}`;
  const { text } = await request(address, { timeout: 30_000 });
  return text ? (JSON.parse(text) as Answer) : undefined;
};

/** The service omits the scheme. A local service uses http. */
export const withScheme = (address: string) =>
  `${CONTENT_ADDRESS.startsWith('http:') ? 'http' : 'https'}:${address}`;

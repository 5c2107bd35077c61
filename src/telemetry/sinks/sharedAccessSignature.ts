import { hmacSha256 } from '@/utils/hmac';

const VALIDITY_IN_SECONDS = 604_800;

/** A token that allows sending to one resource for a week. */
export const createSharedAccessToken = async (address: string, policy: string, key: string) => {
  if (!address || !policy || !key) throw new Error('missing required parameter');
  const resource = encodeURIComponent(address);
  const expiry = Math.round(Date.now() / 1000) + VALIDITY_IN_SECONDS;
  const signature = await hmacSha256(key, `${resource}\n${expiry}`);
  const encoded = encodeURIComponent(btoa(String.fromCharCode(...signature)));
  return `SharedAccessSignature sr=${resource}&sig=${encoded}&se=${expiry}&skn=${policy}`;
};

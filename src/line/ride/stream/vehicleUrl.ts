import {
  getConfig,
  getVehicleLocationStreamBaseUrl,
  getVehicleLocationStreamKey,
} from '@/config/remoteConfig';
import { getDeviceId } from '@/store/deviceInfo';
import { base64Url } from '@/utils/base64Url';
import { hmacSha256 } from '@/utils/hmac';

const LIFETIME = 30_000;

const encode = (part: object) => base64Url(new TextEncoder().encode(JSON.stringify(part)));

export const signJWT = async (payload: object, key: string) => {
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(payload)}`;
  return `${text}.${base64Url(await hmacSha256(key, text))}`;
};

/** Creates a function that returns the stream's address with a new token. */
export const createUrlFunction = (vehicleNumber: string) => async () => {
  const config = getConfig();
  const key = getVehicleLocationStreamKey(config);
  if (!key) throw new Error('No key is set for the vehicle stream');
  // This server expects the expiry in milliseconds, not in seconds.
  const token = await signJWT({ iss: getDeviceId(), exp: Date.now() + LIFETIME }, key);
  return `${getVehicleLocationStreamBaseUrl(config)}/vehicle/${vehicleNumber}?token=${token}`;
};

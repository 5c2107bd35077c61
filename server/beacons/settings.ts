import { existsSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

const read = (file: string) => (existsSync(file) ? parseEnv(readFileSync(file, 'utf8')) : {});

/** The same as in the app's build, which otherwise couldn't decrypt the frames. */
export const beaconSettings = () => {
  const settings = { ...read('.env'), ...read('.env.local'), ...process.env };
  return {
    key: settings.EXPO_PUBLIC_BEACON_CIPHER_KEY ?? '',
    trailer: settings.EXPO_PUBLIC_BEACON_TRAILER ?? '',
  };
};

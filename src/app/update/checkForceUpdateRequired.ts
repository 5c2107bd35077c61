import { isDev } from '@/config/appConstants';
import { appVersion } from '@/config/appVersion';
import { BUILD } from '@/config/buildConfig';
import { getConfig, getConfigType, setConfigType } from '@/config/remoteConfig';
import { compareVersions } from '@/utils/compareVersions';
import { untilIdle } from '@/utils/untilIdle';

const configTypes: Partial<Record<typeof BUILD, string>> = { beta: 'beta', prod: 'prd' };

/**
 * Whether this version is no longer supported; the last supported one is already too old. It is judged by the
 * configuration of the last run, so that nobody waits for the network: a new one counts at the next start.
 */
export const checkForceUpdateRequired = async () => {
  void untilIdle().then(() => setConfigType(configTypes[BUILD] ?? getConfigType()));
  const { lastSupportedVersion } = getConfig();
  return !isDev && Boolean(lastSupportedVersion) && compareVersions(appVersion, lastSupportedVersion!) <= 0;
};

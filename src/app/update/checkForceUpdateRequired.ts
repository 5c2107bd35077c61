import { isDev } from '@/config/appConstants';
import { appVersion } from '@/config/appVersion';
import { BUILD } from '@/config/buildConfig';
import { getConfig, getConfigType, setConfigType } from '@/config/remoteConfig';
import { compareVersions } from '@/utils/compareVersions';
import { untilIdle } from '@/utils/untilIdle';

const configTypes: Partial<Record<typeof BUILD, string>> = { beta: 'beta', prod: 'prd' };

/**
 * Whether this version is no longer supported. The version in the configuration is itself too old. Uses the
 * configuration of the last run, so that the start needn't wait for the network.
 */
export const checkForceUpdateRequired = async () => {
  void untilIdle().then(() => setConfigType(configTypes[BUILD] ?? getConfigType()));
  const { lastSupportedVersion } = getConfig();
  return !isDev && Boolean(lastSupportedVersion) && compareVersions(appVersion, lastSupportedVersion!) <= 0;
};

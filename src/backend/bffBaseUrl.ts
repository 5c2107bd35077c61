import { Platform } from 'react-native';
import { appVersion } from '@/config/appVersion';
import { BUILD } from '@/config/buildConfig';
import { getBffEndpoints, getConfig } from '@/config/remoteConfig';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';

/** Read for each request, so that a change of configuration or environment applies at once. */
export const getBFFBaseURL = (): string => {
  const state = getState();
  const environment = preferencesSelectors.getBackendForFrontendEnv(state);
  if (environment === 'L') return preferencesSelectors.getLocalBackendIP(state);
  const endpoints = getBffEndpoints(getConfig());
  return endpoints[environment] ?? endpoints.P ?? '';
};

export const bffBaseHeaders = {
  appbuild: BUILD,
  appversion: appVersion,
  os: Platform.OS === 'ios' ? 'ios' : 'android',
} as const;

import { TurboModuleRegistry } from 'react-native';
import { createLogger } from '@/utils/logger';
import { logOnce } from '@/utils/logOnce';
import { untilIdle } from '@/utils/untilIdle';
import { allowMeasuring } from './facts/measuring';

const logger = createLogger('firebase');

const load = async () => {
  await untilIdle();
  const library = await import('@react-native-firebase/analytics');
  return { ...library, analytics: library.getAnalytics() };
};
let service: ReturnType<typeof load> | undefined;

/** The service also collects data by itself, so it only runs with the traveller's consent. */
const measure = async (isOn: boolean) => {
  const { analytics, setAnalyticsCollectionEnabled } = await service!;
  await setAnalyticsCollectionEnabled(analytics, isOn);
};

/** Builds without the service's configuration files have no native module. */
const isInBuild = () => Boolean(TurboModuleRegistry.get('NativeRNFBTurboApp'));

export const start = async () => {
  allowMeasuring(true);
  if (!isInBuild()) {
    return logOnce(
      logger,
      'No event is counted: this build has no google-services.json or GoogleService-Info.plist',
    );
  }
  service ??= load();
  await measure(true);
};

export const stop = async () => {
  allowMeasuring(false);
  if (!isInBuild()) return;
  // Also if it wasn't started in this run: it remembers an earlier consent, and would go on collecting.
  service ??= load();
  await measure(false);
};

export const logEvent = async (name: string, parameters: Record<string, unknown>) => {
  const running = await service;
  running?.logEvent(running.analytics, name, parameters);
};

export const setUserId = async (userId?: string) => {
  const running = await service;
  await running?.setUserId(running.analytics, userId ?? null);
};

import { appVersion } from '@/config/appVersion';
import { BUILD, ENABLE_CRASHLYTICS, SENTRY_DSN } from '@/config/buildConfig';
import * as reporter from '@/device/crashReporter';
import { buildNumber, bundleIdentifier } from '@/device/facts';
import { isAnalyticsConsentGiven } from '@/store/consents';
import { getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';

export type { ReportContext } from '@/device/crashReporter';

const logger = createLogger('sentry');

/** Patterns are searched in the error's message and in "Type: message". */
const ignoreErrors = [
  'Network Error',
  /timeout of \d+ms exceeded/,
  'Network request failed',
  'Request failed with status code',
  'TimeoutError',
  'Timeout exceeded',
  'maximum retries exceeded',
  'Non-Error exception captured',
  'Could not refresh auth0 tokens.',
  'OutOfMemory',
  // The GraphQL client's error for queries that were running at a sign-out; release builds only log its number.
  'Store reset while query was in flight',
  'QueryManager stopped while query was in flight',
  /full error text at \S+%22message%22%3A(35|42)\b/,
  'AuthenticatedOperationError',
];

export const addTag = (name: string, value: string) => {
  if (ENABLE_CRASHLYTICS) reporter.setTag(name, value);
};

export const init = () => {
  if (!ENABLE_CRASHLYTICS) return;
  reporter.start({
    dsn: SENTRY_DSN,
    release: appVersion,
    dist: BUILD,
    environment: BUILD,
    ignoreErrors,
    mayReport: () => isAnalyticsConsentGiven(getState()),
  });
  addTag('environment', BUILD);
  addTag('appVersion', appVersion);
  addTag('buildVersion', buildNumber);
  addTag('bundleIdentifier', bundleIdentifier);
};

export const captureException = async (error: unknown, context?: reporter.ReportContext) => {
  if (!ENABLE_CRASHLYTICS) return undefined;
  logger.info('sending exception to Sentry', error);
  return reporter.capture(error, context);
};

export const triggerNativeCrash = () => reporter.crash();

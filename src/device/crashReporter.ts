import type * as Library from '@sentry/react-native';
import { TurboModuleRegistry, type TurboModule } from 'react-native';
import { createLogger } from '@/utils/logger';
import { logOnce } from '@/utils/logOnce';
import { untilIdle } from '@/utils/untilIdle';
import {
  factsOf,
  type CrashReporterSetup,
  type CrashReporterUser,
  type ReportContext,
} from './types/crashReporter';

export type { ReportContext };

const logger = createLogger('sentry');

/**
 * Native class names of the views that are masked: codes of tickets are vector drawings, maps and documents show
 * where the traveller goes.
 */
const coveredViews = [
  'RNSVGSvgView',
  'com.horcrux.svg.SvgView',
  'MLRNMapView',
  'org.maplibre.reactnative.components.mapview.MLRNMapView',
  'RNPDFPdfView',
  'org.wonday.pdf.PdfView',
];

let reporter: Promise<typeof Library> | undefined;
const tags: Record<string, string> = {};
let user: CrashReporterUser = {};

const load = async ({ mayReport, ...settings }: CrashReporterSetup) => {
  await untilIdle();
  const library = await import('@sentry/react-native');
  library.init({
    ...settings,
    enableAppHangTracking: false,
    // Texts and pictures are masked by default.
    attachScreenshot: true,
    screenshot: { maskedViewClasses: coveredViews },
    // Request addresses and log lines could contain secrets.
    maxBreadcrumbs: 0,
    // The app reports its own errors, with the id that the traveller sees.
    integrations: usual => usual.filter(({ name }) => name !== 'ReactNativeErrorHandlers'),
    beforeSend: event => (mayReport() ? event : null),
  });
  library.setTags(tags);
  library.setUser(user);
  logger.info(`Sentry started for ${settings.environment}`);
  return library;
};

/** Only called with the traveller's consent, since native crashes are sent automatically. */
export const start = (setup: CrashReporterSetup) => {
  if (reporter || !setup.mayReport()) return;
  if (setup.dsn) reporter = load(setup);
  else logOnce(logger, 'No crash is reported: EXPO_PUBLIC_SENTRY_DSN is not set');
};

export const setTag = (name: string, value: string) => {
  tags[name] = value;
  void reporter?.then(library => library.setTag(name, value));
};

export const setUser = (given: CrashReporterUser) => {
  user = given;
  void reporter?.then(library => library.setUser(given));
};

/** Returns the id of the report. */
export const capture = async (error: unknown, context: ReportContext = {}): Promise<string | undefined> => {
  const library = await reporter;
  const { level, ...others } = context;
  return library?.captureException(Object.assign(new Error(), factsOf(error)), {
    ...others,
    level: level as Library.SeverityLevel | undefined,
  });
};

interface NativeReporter extends TurboModule {
  crash: () => void;
}

/** Crashes the app, to test the reports. Does nothing until the reporter has been started. */
export const crash = () => TurboModuleRegistry.get<NativeReporter>('RNSentry')?.crash();

import { captureException } from '@/telemetry/analytics';
import { addTag, init } from '@/telemetry/sentry';
import { createLogger } from '@/utils/logger';

const logger = createLogger('ErrorHandler');

/** The reported error can be found by the id that the traveller sees. */
const report = (text: string) => (error: unknown, errorId: string) => {
  const { name, message } = error instanceof Error ? error : { name: 'Error', message: String(error) };
  logger.error(text, name, message, errorId);
  // An error may come before the services were started.
  init();
  addTag('errorId', errorId);
  void captureException(error);
};

export const fatalErrorHandler = report('fatal error occured');
export const nonFatalErrorHandler = report('error occured');

import { createLogger } from '@/utils/logger';
import { randomUUID } from '@/utils/uuid';
import { captureException } from './analytics';
import { addTag, init } from './sentry';

const logger = createLogger('ErrorHandler');

/** Short enough to be read out on the phone. The ending tells which handler caught the error. */
export const newErrorId = (ending: 'geh' | 'cdc') => randomUUID().replaceAll('-', '').slice(0, 10) + ending;

/** The id that the traveller sees is sent with the report, so that it can be found. */
const report = (text: string) => (error: unknown, errorId: string) => {
  const { name, message } = error instanceof Error ? error : { name: 'Error', message: String(error) };
  logger.error(text, name, message, errorId);
  // The error may have happened before the services were started.
  init();
  addTag('errorId', errorId);
  void captureException(error);
};

export const fatalErrorHandler = report('fatal error occured');
export const nonFatalErrorHandler = report('error occured');

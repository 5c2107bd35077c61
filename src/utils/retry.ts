import { createLogger } from './logger';
import { wait } from './wait';

const logger = createLogger('retryUtil');

/** Runs the operation up to `retries` + 1 times, then throws a plain text. */
export const retry = async <Result>(
  operation: () => Promise<Result>,
  delayMs = 1000,
  retries = 5,
): Promise<Result> => {
  try {
    return await operation();
  } catch {
    await wait(delayMs);
    // oxlint-disable-next-line no-throw-literal -- callers compare this text
    if (retries <= 0) throw 'maximum retries exceeded';
    return retry(operation, delayMs, retries - 1);
  }
};

/** Retries when the operation throws; a promise that it returns is passed on, not awaited. */
export const retrySyncFn = async <Result>(
  operation: () => Result,
  attempts = 3,
  delayMs = 1000,
  tag = '',
): Promise<Awaited<Result>> => {
  for (let attempt = 1; attempt <= attempts; attempt += 1) {
    logger.debug(`${tag}: executing sync retry fn`);
    let result: Result;
    try {
      result = operation();
    } catch (error) {
      logger.error(`${tag}: Attempt ${attempt} failed: ${String(error)}`);
      await wait(delayMs);
      continue;
    }
    return await result;
  }
  throw new Error(`${tag}: Failed after ${attempts} attempts`);
};

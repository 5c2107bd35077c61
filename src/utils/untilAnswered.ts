import { wait } from './wait';

const INTERVAL = 3000;
const TIMEOUT = 60_000;

/** Repeats a query until it succeeds. Returns undefined if it still fails after a minute. */
export const untilAnswered = async <Answer>(ask: () => Promise<Answer>): Promise<Answer | undefined> => {
  const end = Date.now() + TIMEOUT;
  for (;;) {
    try {
      return await ask();
    } catch {
      if (Date.now() > end) return undefined;
    }
    await wait(INTERVAL);
  }
};

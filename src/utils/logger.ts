import { BUILD } from './buildFlavour';
import { formLine, type Level } from './log/line';
import { untilIdle } from './untilIdle';

type Write = (...values: unknown[]) => void;
export type Logger = Record<Level, Write>;

const write = (level: Level, name: string, values: unknown[]) => {
  const time = new Date();
  // Logging never delays the caller or the screen, and its own failures are ignored.
  void untilIdle()
    .then(() => console[level](formLine(time, level, name, values, BUILD === 'dev')))
    .catch(failure => console.error(failure));
};

export const createLogger = (name: string): Logger => ({
  debug: (...values) => write('debug', name, values),
  info: (...values) => write('info', name, values),
  warn: (...values) => write('warn', name, values),
  error: (...values) => write('error', name, values),
});

/** All levels are always logged; these two exist for callers that switch loggers on and off. */
export const enableAll = () => {};
export const disableAll = () => {};

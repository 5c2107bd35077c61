import { BUILD } from './buildFlavour';
import { formLine, type Level } from './log/line';
import { untilIdle } from './untilIdle';

type Write = (...values: unknown[]) => void;
export type Logger = Record<Level, Write>;

const write = (level: Level, name: string, values: unknown[]) => {
  const time = new Date();
  // The caller goes on first, and so does the screen; neither hears of a line that could not be written.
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

/** Every level is always written; these two stay for callers that switch loggers on and off. */
export const enableAll = () => {};
export const disableAll = () => {};

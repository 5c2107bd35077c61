import type { Logger } from './logger';

const said = new Set<string>();

/** Logs a line at most once per run. */
export const logOnce = (logger: Logger, text: string) => {
  if (said.has(text)) return;
  said.add(text);
  logger.info(text);
};

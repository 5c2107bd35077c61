import type { Logger } from './logger';

const said = new Set<string>();

/** Writes a line that is worth one line in a run, however often its cause returns. */
export const logOnce = (logger: Logger, text: string) => {
  if (said.has(text)) return;
  said.add(text);
  logger.info(text);
};

// oxlint-disable-next-line no-restricted-imports -- for everybody else
import { lazy, type ComponentType } from 'react';
import { createLogger } from '@/utils/logger';
import { wait } from '@/utils/wait';

const logger = createLogger('files');
const RETRY_AFTER = 2000;

/** Without a connection a file of the app cannot come: it is asked for until it does. */
export const untilLoaded = async <Part>(load: () => Promise<Part>): Promise<Part> => {
  try {
    return await load();
  } catch (error) {
    logger.warn('A part of the app could not be loaded', error);
    await wait(RETRY_AFTER);
    return untilLoaded(load);
  }
};

/** A component that is fetched when it first shows. React's own `lazy` would take the whole app down with one lost file. */
// oxlint-disable-next-line typescript/no-explicit-any -- as React's own
export const lazyWithRetry = <Part extends ComponentType<any>>(load: () => Promise<Part>) =>
  lazy(async () => ({ default: await untilLoaded(load) }));

// oxlint-disable-next-line no-restricted-imports -- for everybody else
import { lazy, type ComponentType } from 'react';
import { NetworkCheck } from '@/device/network';
import { createLogger } from '@/utils/logger';
import { untilAllTexts } from '@/utils/translate';
import { wait } from '@/utils/wait';

const logger = createLogger('files');
const RETRY_AFTER = 2000;

/** After the third try, and again every minute: it covers the head of the screen for a moment. */
const isTimeToTell = (tries: number) => tries % 30 === 3;

let tellOfMissingPart = () => {};

/** What is to be done when a file fails to come although there is a connection: only a new start may help then. */
export const onPartMissing = (tell: () => void) => {
  tellOfMissingPart = tell;
};

/** Without a connection a file of the app cannot come: it is asked for until it does. */
export const untilLoaded = async <Part>(load: () => Promise<Part>, tries = 1): Promise<Part> => {
  try {
    const [part] = await Promise.all([load(), untilAllTexts()]);
    return part;
  } catch (error) {
    logger.warn('A part of the app could not be loaded', error);
    const isConnected = await NetworkCheck.getCurrentState();
    if (isConnected && isTimeToTell(tries)) tellOfMissingPart();
    await wait(RETRY_AFTER);
    return untilLoaded(load, isConnected ? tries + 1 : tries);
  }
};

/** A component that is fetched when it first shows. React's own `lazy` would take the whole app down with one lost file. */
// oxlint-disable-next-line typescript/no-explicit-any -- as React's own
export const lazyWithRetry = <Part extends ComponentType<any>>(load: () => Promise<Part>) =>
  lazy(async () => ({ default: await untilLoaded(load) }));

// oxlint-disable-next-line no-restricted-imports -- all other files use this module instead
import { lazy, type ComponentType } from 'react';
import { NetworkCheck } from '@/device/network';
import { createLogger } from '@/utils/logger';
import { untilAllTexts } from '@/utils/translate';
import { wait } from '@/utils/wait';

const logger = createLogger('files');
/** In milliseconds. The first retry is made at once. */
const RETRY_AFTER = 2000;

/** After the third try, then about once a minute, since the message covers the top of the screen. */
const isTimeToTell = (tries: number) => tries % 30 === 3;

let showLoadingError = () => {};

/** Sets what to do when a file can't be loaded although the phone is online. Restarting the app may help. */
export const onLoadingError = (show: () => void) => {
  showLoadingError = show;
};

/** Loads a file of the app, retrying until it succeeds. */
export const untilLoaded = async <Part>(
  load: () => Promise<Part>,
  tries = 1,
  retryAfter = 0,
): Promise<Part> => {
  try {
    const [part] = await Promise.all([load(), untilAllTexts()]);
    return part;
  } catch (error) {
    logger.warn('A part of the app could not be loaded', error);
    const isConnected = await NetworkCheck.getCurrentState();
    if (isConnected && isTimeToTell(tries)) showLoadingError();
    await wait(retryAfter);
    return untilLoaded(load, isConnected ? tries + 1 : tries, RETRY_AFTER);
  }
};

/** Like React's `lazy`, which would crash the app if a file can't be loaded. */
// oxlint-disable-next-line typescript/no-explicit-any -- as React's own
export const lazyWithRetry = <Part extends ComponentType<any>>(load: () => Promise<Part>) =>
  lazy(async () => ({ default: await untilLoaded(load) }));

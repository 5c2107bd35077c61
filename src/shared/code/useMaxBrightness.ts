import { useEffect } from 'react';
import { addAppStateListener, getAppState } from '@/device/appState';
import { getBrightness, giveBackBrightness, setBrightness } from '@/device/brightness';
import { createLogger } from '@/utils/logger';

const logger = createLogger('QR utils');

/**
 * The number of visible codes: a full-screen code covers another one, and the screen stays bright until both are
 * gone.
 */
let shown = 0;
let before: number | undefined;

const attempt = async <Answer>(action: () => Promise<Answer>) => {
  try {
    return await action();
  } catch (error) {
    logger.error('The brightness could not be read or set', error);
    return undefined;
  }
};

const raise = () => {
  logger.info('Setting users brightness to MAX');
  void attempt(() => setBrightness(1));
};

const restore = (to: number) => {
  logger.info(`Setting users brightness to ${to}`);
  void attempt(() => giveBackBrightness(to));
};

/** Restores the phone's brightness while the app is in the background. */
const follow = () => {
  if (before === undefined) return;
  if (getAppState() === 'active') raise();
  else restore(before);
};

let unfollow: (() => void) | undefined;

const begin = async () => {
  unfollow = addAppStateListener(follow);
  const found = await attempt(getBrightness);
  if (shown === 0) return;
  before ??= found;
  follow();
};

const end = () => {
  unfollow?.();
  if (before !== undefined) restore(before);
  before = undefined;
};

/** Sets the full brightness while a code is visible, so that scanners can read it. */
export const useMaxBrightness = () => {
  useEffect(() => {
    shown += 1;
    if (shown === 1) void begin();
    return () => {
      shown -= 1;
      if (shown === 0) end();
    };
  }, []);
};

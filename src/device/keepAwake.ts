import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** Keeps the screen on until every reason has been released. */
export const keepAwake = (reason: string) => {
  activateKeepAwakeAsync(reason).catch(() => undefined);
};

export const allowSleep = (reason: string) => {
  deactivateKeepAwake(reason).catch(() => undefined);
};

import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** The screen stays on until every reason has been taken back. */
export const keepAwake = (reason: string) => {
  activateKeepAwakeAsync(reason).catch(() => undefined);
};

export const allowSleep = (reason: string) => {
  deactivateKeepAwake(reason).catch(() => undefined);
};

import { useSyncExternalStore } from 'react';
import { MMKVStorage } from '@/device/storage';
import { isDeveloperBuild } from '@/utils/buildFlavour';

const KEPT_UNDER = 'tolvia.debug.enabled';

const listeners = new Set<() => void>();
const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const isEnabled = () => isDeveloperBuild && MMKVStorage.getBoolean(KEPT_UNDER) === true;

const setEnabled = (value: boolean) => {
  MMKVStorage.set(KEPT_UNDER, value);
  listeners.forEach(listener => listener());
};

/** Whether developers see what the joint city ticket does behind the screens. */
export const useTolviaDebugMode = () =>
  [useSyncExternalStore(listen, isEnabled, isEnabled), setEnabled] as const;

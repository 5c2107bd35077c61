import { useSyncExternalStore } from 'react';
import { MMKVStorage } from '@/device/storage';
import { isDeveloperBuild } from '@/utils/buildFlavour';
import { createListeners } from '@/utils/createListeners';

const KEPT_UNDER = 'tolvia.debug.enabled';

const listeners = createListeners();

const isEnabled = () => isDeveloperBuild && MMKVStorage.getBoolean(KEPT_UNDER) === true;

const setEnabled = (value: boolean) => {
  MMKVStorage.set(KEPT_UNDER, value);
  listeners.call();
};

/** Shows developers the state of the joint city ticket's software. */
export const useTolviaDebugMode = () =>
  [useSyncExternalStore(listeners.add, isEnabled, isEnabled), setEnabled] as const;

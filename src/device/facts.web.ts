import type { DeviceSpecs } from './types/facts';
import { phone } from './simulated/phone';

export type { DeviceSpecs };

const [, browserVersion = '0'] = navigator.userAgent.match(/(?:Firefox|Edg|Chrome|Version)\/([\d.]+)/) ?? [];

export const buildNumber = 'web';
export const bundleIdentifier = 'web';
export const systemVersion: number | string = browserVersion;

/** A browser counts as a current Android phone. */
export const androidApiLevel = 36;

/** An iPad calls itself a Mac, but no Mac has a touch screen. */
export const hasAppStore = () =>
  /iPhone|iPad/.test(navigator.userAgent) ||
  (/Macintosh/.test(navigator.userAgent) && navigator.maxTouchPoints > 1);

export const isTablet = false;
export const isTelevision = false;
export const barsHeight = 0;
export const hasDynamicIsland = false;
export const hasNotch = false;

export const getPreferredLanguages = (): string[] =>
  (phone.state.languages ?? navigator.languages).map(language => language.slice(0, 2).toLowerCase());

const specs: Record<typeof phone.state.power, DeviceSpecs> = {
  high: { cpuCount: 8, cpuFrequency: 2800, totalMemory: 8e9 },
  medium: { cpuCount: 8, cpuFrequency: 2200, totalMemory: 4e9 },
  low: { cpuCount: 4, cpuFrequency: 1400, totalMemory: 2e9 },
};

/** A page can't measure the device, so the simulated phone has a switch for it. */
export const getDeviceSpecs = async (): Promise<DeviceSpecs> => specs[phone.state.power];

export const isEmulator = (): boolean => false;

export const getDeviceId = async (): Promise<string> => {
  throw new Error('A browser has no id of its own');
};

import type { System } from '../phone/native/machine';
import { startPhone, type Phone } from '../phone/startPhone';
import { MORNING } from './clock';
import { expect, test as base } from './network';

interface OfPhone {
  system: System;
  /** Starts the app on a simulated phone. A second start finds what the first one stored. */
  startApp: (options?: { isOnline?: boolean; link?: string }) => Promise<Phone>;
}

/**
 * Ends the app when it has had nothing to store for a while, since it waits for a second before it saves answers. Returns
 * what it has stored.
 */
const endApp = async (phone: Phone): Promise<string> => {
  const stored = phone.native.readStores();
  await new Promise(resolve => setTimeout(resolve, 1500));
  return phone.native.readStores() === stored ? phone.stop() : endApp(phone);
};

/** For the bundles that phones run. A test fails on any uncaught error, and on a native module that is missing. */
export const test = base.extend<OfPhone>({
  system: ['android', { option: true }],
  startApp: async ({ network, system, control }, provide) => {
    // Without the news of this version, which would cover the first screen.
    await control('fault', { on: '/spaces', answer: 'fail', times: 'always' });
    const phones: Phone[] = [];
    const endLast = async () => (phones.length ? endApp(phones.at(-1)!) : undefined);
    await provide(async options => {
      const stored = await endLast();
      const phone = await startPhone({ system, network, now: MORNING, stored, ...options });
      phones.push(phone);
      return phone;
    });
    await endLast();
    expect(phones.flatMap(({ faults }) => faults)).toEqual([]);
  },
});

export { expect } from '@playwright/test';

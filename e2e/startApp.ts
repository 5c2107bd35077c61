import type { System } from '../phone/native/machine';
import { startPhone, type Phone } from '../phone/startPhone';
import { MORNING } from './clock';
import { expect, test as base } from './network';

interface OfPhone {
  system: System;
  /** Starts the app on a simulated phone. A second start finds what the first one stored. */
  startApp: (options?: { isOnline?: boolean }) => Promise<Phone>;
}

/** What the app has stored, once it hasn't stored anything for a second. */
const readStored = async (phone: Phone): Promise<string> => {
  const stored = phone.native.readStores();
  await new Promise(resolve => setTimeout(resolve, 1000));
  return phone.native.readStores() === stored ? stored : readStored(phone);
};

/** For the bundles that phones run. A test fails on any uncaught error, and on a native module that is missing. */
export const test = base.extend<OfPhone>({
  system: ['android', { option: true }],
  startApp: async ({ network, system, control }, provide) => {
    // Without the news of this version, which would cover the first screen.
    await control('fault', { on: '/spaces', answer: 'fail', times: 'always' });
    const phones: Phone[] = [];
    await provide(async options => {
      const last = phones.at(-1);
      const stored = last && (await readStored(last));
      last?.stop();
      const phone = await startPhone({ system, network, now: MORNING, stored, ...options });
      phones.push(phone);
      return phone;
    });
    phones.at(-1)?.stop();
    expect(phones.flatMap(({ faults }) => faults)).toEqual([]);
  },
});

export { expect } from '@playwright/test';

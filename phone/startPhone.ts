import { createHash, randomBytes, randomUUID } from 'node:crypto';
import { createContext, runInContext } from 'node:vm';
import { withoutThem } from './hermes.cjs';
import type { NativePhone } from './native';
import type { Machine, System } from './native/machine';
import { loadBundle, loadNativeSide } from './scripts';
import { createSend } from './send';

interface Options {
  system: System;
  /** The address of the local network. */
  network: string;
  /** The time on the phone's clock, such as "2027-01-05T08:20:00+01:00". */
  now?: string;
  isOnline?: boolean;
  /** What earlier starts of the app stored. */
  stored?: string;
  /** A link that starts the app, in place of its icon. */
  link?: string;
  onLog?: (text: string, level: string) => void;
}

/** In milliseconds. */
const TIMEOUT = 20_000;
/** About 25 days. Node would run longer timers at once. */
const MAX_DELAY = 2 ** 31 - 1;

/** Starts the app's bundle in a script engine like that of phones, with a simulated phone around it. */
export const startPhone = async (options: Options) => {
  const { system, network, now, isOnline = true, stored = '{}', link, onLog = () => {} } = options;
  const requests = new AbortController();
  const timers = new Set<NodeJS.Timeout>();
  const faults: string[] = [];
  const machine: Machine = {
    system,
    network,
    ahead: now ? Date.parse(now) - Date.now() : 0,
    stored,
    link,
    wait: (delay, work) => {
      const run = () => {
        timers.delete(timer);
        work();
      };
      const timer = setTimeout(run, Math.min(delay, MAX_DELAY));
      timers.add(timer);
    },
    send: createSend(network, requests.signal),
    random: randomBytes,
    randomUUID,
    sha256: data => createHash('sha256').update(data).digest(),
    log: onLog,
    fail: fault => void faults.push(fault),
  };

  const context = createContext({ machine, TextEncoder, atob, btoa });
  runInContext(`var HermesInternal = { hasPromise: () => true }; ${withoutThem}`, context);
  (await loadNativeSide()).runInContext(context);
  const native = context.phone as NativePhone;
  native.setOnline(isOnline);
  loadBundle(system, network).runInContext(context);
  native.start();

  /** Tries until it works, since most things take a moment to appear. */
  const until = async (attempt: () => boolean, what: string) => {
    const end = Date.now() + TIMEOUT;
    while (!attempt()) {
      if (Date.now() > end) throw new Error(`${what}\n\nThe screen shows:\n${native.readScreen()}`);
      await new Promise(resolve => setTimeout(resolve, 50));
    }
  };

  return {
    native,
    /** Uncaught errors, and missing native modules. */
    faults,
    /** Runs a script in the phone, where `phone` is its native side. */
    run: (script: string): unknown => runInContext(script, context),
    press: (name: string) => until(() => native.press(name), `There is no button "${name}".`),
    type: (text: string, name?: string) =>
      until(() => native.type(text, name), `There is no field "${name}".`),
    see: (text: string | RegExp) => {
      const isShown = (screen: string) =>
        typeof text === 'string' ? screen.includes(text) : text.test(screen);
      return until(() => isShown(native.readScreen()), `"${text}" does not appear.`);
    },
    /** Ends the app, and returns what it has stored. */
    stop: () => {
      requests.abort();
      timers.forEach(clearTimeout);
      return native.readStores();
    },
  };
};
export type Phone = Awaited<ReturnType<typeof startPhone>>;

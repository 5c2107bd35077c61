import { existsSync, readFileSync } from 'node:fs';
import { Script } from 'node:vm';
import { build, type Rolldown } from 'vite';
import { LOCAL_NETWORK } from '../tools/build.mjs';
import type { System } from './native/machine';

/** Calls the function once for the same arguments. */
const memoised = <Args extends string[], Value>(make: (...args: Args) => Value) => {
  const made = new Map<string, Value>();
  return (...args: Args) => {
    const key = args.join();
    if (!made.has(key)) made.set(key, make(...args));
    return made.get(key)!;
  };
};

/** The phone's native side as one script, since the phone's engine can't import files. */
export const loadNativeSide = memoised(async () => {
  const lib = { entry: 'phone/native/index.ts', formats: ['iife' as const], name: 'native' };
  const options = { write: false, minify: false, target: 'es2022', lib };
  const built = await build({ configFile: false, logLevel: 'error', build: options });
  const [{ output }] = built as [Rolldown.RolldownOutput];
  return new Script(output[0].code, { filename: 'native.js' });
});

/** The app's bundle, with the address of a running network in place of the one with which it was built. */
export const loadBundle = memoised((system: System, network: string) => {
  const file = `dist/${system}/main.js`;
  if (!existsSync(file)) throw new Error(`${file} is missing: \`npm run phone -- ${system}\` builds it.`);
  return new Script(readFileSync(file, 'utf8').replaceAll(LOCAL_NETWORK, network), {
    filename: `${system}.js`,
  });
});

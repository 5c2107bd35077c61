import { existsSync, readFileSync } from 'node:fs';
import { Script } from 'node:vm';
import { build, type Rolldown } from 'vite';
import { LOCAL_NETWORK } from '../scripts/lib/build.mjs';
import type { System } from './native/machine';

const once = <Key, Value>(make: (key: Key) => Value) => {
  const made = new Map<Key, Value>();
  return (key: Key) => {
    if (!made.has(key)) made.set(key, make(key));
    return made.get(key)!;
  };
};

/** The phone's native side as one script, since the phone's engine can't import files. */
export const loadNativeSide = once(async (entry: string) => {
  const lib = { entry, formats: ['iife' as const], name: 'native' };
  const options = { write: false, minify: false, target: 'es2022', lib };
  const built = await build({ configFile: false, logLevel: 'error', build: options });
  const [{ output }] = built as [Rolldown.RolldownOutput];
  return new Script(output[0].code, { filename: 'native.js' });
});

const readBundle = once((system: System) => {
  const file = `dist/${system}/main.js`;
  if (!existsSync(file)) throw new Error(`${file} is missing: \`npm run phone -- ${system}\` builds it.`);
  return readFileSync(file, 'utf8');
});

/** The app's bundle, with the address of a running network in place of the one with which it was built. */
export const loadBundle = (system: System, network: string) => compile(`${system} ${network}`);
const compile = once((key: string) => {
  const [system, network] = key.split(' ') as [System, string];
  return new Script(readBundle(system).replaceAll(LOCAL_NETWORK, network), { filename: `${system}.js` });
});

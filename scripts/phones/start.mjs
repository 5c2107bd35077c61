// Starts the bundle of a phone build without a phone: `node scripts/phones/start.mjs android`. Finds what only the whole
// bundle shows, such as a function that phones lack, or a library that fails when it is loaded.
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { createContext, Script } from 'node:vm';
import { giveUp } from '../lib/run.mjs';
import { withoutThem } from './hermes.cjs';

const [target, bundle = `dist/${target}/main.js`] = process.argv.slice(2);

const context = createContext({ OS: target, TextEncoder, atob, btoa });
const run = (code, filename) => new Script(code, { filename }).runInContext(context);
run(`var HermesInternal = { hasPromise: () => true }; ${withoutThem}`);

const errors = [];
process.on('unhandledRejection', error => errors.push(error));
run(readFileSync(new URL('phone.js', import.meta.url), 'utf8'), 'phone.js');
const { phone } = context;

/** Lets the app work until nothing is due in the next seconds, which takes far less. */
const live = async seconds => {
  for (let idle = 0; idle < 20; idle++) {
    while (phone.live(seconds * 1000)) await new Promise(setImmediate);
    await new Promise(setImmediate);
  }
};

/** Without a connection some errors are logged; only fatal ones are faults. */
const check = isRight => {
  if (isRight && !errors.length && !phone.errors.some(({ isFatal }) => isFatal)) return;
  const messages = phone.errors.map(({ message }) => message.slice(0, 200));
  const all = [
    `The ${target} bundle shows: ${phone.text()}`,
    ...messages,
    ...errors.map(error => error.stack),
  ];
  giveUp(all.join('\n- '));
};

try {
  run(readFileSync(bundle, 'utf8'), bundle);
  phone.start();
} catch (error) {
  errors.push(error);
}
await live(15);
check(phone.text().includes("Don't need an account?"));
phone.press('Skip');
await live(30);
check(phone.text().includes('Follow your ride'));

// What Node understands and the phones' engine doesn't.
const systems = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };
const compiler = `node_modules/hermes-compiler/hermesc/${systems[process.platform]}`;
execFileSync(compiler, ['-O0', '-w', '-emit-binary', '-out', `${bundle}.hbc`, bundle], { stdio: 'inherit' });
process.exit();

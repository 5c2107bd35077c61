// `npm run phone -- android Skip "Accept all"`: starts the app's bundle for Android or iOS on a simulated phone, presses
// these buttons one after the other, and prints each screen. A step such as `phone.setOnline(false)` is run as a script
// (`phone/native/index.ts` lists the functions), and `ravelo://stop/303011` is opened as a link.
import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { MORNING } from '../e2e/clock';
import { connectControl } from '../e2e/control';
import { startPhone } from '../phone/startPhone';
import { build } from '../tools/build.mjs';
import { giveUp } from '../tools/run.mjs';
import { startNetwork } from '../tools/startNetwork.mjs';

const [system, ...steps] = process.argv.slice(2);
if (!['android', 'ios'].includes(system)) giveUp('Which phone? npm run phone -- android|ios [button …]');

const changedAt = path => statSync(path).mtimeMs;
const sources = [
  '.env',
  'index.ts',
  'package-lock.json',
  ...readdirSync('src', { recursive: true }).map(file => join('src', file)),
];
const isCurrent = bundle => existsSync(bundle) && sources.every(file => changedAt(file) < changedAt(bundle));

if (!isCurrent(`dist/${system}/main.js`)) {
  console.log('Building the app …');
  await build(system);
}

// Errors in promises don't end an app.
process.on('unhandledRejection', error => console.log(`Unhandled ${error?.stack ?? error}`));

const { address: network, stop } = await startNetwork();
// Also after a step that fails.
process.on('exit', stop);
await connectControl(network)('clock', { now: MORNING });
await connectControl(network)('reset', { only: 'accounts' });
const phone = await startPhone({
  system,
  network,
  now: MORNING,
  onLog: (text, level) => /warn|error/.test(level) && console.log(`${level}: ${text.slice(0, 500)}`),
});

/** Waits until nothing has changed for a second, but not for ever: a vehicle's stream never ends. */
const settle = async (seconds = 6) => {
  const seen = phone.native.readScreen();
  await new Promise(resolve => setTimeout(resolve, 1000));
  const isBusy = phone.native.countRequests() || phone.native.readScreen() !== seen;
  if (isBusy && seconds > 1) await settle(seconds - 1);
};

const take = async step => {
  if (step.startsWith('phone.')) phone.run(step);
  else if (step.startsWith('ravelo:')) phone.native.openLink(step);
  else await phone.press(step);
};

const show = async title => {
  await settle();
  console.log(`\n── ${title}\n${phone.native.readScreen()}`);
  phone.faults.splice(0).forEach(fault => console.log(`Fault: ${fault}`));
};

await show(system);
for (const step of steps) {
  await take(step).catch(error => giveUp(error.message));
  await show(step);
}
process.exit();

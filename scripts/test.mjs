import { prepare } from './lib/setup.mjs';
import { build } from '../tools/build.mjs';
import { findChromium } from '../tools/chromium.mjs';
import { run, tool } from '../tools/run.mjs';
import { compile } from './lib/compile.mjs';

const times = [];

/** Runs a part of the tests. After an error no other part starts, but those that run beside it are finished. */
const step = async (name, work) => {
  if (process.exitCode) process.exit();
  const start = Date.now();
  console.log(`\n── ${name}`);
  try {
    return await work();
  } catch (error) {
    console.error(`\n${name}: ${error.message}`);
    process.exitCode = 1;
  } finally {
    times.push([name, (Date.now() - start) / 1000]);
  }
};

await step('packages', prepare);
const CHROMIUM = await step('browser', findChromium);
await Promise.all([
  step('types', () => run('node', ['scripts/types.mjs'])),
  step('lint', () => run('npm', ['run', '--silent', 'lint'])),
  step('format', () => tool('prettier', ['--check', '--cache', '--log-level', 'warn', '.'])),
]);
await step('unit tests', () => tool('jest', ['--maxWorkers=75%']));
await Promise.all([
  step('browser bundle', () => build('web')),
  step('native projects', () => run('node', ['scripts/nativeProjects.mjs'])),
  ...['android', 'ios'].map(target =>
    step(`${target} bundle`, async () => {
      await build(target);
      await compile(`dist/${target}/main.js`);
    }),
  ),
]);
await step('journeys', () => tool('playwright', ['test'], { env: { CHROMIUM } }));

console.log('\nWhat took how long:');
for (const [name, seconds] of times) console.log(`${seconds.toFixed(1).padStart(7)} s  ${name}`);

import { prepare } from './lib/setup.mjs';
import { build } from './lib/build.mjs';
import { tool } from './lib/run.mjs';

await prepare();
console.log('Building the app …');
await build('web');
await tool('tsx', ['server/main.ts'], { env: { CONTROL: 'true' } }).catch(() => process.exit(1));

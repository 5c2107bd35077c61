import { createRequire } from 'node:module';
import { prepare } from './lib/setup.mjs';
import { build } from './lib/build.mjs';

await prepare();
console.log('Building the app …');
const built = build('web');

// The town is laid out meanwhile, so that the company is ready as soon as the app is.
const { register } = await import('tsx/cjs/api');
register();
const { open } = createRequire(import.meta.url)('../server/open.ts');
await open({ control: true, after: built });

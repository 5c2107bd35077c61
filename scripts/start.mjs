import { createRequire } from 'node:module';
import { build } from '../tools/build.mjs';
import { expectFree, networkPort } from './lib/port.mjs';
import { giveUp } from '../tools/run.mjs';
import { prepare } from './lib/setup.mjs';

await expectFree(networkPort, `Choose another one: PORT=${Number(networkPort) + 1} npm start`);
await prepare();
console.log('Building the app …');
const built = build('web').catch(error => giveUp(`The app could not be built: ${error.message}`));

// The world is created meanwhile, so that the server is ready as soon as the app is built. Without `NODE_ENV`, the
// GraphQL library runs additional checks, which take 10 % longer.
process.env.NODE_ENV ??= 'production';
const { register } = await import('tsx/cjs/api');
register();
const { open } = createRequire(import.meta.url)('../server/open.ts');
await open({ control: true, after: built });

import { expectFree, networkPort } from './lib/port.mjs';
import { giveUp, tool } from '../tools/run.mjs';
import { prepare } from './lib/setup.mjs';

const VITE_PORT = '5173';

await expectFree(networkPort, `Choose another one: PORT=${Number(networkPort) + 1} npm run dev`);
await expectFree(VITE_PORT, 'Vite needs it: end what runs there, perhaps an earlier `npm run dev`.');
await prepare();
// Without Vite's own address, at which the app would get no data. That of the local network, which forwards requests to
// Vite, is printed below.
const vite = tool('vite', ['--port', VITE_PORT, '--strictPort', '--logLevel', 'warn']);
const network = tool('tsx', ['watch', 'server/main.ts'], {
  env: { CONTROL: 'true', DEV_SERVER: `http://localhost:${VITE_PORT}` },
});
await Promise.race([vite, network]).catch(error => giveUp(error.message));
process.exit(1);

import { expectFree, networkPort } from './lib/port.mjs';
import { giveUp, tool } from './lib/run.mjs';
import { prepare } from './lib/setup.mjs';

const METRO_PORT = '8081';

await expectFree(networkPort, `Choose another one: PORT=${Number(networkPort) + 1} npm run dev`);
await expectFree(METRO_PORT, 'Metro needs it: end what runs there, perhaps an earlier `npm run dev`.');
await prepare();
// Metro says where it runs; the app is to be opened at the local network's address, which hands its files on.
const metro = tool('expo', ['start', '--port', METRO_PORT], {
  env: { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
});
const network = tool('tsx', ['watch', 'server/main.ts'], {
  env: { CONTROL: 'true', METRO: `http://localhost:${METRO_PORT}` },
});
await Promise.race([metro, network]).catch(error => giveUp(error.message));
process.exit(1);

import { prepare } from './lib/setup.mjs';
import { tool } from './lib/run.mjs';

const metroPort = '8081';

await prepare();
// Metro says where it runs; the app is to be opened at the local network's address, which hands its files on.
const metro = tool('expo', ['start', '--port', metroPort], {
  env: { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
});
const network = tool('tsx', ['watch', 'server/main.ts'], {
  env: { CONTROL: 'true', METRO: `http://localhost:${metroPort}` },
});
await Promise.race([metro, network]).catch(error => console.error(error.message));
process.exit(1);

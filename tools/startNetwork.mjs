import { spawn } from 'node:child_process';

/** Starts a local network with `/control`. */
export const startNetwork = async () => {
  const child = spawn('node_modules/.bin/tsx', ['server/main.ts'], {
    env: { ...process.env, PORT: '0', CONTROL: 'true' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const address = await new Promise((resolve, reject) => {
    child.stdout.on('data', data => {
      const found = /http:\/\/\S+/.exec(String(data));
      if (found) resolve(found[0]);
    });
    child.on('exit', () => reject(new Error('The local network did not start')));
  });
  return { address, stop: () => child.kill() };
};

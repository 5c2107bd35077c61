import { spawn } from 'node:child_process';
import { test as base } from '@playwright/test';

/** The local network of one worker: nobody else sees its clock, its accounts and its faults. */
export const test = base.extend<object, { network: string }>({
  network: [
    async ({}, use) => {
      const child = spawn('node_modules/.bin/tsx', ['server/main.ts'], {
        env: { ...process.env, PORT: '0', CONTROL: 'true' },
        stdio: ['ignore', 'pipe', 'inherit'],
      });
      const address = await new Promise<string>((resolve, reject) => {
        child.stdout.on('data', data => {
          const found = /http:\/\/\S+/.exec(String(data));
          if (found) resolve(found[0]);
        });
        child.on('exit', () => reject(new Error('The local network did not start')));
      });
      await use(address);
      child.kill();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ network }, use) => use(network),
});

export { expect } from '@playwright/test';

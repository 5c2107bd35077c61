import { createServer } from 'node:net';
import { giveUp } from './run.mjs';

/** Where the local network answers. */
export const networkPort = process.env.PORT ?? '4000';

/** Finds out at once what would otherwise show only when the work of minutes is done. */
export const expectFree = (port, advice) =>
  new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => giveUp(`Port ${port} is in use. ${advice}`));
    probe.listen(Number(port), 'localhost', () => probe.close(resolve));
  });

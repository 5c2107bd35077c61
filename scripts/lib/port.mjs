import { createServer } from 'node:net';
import { giveUp } from '../../tools/run.mjs';

/** The port of the local network. */
export const networkPort = process.env.PORT ?? '4000';

/** Checks the port in advance, since it is only needed after minutes of other work. */
export const expectFree = (port, advice) =>
  new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => giveUp(`Port ${port} is in use. ${advice}`));
    probe.listen(Number(port), 'localhost', () => probe.close(resolve));
  });

import { isIP } from 'node:net';
import { hostname } from 'node:os';

/**
 * Whether a request was sent to a known host name. Protects against DNS rebinding: another website could point its
 * own name to this machine, and then read the answers in a visitor's browser. IP addresses are safe. Phones on the
 * same network can use the name with `.local`; behind a proxy, `PUBLIC_HOST` is the name.
 */
export const isOwnHost = (host: string): boolean => {
  const name = host.replace(/:\d*$/, '').toLowerCase();
  const machine = hostname();
  const [short] = machine.split('.');
  const { HOST, PUBLIC_HOST } = process.env;
  const own = ['localhost', machine, short, `${short}.local`, HOST, PUBLIC_HOST];
  return isIP(name.replace(/^\[|\]$/g, '')) > 0 || own.some(one => one?.toLowerCase() === name);
};

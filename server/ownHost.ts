import { isIP } from 'node:net';
import { hostname } from 'node:os';

/**
 * Whether the company itself goes by the name that a request was sent to. A website can lead a name of its own to this
 * machine, and would then read in a visitor's browser what is meant for them; nobody can do so with an address. Phones
 * on the same network know the machine by its name with `.local`. Behind a proxy `PUBLIC_HOST` is what travellers call it.
 */
export const isOwnHost = (host: string): boolean => {
  const name = host.replace(/:\d*$/, '').toLowerCase();
  const machine = hostname();
  const [short] = machine.split('.');
  const { HOST, PUBLIC_HOST } = process.env;
  const own = ['localhost', machine, short, `${short}.local`, HOST, PUBLIC_HOST];
  return isIP(name.replace(/^\[|\]$/g, '')) > 0 || own.some(one => one?.toLowerCase() === name);
};

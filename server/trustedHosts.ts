import { networkInterfaces } from 'node:os';

const machine = () =>
  Object.values(networkInterfaces()).flatMap(addresses => addresses?.map(({ address }) => address) ?? []);

/**
 * Whether the company itself goes by this name. What a request says of it is not enough to send somebody's login there.
 * Behind a proxy `PUBLIC_HOST` holds the name that travellers use.
 */
export const isTrustedHost = (hostname: string) => {
  const { HOST, PUBLIC_HOST } = process.env;
  const name = hostname.replace(/^\[|\]$/g, '');
  return ['localhost', HOST, PUBLIC_HOST, ...machine()].includes(name);
};

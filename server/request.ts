import type { FastifyRequest } from 'fastify';

/** The address that the app uses for the local network; a proxy in front of it may add the https. */
export const originOf = ({ protocol, host, headers }: FastifyRequest) => {
  const isSecure = process.env.PUBLIC_HOST && headers['x-forwarded-proto'] === 'https';
  return `${isSecure ? 'https' : protocol}://${host}`;
};

/** A text parameter of a query or body; empty if it is missing or has another type. */
export const textIn = (fields: unknown, name: string): string => {
  const value = (fields as Record<string, unknown> | null | undefined)?.[name];
  return typeof value === 'string' ? value : '';
};

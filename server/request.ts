import type { FastifyRequest } from 'fastify';

/** The address that the app uses for the local network. */
export const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`;

/** A text parameter of a query or body; empty if it is missing or has another type. */
export const textIn = (fields: unknown, name: string): string => {
  const value = (fields as Record<string, unknown> | null | undefined)?.[name];
  return typeof value === 'string' ? value : '';
};

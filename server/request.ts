import type { FastifyRequest } from 'fastify';

/** The address by which the asking app knows this network. */
export const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`;

/** A text field of a query or a body, whatever the caller made of it. */
export const textIn = (fields: unknown, name: string): string => {
  const value = (fields as Record<string, unknown> | null | undefined)?.[name];
  return typeof value === 'string' ? value : '';
};

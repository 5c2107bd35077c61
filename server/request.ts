import type { FastifyRequest } from 'fastify';

/** The address that the app uses for the local network; a proxy in front of it may add the https. */
export const originOf = ({ protocol, host, headers }: FastifyRequest) => {
  const isSecure = process.env.PUBLIC_HOST && headers['x-forwarded-proto'] === 'https';
  return `${isSecure ? 'https' : protocol}://${host}`;
};

/**
 * Whether a request comes from this machine, and not from another website in its browser. Never true behind a proxy,
 * from which all requests seem to come from this machine.
 */
export const isFromHere = (request: FastifyRequest) => {
  const { origin } = request.headers;
  return (
    !process.env.PUBLIC_HOST &&
    /^(127\.|::1$|::ffff:127\.)/.test(request.ip) &&
    /^(localhost|127\.0\.0\.1|\[::1\])$/.test(request.hostname) &&
    (!origin || origin === originOf(request))
  );
};

/** A text parameter of a query or body; empty if it is missing or has another type. */
export const textIn = (fields: unknown, name: string): string => {
  const value = (fields as Record<string, unknown> | null | undefined)?.[name];
  return typeof value === 'string' ? value : '';
};

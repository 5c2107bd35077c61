import { basename, dirname, resolve } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

// Styles are written by the app while it runs; scripts come from files alone. The map decodes in workers of its own.
const policy = [
  "default-src 'self'",
  "script-src 'self'",
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob:",
  "font-src 'self' data:",
  "connect-src 'self'",
  "worker-src 'self' blob:",
  "frame-src 'self' blob:",
  "frame-ancestors 'self'",
  "base-uri 'none'",
  "form-action 'self'",
  "object-src 'none'",
].join('; ');

const YEAR = 365 * 24 * 3600;

/** The built web app. Its assets have a hash in their name and are kept for good; every address of a screen answers with the app. */
export const serveWeb = async (app: FastifyInstance, { webRoot }: { webRoot: string }) => {
  await app.register(fastifyStatic, {
    root: resolve(webRoot),
    preCompressed: true,
    cacheControl: false,
    setHeaders: (reply, path) => {
      const hashed = basename(dirname(path)) === 'assets';
      reply.header('cache-control', hashed ? `public, max-age=${YEAR}, immutable` : 'no-cache');
      reply.header('content-security-policy', policy);
    },
  });
  app.setNotFoundHandler((request, reply) => {
    const page = request.method === 'GET' && request.headers.accept?.includes('text/html');
    return page ? reply.sendFile('index.html') : reply.code(404).send({ error: 'Not found' });
  });
};

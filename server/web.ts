import { basename, dirname, resolve } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

// Styles are created by scripts, so they must be allowed; scripts only come from files. The map uses workers.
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

/**
 * Serves the built web app. Assets have a hash in their names and are cached permanently; all addresses of screens
 * return the app.
 */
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

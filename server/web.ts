import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { basename, dirname, resolve } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

/** The hashes of the scripts within the page. */
const hashesIn = (page: string) =>
  [...page.matchAll(/<script>(.*?)<\/script>/gs)].map(
    ([, script]) => `'sha256-${createHash('sha256').update(script!).digest('base64')}'`,
  );

// Styles are created by scripts, so they must be allowed; scripts only come from files and the page. The map uses workers.
const policyFor = (page: string) =>
  [
    "default-src 'self'",
    ["script-src 'self'", ...hashesIn(page)].join(' '),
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
  const page = await readFile(resolve(webRoot, 'index.html'), 'utf8').catch(() => '');
  const policy = policyFor(page);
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
    const wantsPage = request.method === 'GET' && request.headers.accept?.includes('text/html');
    return wantsPage ? reply.sendFile('index.html') : reply.code(404).send({ error: 'Not found' });
  });
};

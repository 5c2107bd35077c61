import { readFile } from 'node:fs/promises';
import { resolve } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { readableCards } from '../cards/readable';

const files = resolve('server/phone/files');

// The page contains the app in a frame and uses `/control`, all on the same origin.
const policy = [
  "default-src 'none'",
  "script-src 'self'",
  "style-src 'self'",
  "font-src 'self'",
  "img-src 'self' data:",
  "frame-src 'self'",
  "connect-src 'self'",
  "frame-ancestors 'none'",
  "base-uri 'none'",
  "form-action 'none'",
].join('; ');

/** `/phone`: the app in a phone-sized frame, with controls for the simulated phone and the clock. */
export const servePhone = async (app: FastifyInstance) => {
  await app.register(fastifyStatic, {
    root: files,
    prefix: '/phone/',
    decorateReply: false,
    index: false,
    allowedPath: path => !path.endsWith('.html'),
  });
  app.get('/phone/cards', async () => readableCards);
  app.get('/phone', async (_, reply) =>
    reply
      .type('text/html; charset=utf-8')
      .header('content-security-policy', policy)
      .header('cache-control', 'no-cache')
      .send(await readFile(resolve(files, 'phone.html'))),
  );
};

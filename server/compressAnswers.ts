import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { FastifyInstance } from 'fastify';

/** In bytes. A smaller answer fits into a single packet anyway. */
const LEAST = 1400;

const COMPRESSIBLE = /json|protobuf|xml|javascript|^text\/(?!event-stream)/;

// Qualities that take a few milliseconds even for the longest answer.
const brotli = { params: { [constants.BROTLI_PARAM_QUALITY]: 4 } };
const encodings = {
  br: (body: string | Buffer) => promisify(brotliCompress)(body, brotli),
  gzip: (body: string | Buffer) => promisify(gzip)(body, { level: 5 }),
};

/** The best encoding of an `Accept-Encoding` header, in which `q=0` refuses one. */
const encodingFor = (accepted = '') => {
  const names = accepted
    .toLowerCase()
    .split(',')
    .filter(entry => !/;\s*q=0(\.0*)?\s*$/.test(entry))
    .map(entry => entry.replace(/;.*/, '').trim());
  return (['br', 'gzip'] as const).find(name => names.includes(name));
};

/** Compresses answers, like the gateways of real networks. Files are already compressed, and streams aren't. */
export const compressAnswers = (app: FastifyInstance) =>
  app.addHook('onSend', async (request, reply, body) => {
    const isWhole = typeof body === 'string' || Buffer.isBuffer(body);
    const type = String(reply.getHeader('content-type'));
    if (!isWhole || !COMPRESSIBLE.test(type) || reply.hasHeader('content-encoding')) return body;
    reply.header('vary', [reply.getHeader('vary') ?? [], 'accept-encoding'].flat().join(', '));
    const encoding = encodingFor(String(request.headers['accept-encoding']));
    if (!encoding || Buffer.byteLength(body) < LEAST) return body;
    // The length is set again from the result.
    reply.header('content-encoding', encoding).removeHeader('content-length');
    return encodings[encoding](body);
  });

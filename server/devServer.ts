import { connect } from 'node:net';
import { Readable } from 'node:stream';
import type { ReadableStream } from 'node:stream/web';
import type { FastifyInstance } from 'fastify';
import { isOwnHost } from './ownHost';
import { isFromHere } from './request';

/** Opens a file in the editor of this machine. */
const EDITOR = '/__open-in-editor';

/** During development, everything that isn't part of the local network comes from the development server. */
export const proxyDevServer = async (app: FastifyInstance, { devServer }: { devServer: string }) => {
  const { host, hostname, port } = new URL(devServer);

  app.setNotFoundHandler(async (request, reply) => {
    const address = new URL(devServer + request.url);
    if (address.pathname.toLowerCase().startsWith(EDITOR) && !isFromHere(request))
      return reply.code(403).send({ error: 'Only from this machine' });
    const answer = await fetch(address, {
      headers: { accept: request.headers.accept ?? '*/*' },
    });
    reply.code(answer.status).header('content-type', answer.headers.get('content-type') ?? 'text/plain');
    return reply.send(answer.body && Readable.fromWeb(answer.body as ReadableStream));
  });

  // For its WebSocket, which reports changed files. It only accepts its own host name.
  app.server.on('upgrade', (request, socket, head) => {
    if (!isOwnHost(request.headers.host ?? '')) return void socket.destroy();
    const target = connect(Number(port), hostname, () => {
      const headers = Object.entries({ ...request.headers, host }).map(
        ([name, value]) => `${name}: ${value}\r\n`,
      );
      target.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
      target.write(head);
      socket.pipe(target).pipe(socket);
    });
    target.on('error', () => socket.destroy());
    socket.on('error', () => target.destroy());
  });
};

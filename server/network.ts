import compress from '@fastify/compress';
import { fastify, type FastifyError } from 'fastify';
import { serveBeacons } from './beacons';
import { createCompany } from './company';
import { openControl } from './control';
import { serveGraphql } from './graphql';
import { serveHistory } from './history';
import { serveJointTickets } from './jointTickets';
import { serveMap } from './map';
import { proxyDevServer } from './devServer';
import { isOwnHost } from './ownHost';
import { servePhone } from './phone';
import { serveServices } from './services';
import { serveWeb } from './web';
import type { World } from './world';

interface NetworkOptions {
  /** The directory of the built web app. */
  webRoot: string;
  /** The address of a running development server, which replaces the built app. */
  devServer?: string;
  /** Enables `/control`; only for development and tests. */
  control: boolean;
  world?: World;
}

/** Replaces an unreadable address, so that the browser still gets the app. */
const toReadableUrl = (url: string) => {
  const path = url.replace(/\?.*/s, '');
  try {
    // File systems have no longer file names.
    return decodeURIComponent(path).length < 250
      ? path.replace(/\/+/g, '/') + url.slice(path.length)
      : '/unreadable';
  } catch {
    return '/unreadable';
  }
};

/** Nearly all answers are personal or change often; cacheable files override these headers. */
const commonHeaders = {
  'cache-control': 'no-store',
  'referrer-policy': 'no-referrer',
  'x-content-type-options': 'nosniff',
};

/** The whole local network, in one process and on one origin. */
export const createNetwork = async ({ webRoot, devServer, control, world }: NetworkOptions) => {
  const app = fastify({
    forceCloseConnections: true,
    rewriteUrl: ({ url = '/' }) => toReadableUrl(url),
    ajv: { customOptions: { removeAdditional: false, coerceTypes: false } },
  });
  app.setErrorHandler<FastifyError>((error, _, reply) => {
    const { statusCode = 500, message, code } = error;
    // The browser closed the connection before the answer.
    const isCancelled = code === 'ERR_STREAM_PREMATURE_CLOSE';
    if (statusCode >= 500 && !isCancelled) console.error(error);
    return reply.code(statusCode).send({ error: message });
  });

  app.addHook('onRequest', async ({ host }, reply) => {
    // Set on the raw response, since event streams don't use the framework's.
    for (const [name, value] of Object.entries(commonHeaders)) reply.raw.setHeader(name, value);
    if (isOwnHost(host)) return undefined;
    return reply.code(403).send({ error: 'This is not a name of the network. PUBLIC_HOST gives it one.' });
  });

  // Like the gateways of real networks.
  await app.register(compress, {
    encodings: ['br', 'gzip'],
    customTypes: /json|protobuf/,
    // In bytes. A smaller answer fits into a single packet anyway.
    threshold: 1400,
    globalDecompression: false,
  });

  const company = createCompany(world);
  if (control) openControl(app, company);
  await app.register(serveGraphql, company);
  app.addHook('onListen', async () => void setImmediate(() => readTimetable(company.world)));
  await app.register(serveServices, company);
  await app.register(serveHistory, company);
  await app.register(serveJointTickets, company);
  await app.register(serveMap, company);
  await app.register(serveBeacons, company);
  await app.register(servePhone);
  // Without a plug-in, since it handles everything that no other route does.
  await (devServer ? proxyDevServer(app, { devServer }) : serveWeb(app, { webRoot }));
  return app;
};

/** Reads today's timetable during the start, since the first search is slow. */
const readTimetable = ({ stops, clock, itineraries }: World) => {
  const [from, to] = [stops[0]!.coordinate, stops.at(-9)!.coordinate];
  for (const isArrival of [false, true]) {
    itineraries({
      from,
      to,
      isArrival,
      moment: clock.now(),
      count: 5,
      travelTypes: ['bus', 'tram', 'metro', 'train'],
      ownBicycle: true,
      hired: true,
      maxTransfers: 5,
      maxWalk: 2000,
      pace: 75,
    });
  }
};

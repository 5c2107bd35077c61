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
  /** The folder that holds the built web app. */
  webRoot: string;
  /** The address of a running development server, which then takes the built app's place. */
  devServer?: string;
  /** Lets `/control` change the company; for development and tests only. */
  control: boolean;
  world?: World;
}

/** A browser gets the app even at an address that cannot be read. */
const readable = (url: string) => {
  const path = url.replace(/\?.*/s, '');
  try {
    // No file has a longer name.
    return decodeURIComponent(path).length < 250
      ? path.replace(/\/+/g, '/') + url.slice(path.length)
      : '/unreadable';
  } catch {
    return '/unreadable';
  }
};

/** Nearly every answer is personal or changes by the minute; files that may be kept say so themselves. */
const everywhere = {
  'cache-control': 'no-store',
  'referrer-policy': 'no-referrer',
  'x-content-type-options': 'nosniff',
};

/** The whole company in one process and on one origin. */
export const createNetwork = async ({ webRoot, devServer, control, world }: NetworkOptions) => {
  const app = fastify({
    forceCloseConnections: true,
    rewriteUrl: ({ url = '/' }) => readable(url),
    ajv: { customOptions: { removeAdditional: false, coerceTypes: false } },
  });
  app.setErrorHandler<FastifyError>((error, _, reply) => {
    const { statusCode = 500, message } = error;
    if (statusCode >= 500) console.error(error);
    return reply.code(statusCode).send({ error: message });
  });

  app.addHook('onRequest', async ({ host }, reply) => {
    // Set on the answer itself, for streams are written past the framework.
    for (const [name, value] of Object.entries(everywhere)) reply.raw.setHeader(name, value);
    if (isOwnHost(host)) return undefined;
    return reply.code(403).send({ error: 'This is not a name of the network. PUBLIC_HOST gives it one.' });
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
  // Answers for whatever the others don't know, so it is no plug-in with a reply of its own.
  await (devServer ? proxyDevServer(app, { devServer }) : serveWeb(app, { webRoot }));
  return app;
};

/** The first search of a day takes longest, so it is not left to a traveller. */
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

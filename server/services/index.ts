import type { FastifyInstance } from 'fastify';
import type { Company } from '../company';
import { servePageFiles } from '../pages/page';
import { serveShop } from '../shop';
import { serveCollectors } from './collectors';
import { serveConfiguration } from './configuration';
import { serveConsents } from './consents';
import { serveContent } from './content';
import { serveInbox } from './inbox';
import { serveMailbox } from './mailbox';
import { serveLogin } from './login';
import { serveSurvey } from './survey';
import { serveVehicleStream } from './vehicleStream';
import { serveWebsite } from './website';

/** All services besides `POST /graphql`. */
export const serveServices = async (app: FastifyInstance, company: Company) => {
  // For the forms on the local network's own pages.
  app.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_, body, done) =>
    done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  );
  await app.register(servePageFiles);
  await app.register(serveConfiguration, company);
  await app.register(serveLogin, company);
  await app.register(serveConsents, company);
  await app.register(serveContent, company);
  await app.register(serveInbox, company);
  await app.register(serveMailbox, company);
  await app.register(serveSurvey);
  await app.register(serveShop, company);
  await app.register(serveCollectors);
  await app.register(serveVehicleStream, company);
  await app.register(serveWebsite);
};

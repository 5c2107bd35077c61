import { fastify } from 'fastify';
import { serveGraphql } from './graphql';
import { serveWeb } from './web';
import { createWorld } from './world';

export interface NetworkOptions {
  /** The folder that holds the built web app. */
  webRoot: string;
  /** Lets `/control` change the world; for development and tests only. */
  control: boolean;
}

/** The whole company in one process and on one origin. */
export const createNetwork = async ({ webRoot }: NetworkOptions) => {
  const app = fastify({ forceCloseConnections: true });
  const world = createWorld();
  await app.register(serveGraphql, { world });
  await app.register(serveWeb, { webRoot });
  return app;
};

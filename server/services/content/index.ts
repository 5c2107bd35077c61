import { resolve } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Company } from '../../company';
import { originOf, textIn } from '../../request';
import type { Entry, Translated } from './types';

const pictures: Record<string, string> = {
  'whats-new': 'whats-new.png',
  'ticket-banner': 'ticket-banner.png',
};

const inLocales = ({ nl, fr, en }: Translated) => ({ 'nl-BE': nl, 'fr-BE': fr, 'en-US': en });
const inDutch = <Value>(value: Value) => ({ 'nl-BE': value });
const mapValues = <Value, Result>(fields: Record<string, Value>, write: (value: Value) => Result) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, write(value)]));

const linkTo = (id: string) => ({ sys: { type: 'Link', linkType: 'Asset', id } });

const entryRecord = ({ id, type, createdAt, translated, plain = {}, image }: Entry) => ({
  sys: {
    id,
    type: 'Entry',
    contentType: { sys: { id: type } },
    createdAt: new Date(createdAt).toISOString(),
  },
  fields: {
    ...mapValues(translated, inLocales),
    ...mapValues(plain, inDutch),
    ...(image && { image: inDutch(linkTo(image)) }),
  },
});

/** Without a scheme, like the real service. */
const fileOf = (request: FastifyRequest, id: string) => ({
  url: `${originOf(request).replace(/^https?:/, '')}/content-images/${pictures[id]}`,
  fileName: pictures[id],
  contentType: 'image/png',
});

/** The content service: emergency messages, questions, news, tips and images. */
export const serveContent = async (app: FastifyInstance, { content }: Company) => {
  await app.register(fastifyStatic, {
    root: resolve('server/services/content/images'),
    prefix: '/content-images/',
    decorateReply: false,
  });

  // Without a setting, the space id is empty.
  const environments = ['/spaces/:space/environments/master', '/spaces/environments/master'];
  for (const environment of environments) {
    app.get(`${environment}/entries`, request => {
      const version = textIn(request.query, 'fields.appVersion');
      const found = content
        .entries()
        .filter(({ type }) => type === textIn(request.query, 'content_type'))
        .filter(({ plain }) => !version || plain?.appVersion === version);
      if (textIn(request.query, 'order') === 'fields.order') {
        found.sort((one, other) => Number(one.plain?.order) - Number(other.plain?.order));
      }
      const linked = found.flatMap(({ image }) => image ?? []);
      return {
        sys: { type: 'Array' },
        total: found.length,
        items: found.map(entryRecord),
        includes: {
          Asset: linked.map(id => ({
            sys: { id, type: 'Asset' },
            fields: { file: inDutch(fileOf(request, id)) },
          })),
        },
      };
    });

    app.get<{ Params: { id: string } }>(`${environment}/entries/:id`, ({ params }, reply) => {
      const entry = content.entries().find(({ id }) => id === params.id);
      return entry ? entryRecord(entry) : reply.code(404).send({ error: 'No such entry' });
    });

    app.get<{ Params: { id: string } }>(`${environment}/assets/:id`, (request, reply) => {
      const { id } = request.params;
      return Object.hasOwn(pictures, id)
        ? { sys: { id, type: 'Asset' }, fields: { title: id, file: fileOf(request, id) } }
        : reply.code(404).send({ error: 'No such asset' });
    });
  }
};

import { createHash } from 'node:crypto';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { FastifyInstance } from 'fastify';
import type { World } from '../world';
import { drawBaseMap, drawBuildings, type BaseMap } from './baseMap';
import { drawGlyphs } from './glyphs';

const DRAWINGS: Record<string, (world: World) => BaseMap> = { base: drawBaseMap, buildings: drawBuildings };
const LAST_START = 0xff00;

interface Sheet {
  tag: string;
  body: Buffer;
}

/**
 * The base map: `/map/base.json`, `/map/buildings.json` and the glyphs for phones. Each is generated on first use.
 */
export const serveMap = async (app: FastifyInstance, { world }: { world: World }) => {
  const sheets = new Map<string, Promise<Sheet>>();
  const glyphs = new Map<string, Uint8Array | undefined>();

  const sheetOf = (name: string) => {
    const sheet = sheets.get(name) ?? print(DRAWINGS[name]!(world));
    sheets.set(name, sheet);
    return sheet;
  };

  for (const name of Object.keys(DRAWINGS)) {
    app.get(`/map/${name}.json`, async (request, reply) => {
      const { tag, body } = await sheetOf(name);
      reply.header('cache-control', 'no-cache').header('etag', tag);
      if (request.headers['if-none-match'] === tag) return reply.code(304).send();
      return reply.type('application/json').header('content-encoding', 'gzip').send(body);
    });
  }

  app.get<{ Params: { fonts: string; range: string } }>('/map/glyphs/:fonts/:range.pbf', (request, reply) => {
    const font = request.params.fonts.split(',')[0]!;
    const start = Number(/^(\d{1,5})-\d{1,5}$/.exec(request.params.range)?.[1] ?? Number.NaN);
    if (!(start <= LAST_START) || start % 256) return reply.code(404).send({ error: 'No such letters' });
    const key = `${font} ${start}`;
    const picture = glyphs.get(key) ?? drawGlyphs(font, start);
    if (!picture) return reply.code(404).send({ error: 'The map does not use this font' });
    glyphs.set(key, picture);
    return reply
      .type('application/x-protobuf')
      .header('cache-control', 'public, max-age=86400')
      .send(Buffer.from(picture));
  });
};

const print = async (map: BaseMap): Promise<Sheet> => {
  const body = await promisify(gzip)(JSON.stringify(map), { level: 9 });
  return { body, tag: `"${createHash('sha256').update(body).digest('hex').slice(0, 20)}"` };
};

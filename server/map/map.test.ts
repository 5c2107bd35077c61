import { gunzipSync } from 'node:zlib';
import { fastify } from 'fastify';
import { serveMap } from '.';
import { createWorld } from '../world';
import type { MapFeature } from './baseMap';

const app = fastify();

beforeAll(async () => {
  await app.register(serveMap, { world: createWorld() });
});

afterAll(() => app.close());

test.each(['base', 'buildings'])('the %s map is small, whole and kept until it changes', async name => {
  const answer = await app.inject(`/map/${name}.json`);
  expect(answer.rawPayload.length).toBeLessThan(700_000);
  const { features } = JSON.parse(gunzipSync(answer.rawPayload).toString()) as { features: MapFeature[] };
  const numbers = features.flatMap(({ geometry }) => [geometry.coordinates].flat(5)) as number[];
  expect(numbers.length).toBeGreaterThan(10_000);
  expect(numbers.every(value => Number.isFinite(value))).toBe(true);
  const headers = { 'if-none-match': String(answer.headers.etag) };
  expect((await app.inject({ url: `/map/${name}.json`, headers })).statusCode).toBe(304);
});

test('letters come for the map’s fonts only', async () => {
  const letters = await app.inject('/map/glyphs/OpenSans-SemiBold/0-255.pbf');
  expect(letters.statusCode).toBe(200);
  expect(letters.rawPayload.length).toBeGreaterThan(50_000);
  for (const address of [
    'OpenSans-SemiBold/1-255',
    'constructor/0-255',
    'OpenSans-SemiBold/99999-100254',
    '..%2f..%2fx/0-255',
  ])
    expect((await app.inject(`/map/glyphs/${address}.pbf`)).statusCode).toBe(404);
});

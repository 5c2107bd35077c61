import { brotliDecompressSync, gunzipSync } from 'node:zlib';
import { createNetwork } from './network';

const network = createNetwork({ webRoot: '.', control: false });
afterAll(async () => (await network).close());

const ask = async (query: string, encodings?: string) =>
  (await network).inject({
    url: '/graphql',
    method: 'POST',
    headers: encodings === undefined ? {} : { 'accept-encoding': encodings },
    payload: { query },
  });
const LONG = '{ __schema { types { name fields { name } } } }';

test.each([
  ['gzip, deflate, br, zstd', 'br', brotliDecompressSync],
  ['gzip', 'gzip', gunzipSync],
  ['br;q=0, GZIP;q=0.5', 'gzip', gunzipSync],
  ['identity', undefined, Buffer.from],
  [undefined, undefined, Buffer.from],
] as const)('who accepts %j gets a long answer as %s, whole', async (accepted, encoding, unpack) => {
  const { headers, rawPayload } = await ask(LONG, accepted);
  expect([headers['content-encoding'], headers.vary]).toEqual([encoding, encoding && 'accept-encoding']);
  const types = JSON.parse(String(unpack(rawPayload))).data.__schema.types as unknown[];
  expect(types.length).toBeGreaterThan(100);
});

test('a short answer, and one that is compressed already, stay as they are', async () => {
  const short = await ask('{ __typename }', 'br');
  expect([short.headers['content-encoding'], short.body]).toEqual([
    undefined,
    '{"data":{"__typename":"Query"}}',
  ]);
  const map = await (await network).inject({ url: '/map/base.json', headers: { 'accept-encoding': 'br' } });
  expect(JSON.parse(String(gunzipSync(map.rawPayload)))).toBeTruthy();
});

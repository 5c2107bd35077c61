import type { NormalizedCacheObject } from '@apollo/client/cache';
import { fit } from './fit';
import { persistenceMapper } from './persistenceMapper';
import { createSlices } from './slices';

const ROOT_START = '{"ROOT_QUERY":{';

/** Empty for a field that must not be saved. */
const rootFieldText = async (field: string, value: unknown) =>
  (await persistenceMapper(JSON.stringify({ ROOT_QUERY: { [field]: value } })))?.slice(ROOT_START.length, -2);

/** Serialises records to at most `limit` characters, in small steps while the app is idle. */
export const serialise = async (
  { ROOT_QUERY: root = {}, ...records }: NormalizedCacheObject,
  limit: number,
): Promise<string> => {
  const yieldToMain = createSlices();
  const fields = new Map<string, string>();
  for (const [field, value] of Object.entries(root)) {
    await yieldToMain();
    const text = await rootFieldText(field, value);
    if (text) fields.set(field, text);
  }
  const ids = new Map<string, string>();
  for (const [id, record] of Object.entries(records)) {
    await yieldToMain();
    ids.set(id, JSON.stringify({ [id]: record }).slice(1, -1));
  }
  await fit({ root, records, fields, ids }, limit - ROOT_START.length - 2, yieldToMain);
  const rest = [...ids.values()].map(text => `,${text}`);
  return `${ROOT_START}${[...fields.values()].join(',')}}${rest.join('')}}`;
};

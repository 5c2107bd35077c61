import type { NormalizedCacheObject } from '@apollo/client/cache';
import { fit } from './fit';
import { persistenceMapper } from './persistenceMapper';

/** How long one piece of the work may hold up the screen, in milliseconds. */
const SLICE = 8;

const untilIdle = () =>
  new Promise<void>(resolve => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve(), { timeout: 1000 });
    else setTimeout(resolve, 0);
  });

/** One text for each record, made in the pauses between other work: a full cache takes a while. */
const textsOf = async (records: NormalizedCacheObject) => {
  const texts = new Map<string, string>();
  let sliceStart = 0;
  for (const [id, record] of Object.entries(records)) {
    if (performance.now() - sliceStart > SLICE) {
      await untilIdle();
      sliceStart = performance.now();
    }
    const document = JSON.stringify({ [id]: record });
    const mapped = id === 'ROOT_QUERY' ? await persistenceMapper(document) : document;
    if (mapped) texts.set(id, mapped.slice(1, -1));
  }
  return texts;
};

const lengthOf = (texts: Map<string, string>) =>
  [...texts.values()].reduce((length, text) => length + text.length + 1, 1);

/** The text to save for these records, at most `limit` characters long. */
export const serialise = async (records: NormalizedCacheObject, limit: number): Promise<string> => {
  let texts = await textsOf(records);
  if (lengthOf(texts) > limit) texts = await textsOf(fit(records, texts, limit));
  return `{${[...texts.values()].join(',')}}`;
};

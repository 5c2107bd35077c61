import type { Line, Stop } from '@/backend/graphqlOperations';

/** What can be found: told apart by its type name. */
type Found = Stop | Line;

const isStop = (record: Found): record is Stop => record.__typename === 'Stop';
const isLine = (record: Found): record is Line => record.__typename === 'Line';

export const searchTypeGuards = {
  isStop,
  isLine,
  isStopSearchResult: <Item extends { data: Found }>(item: Item): item is Item & { data: Stop } =>
    isStop(item.data),
  isLineSearchResult: <Item extends { data: Found }>(item: Item): item is Item & { data: Line } =>
    isLine(item.data),
};

/** The same for two records when they are the same result. The id alone would mix up directions and old names. */
export const constructSearchResultId = (record: Found) => {
  if (isLine(record)) return `${record.id}_${record.numberPublic}_${record.description}`;
  if (isStop(record)) return `${record.id}_${record.name}`;
  return (record as Found).id;
};

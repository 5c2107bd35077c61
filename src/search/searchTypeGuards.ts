import type { Line, Stop } from '@/backend/graphqlOperations';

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

/** A key for a result. Not only the id, since a line's directions share it, and renamed stops keep it. */
export const constructSearchResultId = (record: Found) => {
  if (isLine(record)) return `${record.id}_${record.numberPublic}_${record.description}`;
  if (isStop(record)) return `${record.id}_${record.name}`;
  return (record as Found).id;
};

import type { Stop, StopPassage } from '@/backend/graphqlOperations';
import { format } from '@/utils/dateUtils';
import { isDeparted } from '@/signs/departures';

export interface SectionHeaderItem {
  type: 'SectionHeader';
  /** The hour, or "now" before the next departures. */
  from: 'now' | number;
  key: string;
}

export type OtherItem =
  | SectionHeaderItem
  | { type: 'LoadMore' | 'LoadingSkeleton' | 'EmptyList' | 'StopRemoved' | 'StopRedirected' };

export type DepartureListItem = StopPassage | OtherItem;

export const isPassage = (item: DepartureListItem): item is StopPassage => !('type' in item);

export const isNowHeader = (item: DepartureListItem) =>
  !isPassage(item) && item.type === 'SectionHeader' && item.from === 'now';

export interface Board {
  stop?: Pick<Stop, 'isRemoved' | 'redirectId'> | null;
  passages?: StopPassage[];
  /** What the stop's card has shown, until the first answer. */
  cardPassages?: StopPassage[];
  isFetching: boolean;
  hasError: boolean;
  hasMore: boolean;
}

const HOUR = 3_600_000;

/** The time zone's offset is a number of whole hours, so the hour in UTC changes at the same time. */
const hourOf = ({ realtime, planned }: StopPassage) =>
  Math.floor(Date.parse(realtime?.departure ?? planned?.departure ?? planned?.arrival ?? '') / HOUR);

const hourHeader = (hour: number): SectionHeaderItem => {
  const time = hour * HOUR;
  return {
    type: 'SectionHeader',
    key: String(hour),
    from: Number.isNaN(time) ? 0 : Number(format(time, 'H')),
  };
};

/** Past departures, the "now" marker, then the coming ones with a header for each hour except the first. */
export const divideIntoSections = (passages: StopPassage[], mayHavePast = false): DepartureListItem[] => {
  const departed = passages.filter(isDeparted);
  const byHour = new Map<number, StopPassage[]>();
  for (const passage of passages) {
    if (isDeparted(passage)) continue;
    const hour = hourOf(passage);
    const ofHour = byHour.get(hour);
    if (ofHour) ofHour.push(passage);
    else byHour.set(hour, [passage]);
  }
  const hours = [...byHour].flatMap(([hour, ofHour], index) =>
    index === 0 ? ofHour : [hourHeader(hour), ...ofHour],
  );
  if (!departed.length && !mayHavePast) return hours;
  return [...departed, { type: 'SectionHeader', key: 'now', from: 'now' }, ...hours];
};

export const listItems = ({
  stop,
  passages,
  cardPassages,
  isFetching,
  hasError,
  hasMore,
}: Board): DepartureListItem[] => {
  if (stop?.redirectId) return [{ type: 'StopRedirected' }];
  if (stop?.isRemoved) return [{ type: 'StopRemoved' }];
  const above: OtherItem[] = hasMore ? [{ type: 'LoadMore' }] : [];
  if (isFetching) {
    const first = cardPassages?.length ? divideIntoSections(cardPassages, true) : [];
    return [...above, ...first, { type: 'LoadingSkeleton' }];
  }
  if (hasError || !passages?.length) return [...above, { type: 'EmptyList' }];
  const sections = divideIntoSections(passages);
  // After the last departure of the day, a notice follows.
  return passages.every(isDeparted)
    ? [...above, ...sections, { type: 'EmptyList' }]
    : [...above, ...sections];
};

const AT_FIRST_SIGHT = 4;

/** The first rows after the "now" marker. */
export const leavingNext = (items: DepartureListItem[]) => {
  const start = Math.max(0, items.findIndex(isNowHeader));
  return items.slice(start, start + AT_FIRST_SIGHT);
};

/** A ride that calls at the stop twice has two rows. */
export const keyOf = (item: DepartureListItem) => {
  if (isPassage(item)) return `${item.rideId} ${item.planned?.departure ?? item.planned?.arrival}`;
  return item.type === 'SectionHeader' ? `from ${item.key}` : item.type;
};

/** The next vehicle with known crowdedness, whose icon pulsates. */
export const findPulsating = (items: DepartureListItem[]) =>
  items.find(item => isPassage(item) && !isDeparted(item) && Boolean(item.occupancy));

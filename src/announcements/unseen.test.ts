import type { Announcements } from '@/backend/graphqlOperations';
import { getUnseenAnnouncements } from './unseen';

const event = (id: string, allowPopup: boolean | null = true, __typename = 'ChangeStopEvent') =>
  ({ __typename, id, allowPopup }) as never;

const record = (active: never[], future: never[] = []): Announcements => ({ active, future });

test.each<[string, string[], Announcements | undefined, string[] | undefined]>([
  ['nothing fetched yet', [], undefined, undefined],
  ['no lists', [], {}, []],
  ['what never pops up', [], record([event('a', true, 'DetourV2'), event('b', true, 'Disturbance')]), []],
  ['active before future', [], record([event('a')], [event('b', true, 'NewLineEvent')]), ['a', 'b']],
  ['seen while it was future', ['a'], record([event('a'), event('b')]), ['b']],
  ['not allowed to', [], record([event('a', false), event('b', null)]), []],
])('%s', (_, seen, announcements, expected) => {
  expect(getUnseenAnnouncements(seen, announcements)?.map(({ id }) => id)).toEqual(expected);
});

import type { RidePassage } from '@/backend/graphqlOperations';
import type { ActiveStopNotification } from '@/notifications/stopAlarm';
import { alarmAt, bellAt } from './alarmAt';

/** The stops of a ride in order; "-" marks a skipped one. The second call at a stop gets visit number 2. */
const ride = (text: string) => {
  const visits = new Map<string, number>();
  return text.split(' ').map((name): RidePassage => {
    const id = name.replace('-', '');
    visits.set(id, (visits.get(id) ?? 0) + 1);
    const passage = {
      stop: { id, name: id },
      visitNr: visits.get(id),
      realtime: {},
      realtimeStatuses: name.endsWith('-') ? ['NOT_SERVED'] : [],
    };
    return passage as unknown as RidePassage;
  });
};
const followed = { rideId: 'ride', vehicleNumber: '2720' };
const alarmIn = (text: string, index: number) => {
  const passages = ride(text);
  return alarmAt(passages[index]!, { passages, followed });
};

it.each([
  ['the served stop before it', 'a b c- d', 3, 'b', false],
  ['a stop where the ride calls twice: only the place tells them apart', 'a b c b d', 4, 'b', true],
  ['its own second call', 'a b c b', 3, 'c', false],
])('watches %s', (_, text, index, previous, forceGeolocation) => {
  const alarm = alarmIn(text, index)!;
  expect(alarm).toMatchObject({ previousStop: { id: previous }, forceGeolocation, lineId: 'unknown' });
  expect(alarm.pearlcord.map(({ stopId }) => stopId)).not.toContain('c-');
});

it.each([
  ['the only call', 0, 2, undefined],
  ['the first of two', 0, 1, undefined],
  ['the second, the first yet to come', 0, 3, 1],
  ['the second, the first just made', 2, 3, 0],
  ['the second, nobody knowing where the vehicle is', -1, 3, 0],
])('counts the calls before the one that is meant: %s', (_, next, index, expected) => {
  const passages = ride('a b c b d').map((call, place) => ({ ...call, isHighlighted: place === next }));
  expect(alarmAt(passages[index]!, { passages, followed })!.callsBefore).toBe(expected);
});

it('wakes nobody before the first served stop', () => expect(alarmIn('a- b c', 1)).toBeUndefined());

it('shows a bell only where the alarm can still ring', () => {
  const passages = ride('a b c d- b e');
  const bells = (alarm?: ActiveStopNotification) =>
    passages.map((_, index) => bellAt(passages, index, { followed, alarm, nextIndex: 1 })).join(' ');
  expect(bells()).toBe('none none off none off off');
  expect(bells(alarmAt(passages[4]!, { passages, followed }))).toBe('none none off none on off');
});

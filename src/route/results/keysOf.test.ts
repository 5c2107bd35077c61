import { keysOf } from './keysOf';

const journey = (id: string, departureTimestamp: string) => ({
  id,
  departureTimestamp,
  arrivalTimestamp: '2027-01-05T09:00:00+01:00',
});
const early = journey('a', '2027-01-05T08:00:00+01:00');
const late = journey('a', '2027-01-05T08:10:00+01:00');

test('each row has a key of its own, which it keeps when earlier journeys come before it', () => {
  const keys = keysOf([late, late]);
  expect(new Set(keys).size).toBe(2);
  expect(keysOf([early, late, late]).slice(1)).toEqual(keys);
});

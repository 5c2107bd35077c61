import { isInvited } from './isInvited';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const now = Date.parse('2027-01-05T08:00:00Z');

test.each([
  [0, undefined, {}, true],
  [2, 7 * DAY, {}, true],
  [2, 7 * DAY - MINUTE, {}, false],
  [3, 99 * DAY, {}, false],
  [1, -DAY, {}, false],
  [0, undefined, { maxNumberOfDismisses: undefined }, false],
  [1, 99 * DAY, { numberOfDaysBetween: undefined }, false],
])('put away %i times, last %s ms ago, the invitation shows: %#', (count, age, changes, isShown) => {
  const limits = { maxNumberOfDismisses: 3, numberOfDaysBetween: 7, ...changes };
  expect(isInvited({ count, latest: age && now - age }, limits, now)).toBe(isShown);
});

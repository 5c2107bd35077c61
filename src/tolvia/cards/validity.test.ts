import { isWithinHour, timeOf } from './validity';

const validFrom = '2027-01-04T08:00:00.000Z';
const validUntil = '2027-01-04T09:00:00.000Z';

test.each([
  [10, 50, 10 / 60, true],
  [59, 1, 59 / 60, true],
  [60, 0, 1, false],
  [80, 0, 80 / 60, false],
])('after %i minutes %i are left', (minutes, minutesLeft, progress, canTransfer) => {
  const now = new Date(Date.parse(validFrom) + (minutes + 0.5) * 60_000);
  expect(timeOf({ validFrom, validUntil }, now)).toEqual({ minutesLeft, progress, canTransfer });
  const bundle = { isInUse: true, contractSerialNumber: 'a' };
  expect(isWithinHour(bundle, [{ id: 'a', validFrom }], now)).toBe(canTransfer);
  expect(isWithinHour(bundle, [], now)).toBe(false);
  expect(isWithinHour(bundle, undefined, now)).toBe(true);
});

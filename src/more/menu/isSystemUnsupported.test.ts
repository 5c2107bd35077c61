import { isSystemUnsupported } from './isSystemUnsupported';

test.each([
  ['ios', '12.5', true],
  ['ios', '13.0', false],
  ['android', 9, false],
])('%s %s is out of date: %s', (system, version, isOld) =>
  expect(isSystemUnsupported(system, version)).toBe(isOld),
);

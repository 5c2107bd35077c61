import { compareVersions } from './compareVersions';

test.each([
  ['28.14.8', '28.14.8', 0],
  ['28.14.8', '28.14.10', -1],
  ['28.9.0', '28.14', -1],
  ['28.15', '28.14.8', 1],
  ['4.12', '4.12.0', 0],
])('%s against %s', (first, second, sign) => {
  expect(Math.sign(compareVersions(first, second))).toBe(sign);
});

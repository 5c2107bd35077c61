import { environmentsFor, letterFor } from './environments';

test.each([
  ['uat', 'P', 'A', ['local', 'acc']],
  ['beta', 'D', 'P', ['local', 'staging', 'production']],
  ['dev', 'L', 'L', ['local', 'dev']],
] as const)('the environments of %s, coming from %s', (type, before, after, names) => {
  expect(letterFor(type, before)).toBe(after);
  expect(environmentsFor(type).map(({ name }) => name)).toEqual(names);
});

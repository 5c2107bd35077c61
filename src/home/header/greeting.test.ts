import { greetingAt } from './greeting';

test.each([
  [3, 'good_evening'],
  [4, 'good_morning'],
  [11, 'good_morning'],
  [12, 'good_afternoon'],
  [17, 'good_afternoon'],
  [18, 'good_evening'],
])('at %i it says %s', (hour, greeting) => {
  expect(greetingAt(hour)).toBe(greeting);
});

import { countedName } from './startCase';

test.each([
  ['day ticket', 1, 'Day Ticket'],
  ['day ticket', 2, 'Day Tickets'],
  ['60 minutes', 2, '60 Minutes'],
  ['60 minuten', 2, '60 Minuten'],
])('%s, %i times', (name, count, expected) => {
  expect(countedName(name, count)).toBe(expected);
});

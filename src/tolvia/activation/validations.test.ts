import { holdsWith } from './validations';

const now = Date.parse('2027-01-05T08:20:00Z');
const ticket = { id: 'C1', activatedForPto: 'RV', validUntil: '2027-01-05T08:30:00Z' } as const;

test.each([
  ['this company', [ticket], true],
  ['another company', [{ ...ticket, activatedForPto: 'WOV' }], false],
  ['this company, but its hour is over', [{ ...ticket, validUntil: '2027-01-05T08:10:00Z' }], false],
  ['another ticket', [{ ...ticket, id: 'C2' }], false],
  ['nothing', [], false],
] as const)('after a lost answer the list shows %s', (_, tickets, expected) => {
  expect(holdsWith(tickets, 'C1', 'RV', now)).toBe(expected);
});

import { currentBoarding } from './currentBoarding';

const noon = Date.parse('2027-01-05T12:00:00+01:00');
const boarded = { isTravelling: true, isTravelAllowed: true, linkedPivexCardNumber: '1', qrCode: 'code' };

test.each([
  ['that ended two days ago', '2027-01-03T12:00:00+01:00', false],
  ['that ended more than an hour ago', '2027-01-05T10:59:59+01:00', false],
  ['whose vehicle may be late', '2027-01-05T11:00:00+01:00', true],
  ['without a known end', undefined, true],
])('a boarding %s', (_, activeUntil, isValid) => {
  const state = currentBoarding({ ...boarded, activeUntil }, noon);
  expect(state).toMatchObject({ isTravelling: isValid, isTravelAllowed: true, linkedPivexCardNumber: '1' });
  expect(state?.qrCode).toBe(isValid ? 'code' : undefined);
});

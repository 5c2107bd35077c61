import { act, renderHook } from '@testing-library/react-native';
import { useMoment } from './useMoment';

let mockIsLookedAt = true;
jest.mock('@/navigation/useIsLookedAt', () => ({ useIsLookedAt: () => mockIsLookedAt }));

test.each([
  ['"now"', undefined, '2027-01-06T08:00:00Z', 'now'],
  ['a chosen time that has passed', '2027-01-05T23:00:00Z', '2027-01-06T08:00:00Z', 'now'],
  ['a chosen time that is still to come', '2027-01-06T09:00:00Z', '2027-01-06T09:00:00Z', 'date'],
])('a stop left open overnight: %s', (_, timestamp, date, mode) => {
  jest.useFakeTimers({ now: new Date('2027-01-05T22:30:00Z') });
  const { result, rerender } = renderHook(() => useMoment(timestamp));
  const look = (isLookedAt: boolean) => {
    mockIsLookedAt = isLookedAt;
    act(() => rerender({}));
  };
  look(false);
  jest.setSystemTime(new Date('2027-01-06T08:00:00Z'));
  look(true);
  expect(result.current).toMatchObject({ date: new Date(date), mode });
  jest.useRealTimers();
});

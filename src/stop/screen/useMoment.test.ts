import { act, renderHook } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { useMoment } from './useMoment';

let mockIsLookedAt = true;
jest.mock('@/navigation/useIsLookedAt', () => ({ useIsLookedAt: () => mockIsLookedAt }));

test.each([
  ['"now"', undefined, '2027-01-06T08:00:00Z', 'now'],
  ['a chosen time that has passed', '2027-01-05T23:00:00Z', '2027-01-06T08:00:00Z', 'now'],
  ['a chosen time that is still to come', '2027-01-06T09:00:00Z', '2027-01-06T09:00:00Z', 'date'],
])('a stop left open overnight: %s', (_, timestamp, date, mode) => {
  jest.useFakeTimers({ now: new Date('2027-01-05T22:30:00Z') });
  let shown: Date[] = [];
  const { result, rerender } = renderHook(() => {
    const moment = useMoment(timestamp);
    useLayoutEffect(() => void shown.push(moment.date));
    return moment;
  });
  const look = (isLookedAt: boolean) => {
    mockIsLookedAt = isLookedAt;
    act(() => rerender({}));
  };
  look(false);
  jest.setSystemTime(new Date('2027-01-06T08:00:00Z'));
  shown = [];
  look(true);
  expect(result.current).toMatchObject({ date: new Date(date), mode });
  // From the first render on, with which the board requests its departures.
  expect(shown[0]).toEqual(new Date(date));
  jest.useRealTimers();
});

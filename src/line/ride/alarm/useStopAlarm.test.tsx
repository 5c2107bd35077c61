import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import type { RidePassage } from '@/backend/graphqlOperations';
import { setActiveStopNotification, type ActiveStopNotification } from '@/notifications/stopAlarm';
import { useStopAlarm } from './useStopAlarm';

const mockTell = jest.fn();
jest.mock('@/notifications/useNotificationManager', () => ({
  useNotificationManager: () => ({ presentMessage: mockTell }),
}));
jest.mock('@/store/deviceInfo', () => ({ ...jest.requireActual('@/store/deviceInfo'), isIOS: () => false }));

const passage = { stop: { id: '303011' }, visitNr: 1 } as RidePassage;
const alarm = { ...passage, tripId: '7', vehicleNumber: '2211' } as unknown as ActiveStopNotification;
const ride = { passages: [passage], followed: { rideId: '7', vehicleNumber: '2211' } };
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const setAlarm = () => void store.dispatch(setActiveStopNotification(alarm));

test.each([
  ['says that it is off', () => undefined, 1],
  ['says nothing of it when it is on again by then', setAlarm, 0],
])('an alarm that was taken back %s', (_, changeMind, times) => {
  jest.useFakeTimers();
  mockTell.mockClear();
  setAlarm();
  const { result } = renderHook(() => useStopAlarm(ride), { wrapper });
  act(() => result.current.onAlertPressed(passage));
  act(changeMind);
  act(() => jest.advanceTimersByTime(1000));
  expect(mockTell).toHaveBeenCalledTimes(times);
  jest.useRealTimers();
});

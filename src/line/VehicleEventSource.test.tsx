import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useVehicleLocationStream, VehicleEventSourceContext } from './VehicleEventSource';

let mockIsConnected = true;
jest.mock('@/shared/useNetworkInfo', () => ({ useNetworkInfo: () => ({ isConnected: mockIsConnected }) }));
jest.mock('@/navigation/useIsLookedAt', () => ({ useIsLookedAt: () => true }));

test('after a tunnel a new stream follows the vehicle', () => {
  const calls: string[] = [];
  const streams = {
    registerVehicleListener: () => {
      calls.push('follow');
      return 'id';
    },
    unregisterVehicleListener: () => void calls.push('leave'),
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <VehicleEventSourceContext value={streams}>{children}</VehicleEventSourceContext>
  );
  const { rerender } = renderHook(() => useVehicleLocationStream('1234'), { wrapper });
  for (const isConnected of [false, true]) {
    mockIsConnected = isConnected;
    rerender({});
  }
  expect(calls).toEqual(['follow', 'leave', 'follow']);
});

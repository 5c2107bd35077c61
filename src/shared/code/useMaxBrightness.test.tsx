import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, View, type AppStateStatus } from 'react-native';
import * as brightness from '@/device/brightness';
import { useMaxBrightness } from './useMaxBrightness';

const Code = () => {
  useMaxBrightness();
  return null;
};

test('the screen is bright while any code shows to somebody, and then as it was', async () => {
  let light = 0.4;
  jest.spyOn(brightness, 'getBrightness').mockImplementation(async () => light);
  const set = async (to: number) => {
    light = to;
  };
  jest.spyOn(brightness, 'setBrightness').mockImplementation(set);
  jest.spyOn(brightness, 'giveBackBrightness').mockImplementation(set);
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  const turn = (state: AppStateStatus) => {
    AppState.currentState = state;
    for (const listener of listeners) listener(state);
  };
  const show = async (codes?: ReactNode) => {
    await act(async () => screen.rerender(<View>{codes}</View>));
    return light;
  };

  AppState.currentState = 'active';
  const screen = render(<View />);
  expect(await show([<Code key="inline" />])).toBe(1);
  const both = [<Code key="inline" />, <Code key="large" />];
  expect(await show(both)).toBe(1);
  turn('background');
  expect(light).toBe(0.4);
  turn('active');
  expect(light).toBe(1);
  expect(await show(both.slice(0, 1))).toBe(1);
  expect(await show()).toBe(0.4);

  // Unmounted before the phone has reported its brightness.
  screen.rerender(
    <View>
      <Code />
    </View>,
  );
  expect(await show()).toBe(0.4);
});

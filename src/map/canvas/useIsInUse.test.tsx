import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { PanelContext } from '@/shared/PanelContext';
import { useIsInUse } from './useIsInUse';

let mockAppState = 'active';
jest.mock('@/device/useAppState', () => ({ useAppState: () => mockAppState }));

const navigationOf = (isFocused: boolean, parent?: object) => ({
  isFocused: () => isFocused,
  getParent: () => parent,
  addListener: () => () => undefined,
});

test.each`
  map                                       | screen   | stack    | panel        | app             | expected
  ${'on the top screen'}                    | ${true}  | ${true}  | ${undefined} | ${'active'}     | ${true}
  ${'on it, while the app is not in front'} | ${true}  | ${true}  | ${undefined} | ${'background'} | ${false}
  ${'below another screen'}                 | ${false} | ${true}  | ${undefined} | ${'active'}     | ${false}
  ${'beside a panel'}                       | ${false} | ${true}  | ${'covered'} | ${'active'}     | ${true}
  ${'beside a panel, but on a hidden tab'}  | ${false} | ${false} | ${'covered'} | ${'active'}     | ${false}
`('a map $map: in use is $expected', ({ screen, stack, panel, app, expected }) => {
  mockAppState = app;
  const navigation = navigationOf(screen, navigationOf(stack)) as never;
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation}>
      <PanelContext value={panel}>{children}</PanelContext>
    </NavigationContext>
  );
  expect(renderHook(useIsInUse, { wrapper }).result.current).toBe(expected);
});

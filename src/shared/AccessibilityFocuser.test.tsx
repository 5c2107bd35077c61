import { NavigationContext } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { Text } from 'react-native';
import { setAccessibilityFocus } from '@/device/screenReader';
import { AccessibilityFocuser } from './AccessibilityFocuser';

jest.mock('@/device/screenReader', () => ({ setAccessibilityFocus: jest.fn() }));

const screenInFront = { isFocused: () => true, addListener: () => () => undefined } as unknown as ContextType<
  typeof NavigationContext
>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('moves the screen reader to the first element, and to another that takes its place', () => {
  const page = (hasWarning: boolean) => (
    <NavigationContext value={screenInFront}>
      <AccessibilityFocuser>
        {hasWarning && <Text>Warning</Text>}
        <Text>Title</Text>
      </AccessibilityFocuser>
    </NavigationContext>
  );
  const moves = () => {
    jest.advanceTimersByTime(50);
    return jest.mocked(setAccessibilityFocus).mock.calls.length;
  };
  render(page(false));
  expect(moves()).toBe(1);
  screen.rerender(page(false));
  expect(moves()).toBe(1);
  screen.rerender(page(true));
  expect(moves()).toBe(2);
});

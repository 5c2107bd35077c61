import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeTouchable } from './SafeTouchable';
import { renderInTheme } from './testing/inTheme';

beforeAll(() => {
  globalThis.countsEveryPress = false;
});
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pressAt = (moments: number[]) => {
  const passed: number[] = [];
  let now = 0;
  renderInTheme(
    <SafeTouchable onPress={() => passed.push(now)}>
      <Text>Go</Text>
    </SafeTouchable>,
  );
  for (const moment of moments) {
    jest.advanceTimersByTime(moment - now);
    now = moment;
    fireEvent.press(screen.getByText('Go'));
  }
  return passed;
};

test.each([
  ['a dropped press does not move the window', [0, 500, 1000, 1500, 2000], [0, 1000, 2000]],
  ['exactly 750 ms is too early', [0, 750], [0]],
  ['751 ms is enough', [0, 751], [0, 751]],
])('%s', (_, presses, passed) => {
  expect(pressAt(presses)).toEqual(passed);
});

test('setting the clock back blocks nothing', () => {
  const onPress = jest.fn();
  renderInTheme(
    <SafeTouchable onPress={onPress}>
      <Text>Go</Text>
    </SafeTouchable>,
  );
  fireEvent.press(screen.getByText('Go'));
  jest.advanceTimersByTime(1000);
  jest.setSystemTime(Date.now() - 86_400_000);
  fireEvent.press(screen.getByText('Go'));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a busy phone handles impatient presses at once, and only the first one counts', () => {
  const onPress = jest.fn();
  renderInTheme(
    <SafeTouchable onPress={onPress}>
      <Text>Go</Text>
    </SafeTouchable>,
  );
  fireEvent.press(screen.getByText('Go'), { nativeEvent: { timestamp: 1000 } });
  fireEvent.press(screen.getByText('Go'), { nativeEvent: { timestamp: 2000 } });
  expect(onPress).toHaveBeenCalledTimes(1);
});

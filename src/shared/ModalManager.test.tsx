import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ModalManagerProvider } from './ModalManager';
import { useIsModalShown, useModalBoolean } from './useModalBoolean';

const Modal = ({ name, visible }: { name: string; visible: boolean }) =>
  useModalBoolean(visible) && <Text>{name}</Text>;
const Shade = () => useIsModalShown() && <Text>shade</Text>;

const page = (open: string) => (
  <ModalManagerProvider>
    <Shade />
    {['A', 'B', 'C'].map(name => (
      <Modal key={name} name={name} visible={open.includes(name)} />
    ))}
  </ModalManagerProvider>
);
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('shows one at a time, and lets the next take over after half a second', () => {
  render(page('AB'));
  expect(shown()).toEqual(['shade', 'A']);
  screen.rerender(page('B'));
  wait(499);
  expect(shown()).toEqual(['shade', 'A']);
  wait(1);
  expect(shown()).toEqual(['shade', 'B']);
  screen.rerender(page(''));
  expect(shown()).toEqual([]);
});

test('puts one that comes back at the end of the queue', () => {
  render(page('ABC'));
  screen.rerender(page('AC'));
  screen.rerender(page('ABC'));
  screen.rerender(page('BC'));
  wait(500);
  expect(shown()).toEqual(['shade', 'C']);
});

test('hides at once when the one that waited is withdrawn meanwhile', () => {
  render(page('AB'));
  screen.rerender(page('B'));
  wait(300);
  screen.rerender(page(''));
  expect(shown()).toEqual([]);
});

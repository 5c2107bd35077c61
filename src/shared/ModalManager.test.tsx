import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { Text } from 'react-native';
import { ThemeProvider } from 'styled-components/native';
import { showAlert } from '@/device/alert';
import { ModalManagerProvider } from './ModalManager';
import { showSystemAlert, SystemAlerts } from './showSystemAlert';
import { light } from './theme';
import { Tooltip } from './Tooltip';
import { useIsModalShown, useModalBoolean } from './useModalBoolean';

jest.mock('@/device/alert');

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

test('waits until a bubble is closed, above which an iPhone could not show it', () => {
  const withBubble = (isOpen: boolean) => (
    <ThemeProvider theme={light}>
      <ModalManagerProvider>
        <Tooltip isOpen={isOpen} anchor={{ current: null }} width={1} height={1} onClose={() => undefined}>
          {null}
        </Tooltip>
        <Modal name="A" visible />
      </ModalManagerProvider>
    </ThemeProvider>
  );
  render(withBubble(true));
  expect(shown()).toEqual([]);
  screen.rerender(withBubble(false));
  wait(500);
  expect(shown()).toEqual(['A']);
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

test('beneath another screen a dialog neither shows nor holds the others back', () => {
  const beneath = { isFocused: () => false, addListener: () => () => undefined };
  render(
    <ModalManagerProvider>
      <NavigationContext value={beneath as unknown as ContextType<typeof NavigationContext>}>
        <Modal visible name="A" />
      </NavigationContext>
      <Modal visible name="B" />
    </ModalManagerProvider>,
  );
  expect(shown()).toEqual(['B']);
});

test('an alert of the system waits for its turn, and lets the next one follow', () => {
  const dialogs = (isOpen: boolean) => (
    <ModalManagerProvider>
      <Modal name="A" visible={isOpen} />
      <SystemAlerts />
    </ModalManagerProvider>
  );
  render(dialogs(true));
  act(() => showSystemAlert('You have been logged out'));
  act(() => showSystemAlert('Another'));
  expect(showAlert).not.toHaveBeenCalled();
  screen.rerender(dialogs(false));
  wait(500);
  const titles = () => jest.mocked(showAlert).mock.calls.map(([title]) => title);
  expect(titles()).toEqual(['You have been logged out']);
  act(() => jest.mocked(showAlert).mock.calls[0]![2]![0]!.onPress!());
  expect(titles()).toEqual(['You have been logged out', 'Another']);
});

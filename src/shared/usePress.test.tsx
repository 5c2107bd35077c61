import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
// oxlint-disable-next-line no-restricted-imports -- the test presses the system alert's button
import { Alert as SystemAlert, View } from 'react-native';
import { showAlert } from '@/device/alert';
import { Alert } from './Alert';
import { Button } from './Button';
import { renderInTheme } from './testing/inTheme';

// Once for all tests: the clock must not go back between them.
beforeAll(() => {
  globalThis.countsEveryPress = false;
  jest.useFakeTimers();
});
afterAll(() => jest.useRealTimers());

const onPress = jest.fn();
const systemAlert = jest.spyOn(SystemAlert, 'alert').mockReturnValue();
const answerAlert = () => systemAlert.mock.lastCall?.[2]?.[0]?.onPress?.();

/** A stack with a button around its screens, like the tab bar. */
const Frame = (props: any) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return (
    <NavigationContent>
      <Button text="Around" onPress={() => onPress('Around')} />
      {descriptors[state.routes[state.index]!.key]!.render()}
    </NavigationContent>
  );
};
const { Navigator, Screen } = createNavigatorFactory(Frame)() as any;

const Welcome = ({ navigation }: any) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <Button text="Skip" onPress={() => navigation.navigate('Question')} />
      <Button text="News" onPress={() => setOpen(true)} />
      <Button
        text="Alert"
        onPress={() => showAlert('Are you sure?', '', [{ text: 'Yes', onPress: () => onPress('Yes') }])}
      />
      <Button text="Beneath" onPress={() => onPress('Beneath')} />
      <Alert
        forceVisible
        visible={isOpen}
        actionButtonText="Go"
        actionButtonOnPress={() => setOpen(false)}
        secondaryButtonText="Yes"
        secondaryButtonOnPress={() => onPress('Yes')}
      />
    </View>
  );
};
const Question = () => <Button text="Accept all" onPress={() => onPress('Accept all')} />;

const press = (text: string, nativeEvent?: object) =>
  fireEvent.press(screen.getByText(text), { nativeEvent });
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => {
  onPress.mockClear();
  systemAlert.mockClear();
  renderInTheme(
    <NavigationContainer>
      <Navigator>
        <Screen name="Welcome" component={Welcome} />
        <Screen name="Question" component={Question} />
      </Navigator>
    </NavigationContainer>,
  );
});

test.each([
  ['on the screen that it opens', ['Skip'], 'Accept all'],
  ['beneath the dialog that it closes', ['News', 'Go'], 'Beneath'],
])('a double tap presses nothing %s', (_, ways, next) => {
  for (const way of ways) {
    pass(1000);
    press(way);
  }
  pass(300);
  press(next);
  pass(450);
  press(next);
  expect(onPress).not.toHaveBeenCalled();
  pass(1);
  press(next);
  expect(onPress.mock.calls).toEqual([[next]]);
});

test.each([
  ['an opened screen drops a second tap that strays', 'Skip', 64, 'Accept all', []],
  ['and takes a press on another place', 'Skip', 65, 'Accept all', [['Accept all']]],
  ['a dialog that nobody has read yet drops both', 'News', 65, 'Yes', []],
])('%s, also on a slow phone', (_, first, away, second, pressed) => {
  const timestamp = performance.now() + 1000;
  pass(1000);
  press(first, { timestamp, pageX: 100, pageY: 100 });
  // It is handled much later.
  pass(2000);
  press(second, { timestamp: timestamp + 500, pageX: 100, pageY: 100 + away });
  expect(onPress.mock.calls).toEqual(pressed);
});

test("the system's alert is shown again if a double tap has closed it, and covers what lies beneath", () => {
  pass(1000);
  press('Alert');
  pass(750);
  answerAlert();
  expect(systemAlert).toHaveBeenCalledTimes(2);
  pass(1);
  answerAlert();
  pass(750);
  press('Beneath');
  expect(onPress.mock.calls).toEqual([['Yes']]);
  pass(1);
  press('Beneath');
  expect(onPress.mock.calls).toEqual([['Yes'], ['Beneath']]);
  expect(systemAlert).toHaveBeenCalledTimes(2);
});

test('what was there already can be pressed at once', () => {
  pass(1000);
  press('Around');
  press('Beneath');
  press('Skip');
  pass(751);
  press('Around');
  press('Accept all');
  expect(onPress.mock.calls.flat()).toEqual(['Around', 'Beneath', 'Around', 'Accept all']);
});

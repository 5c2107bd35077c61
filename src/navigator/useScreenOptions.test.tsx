import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInTheme } from '@/shared/testing/inTheme';
import { createStack } from './stack/createStack';
import { useScreenOptions } from './useScreenOptions';

beforeAll(() => {
  globalThis.countsEveryPress = false;
  jest.useFakeTimers();
});
afterAll(() => jest.useRealTimers());

const { Navigator, Screen } = createStack();
const names = ['More', 'Settings', 'Permissions'];
const Empty = () => null;

const Stack = () => (
  <Navigator screenOptions={useScreenOptions()}>
    {names.map(name => (
      <Screen key={name} name={name} component={Empty} />
    ))}
  </Navigator>
);

test('a double tap on the arrow of the header goes back once', () => {
  const container = createNavigationContainerRef<Record<string, undefined>>();
  renderInTheme(
    <NavigationContainer ref={container} initialState={{ routes: names.map(name => ({ name })) }}>
      <Stack />
    </NavigationContainer>,
  );
  const pressBack = () => {
    fireEvent.press(screen.getAllByLabelText('Back').at(-1)!);
    act(() => jest.advanceTimersByTime(500));
    return container.getCurrentRoute()?.name;
  };
  expect([pressBack(), pressBack(), pressBack()]).toEqual(['Settings', 'Settings', 'More']);
});

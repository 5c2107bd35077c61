import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { isMountedRef, navigate, navigationRef } from './navigation';
import { Screens, Stacks } from './routeNames';
import { useIsDeepInStack } from './useIsDeepInStack';

jest.useFakeTimers();

const { Navigator, Screen } = createStackNavigator();
const { Navigator: Tabs, Screen: Tab } = createBottomTabNavigator();

const deep = new Map<string, boolean>();
const Blank = () => {
  const { name } = useRoute();
  deep.set(name, useIsDeepInStack());
  return null;
};

const stackOf =
  (...names: string[]) =>
  () => (
    <Navigator>
      {names.map(name => (
        <Screen key={name} name={name} component={Blank} />
      ))}
    </Navigator>
  );
const Search = stackOf(Screens.SEARCH, Screens.STOP, Screens.RIDE);
const More = stackOf(Screens.MORE_SCREEN);
const Sheet = stackOf(Screens.RIDE_MODAL, Screens.LINE);
const Main = () => (
  <Tabs>
    <Tab name={Stacks.SEARCH} component={Search} />
    <Tab name={Stacks.MORE} component={More} />
  </Tabs>
);

test('a screen is deep in the stack while it takes two steps back to see it', async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        <Screen name={Screens.MAIN} component={Main} />
        <Screen name={Stacks.RIDE_MODAL} component={Sheet} />
      </Navigator>
    </NavigationContainer>,
  );
  isMountedRef.current = true;
  const deepOnes = () => [...deep].filter(([, isDeep]) => isDeep).map(([name]) => name);
  const ride = { rideId: '9', lineId: '4' };

  act(() => navigate(Stacks.SEARCH, { screen: Screens.STOP, params: { halteNummer: '1' } }));
  expect(deepOnes()).toEqual([]);
  act(() => navigate(Stacks.SEARCH, { screen: Screens.RIDE, params: ride }));
  expect(deepOnes()).toEqual([Screens.SEARCH]);
  act(() => navigate(Stacks.MORE));
  expect(deepOnes()).toEqual([Screens.SEARCH, Screens.STOP]);
  act(() => navigate(Stacks.SEARCH));
  expect(deepOnes()).toEqual([Screens.SEARCH]);
  act(() => navigate(Stacks.RIDE_MODAL, { screen: Screens.RIDE_MODAL, params: ride }));
  expect(deepOnes()).toEqual([Screens.SEARCH, Screens.STOP, Screens.MORE_SCREEN]);
  act(() => navigationRef.goBack());
  act(() => navigationRef.goBack());
  expect(deepOnes()).toEqual([]);
});

import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { isMountedRef, navigate, navigationRef, useNavigate, type Navigate } from './navigation';
import { Screens, Stacks } from './routeNames';

jest.useFakeTimers();

const { Navigator, Screen } = createStackNavigator();
const fromScreen: { navigate?: Navigate } = {};
const Blank = () => {
  const navigateHere = useNavigate();
  useEffect(() => {
    fromScreen.navigate = navigateHere;
  }, [navigateHere]);
  return null;
};

const stack = () =>
  navigationRef
    .getRootState()
    ?.routes.map(({ name, params }) => `${name} ${Object.values(params ?? {}).join()}`.trim());

test('a screen that the stack holds is returned to, or a further copy is put on top', async () => {
  navigate(Screens.SEARCH);
  await render(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        <Screen name={Screens.SEARCH} component={Blank} />
        <Screen name={Screens.STOP} component={Blank} />
        <Screen name={Screens.RIDE} component={Blank} />
      </Navigator>
    </NavigationContainer>,
  );
  isMountedRef.current = true;

  const openStop = (halteNummer: string) => ({
    name: Screens.STOP,
    params: { halteNummer },
  });
  act(() => navigate(Screens.STOP, { halteNummer: '1' }));
  act(() => fromScreen.navigate!(openStop('2')));
  act(() => navigate(Screens.RIDE, { rideId: '9', lineId: '4' }));
  expect(stack()).toEqual(['Search', 'Stop 1', 'Stop 2', 'Ride 9,4']);

  act(() => navigate(Screens.STOP, { halteNummer: '3' }));
  expect(stack()).toEqual(['Search', 'Stop 1', 'Stop 3']);
  act(() => navigate(Screens.SEARCH));
  expect(stack()).toEqual(['Search']);
});

test('a tab that was never opened has its first screen below the one that is asked for', async () => {
  const More = () => (
    <Navigator>
      <Screen name={Screens.MORE_SCREEN} component={Blank} />
      <Screen name={Screens.RIDE} component={Blank} />
    </Navigator>
  );
  const Main = () => (
    <Navigator>
      <Screen name={Stacks.HOME} component={Blank} />
      <Screen name={Stacks.MORE} component={More} />
    </Navigator>
  );
  await render(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        <Screen name={Screens.MAIN} component={Main} />
      </Navigator>
    </NavigationContainer>,
  );
  await act(async () =>
    navigate(Stacks.MORE, { screen: Screens.RIDE, params: { rideId: '9', lineId: '4' } }),
  );
  const more = navigationRef.getRootState()?.routes[0]?.state?.routes.at(-1)?.state;
  expect(more?.routes.map(({ name }) => name)).toEqual([Screens.MORE_SCREEN, Screens.RIDE]);
});

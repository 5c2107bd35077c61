import {
  createNavigatorFactory,
  NavigationContext,
  NavigationProvider,
  StackActions,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type EventArg,
  type ParamListBase,
  type StackNavigationState,
} from '@react-navigation/native';
import type {
  createStackNavigator,
  StackNavigationEventMap,
  StackNavigationOptions,
  StackNavigationProp,
} from '@react-navigation/stack';
import { createContext, useContext, useEffect, useState } from 'react';
import { Screens } from '@/navigation/routeNames';
import { useIsWide } from '@/shared/useIsWide';
import { Card } from './Card';
import { Header } from './Header';
import { movementOf } from './movements';
import { useLeaving } from './useLeaving';

type State = StackNavigationState<ParamListBase>;
type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  StackNavigationOptions,
  StackNavigationEventMap,
  StackNavigationProp<ParamListBase>
>;

/** Screens with a map or a timetable, which use the full width of the window. */
const fullWidth = new Set<string>([
  Screens.LINE,
  Screens.LINE_MODAL,
  Screens.STOP,
  Screens.STOP_MODAL,
  Screens.RIDE,
  Screens.RIDE_MODAL,
  Screens.ROUTE,
  Screens.ROUTE_STEP,
  Screens.CHANGE_STOP_LOCATION_MAP,
]);

/** Whether the surrounding stack is above a screen to which the traveller can return. */
const CanGoBackContext = createContext(false);

/** A press on the open tab returns to its first screen. */
const usePressOnTab = (key: string) => {
  const tab = useContext(NavigationContext);
  useEffect(
    () =>
      // Only tabs send this event, not other navigators.
      tab?.addListener('tabPress' as never, (event: EventArg<'tabPress', true>) => {
        const isFocused = tab.isFocused();
        // In the next frame, since other listeners can prevent it.
        requestAnimationFrame(() => {
          if (isFocused && !event.defaultPrevented) tab.dispatch({ ...StackActions.popToTop(), target: key });
        });
      }),
    [tab, key],
  );
};

/**
 * The stack in a browser. The library's own needs gesture and animation libraries, which would delay the first
 * screen.
 */
const Stack = (props: Props) => {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const isOverAnother = useContext(CanGoBackContext);
  const [firstRoutes] = useState(() => state.routes.map(({ key }) => key));
  usePressOnTab(state.key);
  const isWide = useIsWide();
  const movements = state.routes.map(({ key, name }) =>
    isWide && name === Screens.ROUTEPLANNER_AUTO_SUGGEST
      ? 'panel'
      : movementOf(descriptors[key]!.options, isWide),
  );
  const cards = state.routes.map((route, index) => {
    const { options, navigation: ofScreen, render: renderScreen } = descriptors[route.key]!;
    return (
      <Card
        key={route.key}
        isOnTop={index === state.index}
        movement={movements[index]!}
        coveredBy={movements[index + 1]}
        isThereAtFirst={firstRoutes.includes(route.key)}
      >
        {options.headerShown !== false && (
          <NavigationProvider navigation={ofScreen} route={route}>
            <Header
              options={options}
              canGoBack={index > 0 || isOverAnother}
              isFullWidth={fullWidth.has(route.name)}
            />
          </NavigationProvider>
        )}
        <CanGoBackContext value={index > 0}>{renderScreen()}</CanGoBackContext>
      </Card>
    );
  });
  const leaving = useLeaving(cards);
  return render(leaving ? [...cards, leaving] : cards);
};

export const createStack = createNavigatorFactory(Stack) as typeof createStackNavigator;

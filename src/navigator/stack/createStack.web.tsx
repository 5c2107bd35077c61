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
import { createContext, useContext, useEffect, useLayoutEffect, useState } from 'react';
import { Screens } from '@/navigation/routeNames';
import { reportTabs } from '@/shared/railWidth';
import { useIsWide } from '@/shared/useIsWide';
import { Card, type Area } from './Card';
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

const besideMap = new Set<string>([Screens.ROUTEPLANNER_AUTO_SUGGEST, Screens.ROUTE]);

/** The area of each screen in a wide window. */
const areasOf = (routes: State['routes'], isClosable: (key: string) => boolean): Area[] =>
  routes.map(({ key, name }, index) => {
    if (besideMap.has(name) && routes[index - 1]?.name === Screens.ROUTEPLANNER) return 'besideMap';
    return index && routes[0]?.name === Screens.MAIN && isClosable(key) ? 'besideTabs' : 'whole';
  });

/** Lets dialogs know whether the tabs are beside them. Only the outermost stack contains the tabs. */
const useTabsReport = (routes: State['routes'], areas: Area[]) => {
  const areInView = routes[0]?.name === Screens.MAIN && !areas.includes('whole', 1);
  useLayoutEffect(() => {
    if (!areInView) return;
    reportTabs(true);
    return () => reportTabs(false);
  }, [areInView]);
};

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
  const wideAreas = areasOf(state.routes, key => descriptors[key]!.options.gestureEnabled !== false);
  useTabsReport(state.routes, wideAreas);
  const areas = isWide ? wideAreas : state.routes.map((): Area => 'whole');
  const movements = state.routes.map(({ key }, index) =>
    areas[index] === 'whole' ? movementOf(descriptors[key]!.options, isWide) : 'none',
  );
  const cards = state.routes.map((route, index) => {
    const { options, navigation: ofScreen, render: renderScreen } = descriptors[route.key]!;
    return (
      <Card
        key={route.key}
        area={areas[index]!}
        isOnTop={index === state.index}
        isBesidePanel={
          index < state.index &&
          areas[index] === 'whole' &&
          areas.slice(index + 1).every(area => area !== 'whole')
        }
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

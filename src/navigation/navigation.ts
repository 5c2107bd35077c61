import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContext,
  StackActions,
  type NavigationAction,
  type ParamListBase,
} from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import { useContext, useMemo } from 'react';
import { createLogger } from '@/utils/logger';
import type { RouteName, RouteParams, ScreenParams } from './params';
import { Screens, Stacks } from './routeNames';

const logger = createLogger('src/navigation/index');

/**
 * The root component passes `navigationRef` to the navigation container, and sets the next one while it is mounted.
 */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
export const isMountedRef = { current: false };

type Rest<Params> = undefined extends Params ? [params?: Params] : [params: Params];

interface Copy<Name extends RouteName> {
  name: Name;
  params: RouteParams[Name];
}

/**
 * `navigate(Screens.STOP, { halteNummer })` returns to an open stop screen and gives it new parameters; `navigate({
 * name: Screens.STOP, params: { halteNummer } })` always opens another one on top.
 */
export interface Navigate {
  <Name extends RouteName>(name: Name, ...rest: Rest<RouteParams[Name]>): void;
  <Name extends RouteName>(copy: Copy<Name>): void;
}

const returnsInside = (params?: object, options?: object) =>
  params && 'screen' in params ? { pop: true, ...options, ...params } : params;

/** Tabs can only be reached through the main screen, also from a sheet above it. */
const tabs: string[] = [Stacks.HOME, Stacks.SEARCH, Stacks.ROUTEPLANNER, Stacks.PRODUCTS, Stacks.MORE];
const throughMain = (tab: string, params?: object) => {
  // Without `initial: false`, a tab that wasn't opened before would contain only this screen, without its first one
  // below.
  const inside = returnsInside(params, { initial: false });
  return CommonActions.navigate(Screens.MAIN, { screen: tab, params: inside, pop: true }, { pop: true });
};

// Without `pop` the library opens a second copy of a screen that is already in the stack.
const actionFor = (target: string | Copy<RouteName>, params?: object): NavigationAction => {
  if (typeof target !== 'string') return StackActions.push(target.name, target.params);
  if (tabs.includes(target)) return throughMain(target, params);
  return CommonActions.navigate(target, returnsInside(params), { pop: true });
};

/** For code outside components. Ignored until the navigation is ready. */
export const navigate: Navigate = (target: string | Copy<RouteName>, params?: object) => {
  if (isMountedRef.current && navigationRef.isReady()) navigationRef.dispatch(actionFor(target, params));
  else logger.info("No navigator mounted, can't navigate", typeof target === 'string' ? target : target.name);
};

/** For components: a screen opened from a tab stays in that tab. */
export const useNavigate = (): Navigate => {
  const navigation = useContext(NavigationContext);
  return useMemo(
    () => (target: string | Copy<RouteName>, params?: object) =>
      navigation
        ? navigation.dispatch(actionFor(target, params))
        : navigate(target as never, params as never),
    [navigation],
  );
};

/** Screens open others with `useNavigate`; the rest is the library's interface. */
type ScreenNavigation = Omit<
  StackNavigationProp<ParamListBase>,
  'navigate' | 'navigateDeprecated' | 'push' | 'replace' | 'setOptions' | 'setParams'
> & {
  replace: <Name extends RouteName>(name: Name, ...rest: Rest<RouteParams[Name]>) => void;
  setOptions: (options: StackNavigationOptions) => void;
};

/** The properties of a screen: `export const StopScreen = ({ route, navigation }: ScreenProps<'Stop'>) => …`. */
export interface ScreenProps<Name extends keyof ScreenParams> {
  route: { key: string; name: string; params: ScreenParams[Name] };
  navigation: ScreenNavigation & { setParams: (params: Partial<NonNullable<ScreenParams[Name]>>) => void };
}

import type { StackNavigationOptions } from '@react-navigation/stack';
import { useContext } from 'react';
import type { ScreenName } from '@/navigation/routeNames';
import { screenLayout } from './lazyScreen';
import { ScreensContext } from './ScreensContext';
import { createStack } from './stack/createStack';
import { titleOf } from './titles';
import { usePreloadInSpareTime } from './usePreloadInSpareTime';
import { useScreenOptions } from './useScreenOptions';

const { Navigator, Screen } = createStack();

interface Props {
  /** In the order of their registration; those that do not exist yet are left out. */
  names: readonly ScreenName[];
  options?: Partial<Record<ScreenName, StackNavigationOptions>>;
  /** Where the stack opens, if not at the first of the names. */
  initial?: ScreenName;
  /** Those that its first screen leads to most often. */
  next?: readonly ScreenName[];
}

const none: readonly ScreenName[] = [];

/** A stack of screens with the app's headers. */
export const Stack = ({ names, options, initial, next = none }: Props) => {
  usePreloadInSpareTime(next);
  const screens = useContext(ScreensContext);
  return (
    <Navigator initialRouteName={initial} screenOptions={useScreenOptions()} screenLayout={screenLayout}>
      {names.map(name => {
        const component = screens[name];
        return (
          component && (
            <Screen
              key={name}
              name={name}
              component={component}
              options={({ route }) => ({ title: titleOf(name, route.params), ...options?.[name] })}
            />
          )
        );
      })}
    </Navigator>
  );
};

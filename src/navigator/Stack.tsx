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
  /** In this order. Screens that don't exist in this build are skipped. */
  names: readonly ScreenName[];
  options?: Partial<Record<ScreenName, StackNavigationOptions>>;
  /** The first screen; by default the first of `names`. */
  initial?: ScreenName;
  /** Screens that are often opened next, whose code is loaded in advance. */
  next?: readonly ScreenName[];
}

const none: readonly ScreenName[] = [];

/** A stack with the app's headers. */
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

import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ScreenName } from '@/navigation/routeNames';
import { screenLayout, type ScreenComponent } from './lazyScreen';
import { screens } from './screens';
import { createStack } from './stack/createStack';
import { titleOf } from './titles';
import { useScreenOptions } from './useScreenOptions';

const { Navigator, Screen } = createStack();

interface Props {
  /** In the order of their registration; those that do not exist yet are left out. */
  names: readonly ScreenName[];
  options?: Partial<Record<ScreenName, StackNavigationOptions>>;
  /** Shows in place of the first screen until that exists. */
  preview?: ScreenComponent;
  /** Where the stack opens, if not at the first of the names. */
  initial?: ScreenName;
}

/** A stack of screens with the app's headers. */
export const Stack = ({ names, options, preview, initial }: Props) => (
  <Navigator initialRouteName={initial} screenOptions={useScreenOptions()} screenLayout={screenLayout}>
    {names.map((name, index) => {
      const isPreview = index === 0 && !screens[name];
      const component = isPreview ? preview : screens[name];
      return (
        component && (
          <Screen
            key={name}
            name={name}
            component={component}
            options={({ route }) => ({
              title: titleOf(name, route.params),
              headerShown: !isPreview,
              ...options?.[name],
            })}
          />
        )
      );
    })}
  </Navigator>
);

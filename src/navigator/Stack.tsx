import type { StackNavigationOptions } from '@react-navigation/stack';
import { useContext, type ReactNode } from 'react';
import type { ScreenName } from '@/navigation/routeNames';
import { t } from '@/utils/translate';
import { screenLayout } from './lazyScreen';
import { ScreensContext, type ScreenEntry, type StackId } from './ScreensContext';
import { createStack } from './stack/createStack';
import { usePreloadInSpareTime } from './usePreloadInSpareTime';
import { useScreenOptions } from './useScreenOptions';

const { Navigator, Screen } = createStack();
export { Screen };

interface Props {
  /** The stack contains the screens that name it in `screens.ts`. */
  id: StackId;
  /** The first screen. */
  first: ScreenName;
  /** Screens that are left out for now. */
  without?: readonly ScreenName[];
  options?: Partial<Record<ScreenName, StackNavigationOptions>>;
  /** Screens that are often opened next, whose code is loaded in advance. */
  next?: readonly ScreenName[];
  /** Further navigators. */
  children?: ReactNode;
}

const none: readonly ScreenName[] = [];

/** The parameter `title` has priority, even if it is empty. */
const titleOf = (title: ScreenEntry['title'], params?: object): string | undefined => {
  const given = (params as { title?: string } | undefined)?.title;
  return given ?? (typeof title === 'string' ? t(title) : title?.inEnglish);
};

/** A stack with the app's headers. */
export const Stack = ({ id, first, without = none, options, next = none, children }: Props) => {
  usePreloadInSpareTime(next);
  const screens = useContext(ScreensContext);
  const others = (Object.keys(screens) as ScreenName[]).filter(
    name => name !== first && screens[name]!.stacks.includes(id) && !without.includes(name),
  );
  return (
    <Navigator screenOptions={useScreenOptions()} screenLayout={screenLayout}>
      {[first, ...others].map(name => {
        const { component, title } = screens[name]!;
        return (
          <Screen
            key={name}
            name={name}
            component={component}
            options={({ route }) => ({ title: titleOf(title, route.params), ...options?.[name] })}
          />
        );
      })}
      {children}
    </Navigator>
  );
};

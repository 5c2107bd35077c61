import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ScreenName } from '@/navigation/routeNames';

/** For screens that draw their own header. */
export const withoutHeader = (...names: ScreenName[]): Partial<Record<ScreenName, StackNavigationOptions>> =>
  Object.fromEntries(names.map(name => [name, { headerShown: false }]));

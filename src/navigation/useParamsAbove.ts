import { useNavigationState } from '@react-navigation/native';
import type { ScreenParams } from './params';
import type { ScreenName } from './routeNames';

/** The parameters of a screen that is open in the same stack. */
export const useParamsAbove = <Name extends ScreenName>(name: Name) =>
  useNavigationState(({ routes }) => routes.find(route => route.name === name)?.params) as
    ScreenParams[Name] | undefined;

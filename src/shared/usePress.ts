import {
  NavigationContainerRefContext,
  NavigationContext,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { useContext } from 'react';
import { isMisplacedPress, notePress } from '@/utils/lastPress';
import { topOverlay } from './closeOverlays';

type State = NavigationState | PartialState<NavigationState>;

/** The screen on top, and those around it, whose headers and tabs are visible too. */
const visibleScreens = (state?: State): (string | undefined)[] => {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.key, ...visibleScreens(route.state)] : [];
};

/**
 * Passes a press on, unless it hits a screen or dialog that wasn't there at the last press: then it is the second one
 * of a double tap.
 */
export const usePress = <Given extends unknown[]>(onPress?: (...given: Given) => void) => {
  const container = useContext(NavigationContainerRefContext);
  const navigation = useContext(NavigationContext);
  return (
    onPress &&
    ((...given: Given) => {
      const dialog = topOverlay();
      const around = navigation?.getState();
      if (isMisplacedPress(dialog ?? around?.routes[around.index]?.key)) return;
      notePress(dialog ? [dialog] : [undefined, ...visibleScreens(container?.getRootState())]);
      onPress(...given);
    })
  );
};

import {
  NavigationContainerRefContext,
  NavigationContext,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { useContext, useRef } from 'react';
import {
  isMisplacedPress,
  isRepeatedPress,
  isTooSoon,
  notePress,
  readPress,
  type Press,
} from '@/utils/doubleTap';
import { topOverlay } from './closeOverlays';

type State = NavigationState | PartialState<NavigationState>;

/** The screen on top, and those around it, whose headers and tabs are visible too. */
const visibleScreens = (state?: State): (string | undefined)[] => {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.key, ...visibleScreens(route.state)] : [];
};

/**
 * Passes a press on, unless it is the second one of a double tap and hits a screen or dialog that wasn't there at the
 * first one. `isMoving`: nor if it hits something that may have moved there meanwhile.
 */
export const usePress = <Given extends unknown[]>(onPress?: (...given: Given) => void, isMoving = false) => {
  const container = useContext(NavigationContainerRefContext);
  const navigation = useContext(NavigationContext);
  return (
    onPress &&
    ((...given: Given) => {
      const press = readPress(given[0]);
      const dialog = topOverlay();
      const around = navigation?.getState();
      const hit = dialog ?? around?.routes[around.index]?.key;
      if (isMisplacedPress(press, hit, Boolean(dialog)) || (isMoving && isRepeatedPress(press))) return;
      notePress(press, dialog ? [dialog] : [undefined, ...visibleScreens(container?.getRootState())]);
      onPress(...given);
    })
  );
};

/** Passes on only the first press of a double tap. `pause`: how long further presses are ignored, in milliseconds. */
export const useFirstPress = <Given extends unknown[]>(
  onPress?: (...given: Given) => void,
  pause?: number,
) => {
  const last = useRef<Press>(undefined);
  return (...given: Given) => {
    const press = readPress(given[0]);
    if (!onPress || (last.current && isTooSoon(press, last.current, pause))) return;
    last.current = press;
    onPress(...given);
  };
};

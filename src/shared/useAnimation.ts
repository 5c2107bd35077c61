import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { animate } from './animate';

/** Lets the browser move a view by itself for as long as it is on screen. Given to the view as its `ref`. */
export const useAnimation = (frames: Keyframe[], timing: KeyframeAnimationOptions, isNeeded = false) => {
  const view = useRef<View>(null);
  const begin = useEffectEvent(() => animate(view.current, frames, timing, isNeeded));
  useLayoutEffect(() => {
    const movement = begin();
    return () => movement?.cancel();
  }, []);
  return view;
};

import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { animate } from './animate';

/** Animates the view that gets the result as its `ref`, by a browser animation. */
export const useAnimation = (frames: Keyframe[], timing: KeyframeAnimationOptions, isNeeded = false) => {
  const view = useRef<View>(null);
  const begin = useEffectEvent(() => animate(view.current, frames, timing, isNeeded));
  useLayoutEffect(() => {
    const movement = begin();
    return () => movement?.cancel();
  }, []);
  return view;
};

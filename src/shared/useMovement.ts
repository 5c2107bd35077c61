import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Lets the browser move a view by itself for as long as it is on screen. Given to the view as its `ref`. */
export const useMovement = (frames: Keyframe[], timing: KeyframeAnimationOptions) => {
  const view = useRef<View>(null);
  const begin = useEffectEvent(() =>
    (view.current as unknown as HTMLElement | null)?.animate?.(frames, timing),
  );
  useLayoutEffect(() => {
    const movement = begin();
    return () => movement?.cancel();
  }, []);
  return view;
};

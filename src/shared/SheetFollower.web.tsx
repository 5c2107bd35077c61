import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { glide, type GlidingIndex } from './sheet/glide';
import type { SheetFollowerProps } from './sheet/types';

const toCss = (transform: ViewStyle['transform']) =>
  (Array.isArray(transform) ? transform : [])
    .flatMap(step => Object.entries(step))
    .map(([name, value]) => {
      const isLength = typeof value === 'number' && !name.startsWith('scale');
      return `${name}(${String(value)}${isLength ? 'px' : ''})`;
    })
    .join(' ');

export const SheetFollower = ({ index, styleAt, style, ...props }: SheetFollowerProps) => {
  const view = useRef<View>(null);

  const follow = useEffectEvent((position: number, duration: number) => {
    const { opacity, transform } = styleAt(position);
    const style = {
      ...(opacity !== undefined && { opacity: String(opacity) }),
      ...(transform !== undefined && { transform: toCss(transform) }),
    };
    glide(view.current as unknown as HTMLElement, style, duration);
  });

  // A layout effect, since the sheet's first move comes right after the layout.
  useLayoutEffect(() => (index as GlidingIndex).follow((...move) => follow(...move)), [index]);

  // Its own compositor layer, so that the sheet isn't repainted when it moves.
  return <View {...props} ref={view} style={[style, { willChange: 'transform' } as ViewStyle]} />;
};

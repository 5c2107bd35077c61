import type { Map as MapLibre } from 'maplibre-gl';
import { createContext, useContext, useLayoutEffect, useRef } from 'react';
import type { PinProps } from '../canvasTypes';

export const MapContext = createContext<MapLibre | undefined>(undefined);

const shifts = { center: '-50%, -50%', bottom: '-50%, -100%', left: '0, -50%' };

/** Rounds to whole device pixels: images between two pixels are blurred. */
const toDots = (length: number) => Math.round(length * devicePixelRatio) / devicePixelRatio;

/** A DOM element at a coordinate, which the map library moves without rendering it again. */
export const Pin = ({ coordinate, anchor = 'center', offset, level, onPress, children }: PinProps) => {
  const map = useContext(MapContext);
  const place = useRef<HTMLDivElement>(null);
  const { latitude, longitude } = coordinate;
  const [right, down] = offset ?? [0, 0];

  useLayoutEffect(() => {
    if (!map) return;
    const follow = () => {
      const { x, y } = map.project([longitude, latitude]);
      if (!place.current) return;
      place.current.style.transform = `translate(${toDots(x + right)}px, ${toDots(y + down)}px) translate(${shifts[anchor]})`;
    };
    follow();
    map.on('move', follow);
    map.on('resize', follow);
    return () => {
      map.off('move', follow);
      map.off('resize', follow);
    };
  }, [map, latitude, longitude, right, down, anchor]);

  return (
    <div
      ref={place}
      style={{
        position: 'absolute',
        left: 0,
        top: 0,
        zIndex: level,
        willChange: 'transform',
        pointerEvents: onPress ? undefined : 'none',
      }}
    >
      {children}
    </div>
  );
};

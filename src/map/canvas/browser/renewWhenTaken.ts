import type { Map as MapLibre } from 'maplibre-gl';

/**
 * A browser draws only so many maps, and takes the oldest away when the traveller goes on and on from stop to ride. Such
 * a map needs to be made anew once it is looked at again.
 */
export const renewWhenTaken = (map: MapLibre, renew: () => void) => {
  const container = map.getContainer();
  let isTaken = false;
  map.on('webglcontextlost', () => {
    isTaken = true;
  });
  map.on('webglcontextrestored', () => {
    isTaken = false;
  });
  const observer = new ResizeObserver(() => {
    if (isTaken && container.clientWidth) renew();
  });
  observer.observe(container);
  return () => observer.disconnect();
};

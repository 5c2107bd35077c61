import type { Map as MapLibre } from 'maplibre-gl';

/**
 * Browsers limit the number of WebGL contexts and take away the oldest. Such a map is created again when its screen
 * is visible again.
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
  const observer = new IntersectionObserver(views => {
    if (isTaken && views.at(-1)?.isIntersecting) renew();
  });
  observer.observe(container);
  return () => observer.disconnect();
};

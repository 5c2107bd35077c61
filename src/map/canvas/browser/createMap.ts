import type { Map as MapLibre, StyleSpecification } from 'maplibre-gl';
import { t } from '@/utils/translate';
import type { Bounds } from '../camera';
import { MAX_ZOOM, MIN_ZOOM } from '../canvasTypes';
import { loadLibrary } from './library';
import { refetchWhenBack } from './refetch';

interface Beginning {
  container: HTMLElement;
  style: StyleSpecification;
  bounds: Bounds;
}

/** Resolves when the map is ready for drawing. Rejects without WebGL, or if the library can't be loaded. */
export const createMap = async ({ container, style, bounds }: Beginning): Promise<MapLibre> => {
  const { Map } = await loadLibrary();
  const map = new Map({
    container,
    style,
    bounds,
    minZoom: MIN_ZOOM,
    maxZoom: MAX_ZOOM,
    attributionControl: false,
    renderWorldCopies: false,
    validateStyle: false,
    boxZoom: false,
    dragRotate: false,
    pitchWithRotate: false,
    touchPitch: false,
    fadeDuration: 150,
    locale: { 'Map.Title': t('change_stop_location_map_title') },
  });
  map.touchZoomRotate.disableRotation();
  map.keyboard.disableRotation();
  // The Tab key goes straight to the stops on the map, from which the other keys move it, too.
  map.getCanvas().tabIndex = -1;
  map.once('remove', refetchWhenBack(map));
  await map.once('style.load');
  return map;
};

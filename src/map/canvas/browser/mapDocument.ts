import type { FeatureCollection } from 'geojson';
import type { StyleSpecification } from 'maplibre-gl';
import { MAP_ADDRESS } from '@/config/buildConfig';
import { drawingLayers } from '../style/drawingLayers';
import { buildingLayer, buildingsOf, groundStyle } from '../style/groundStyle';
import { TOWN_NAMES, type MapLanguage } from '../style/names';
import type { MapPalette } from '../style/palette';
import { LOWEST_ROAD } from '../style/roads';

interface Contents {
  palette: MapPalette;
  language: MapLanguage;
  drawings: FeatureCollection;
  hasBuildings: boolean;
}

/** The complete style document; the library compares it with the last one and applies the changes. */
export const mapDocument = ({ palette, language, drawings, hasBuildings }: Contents): StyleSpecification => {
  const { sources, layers, ...ground } = groundStyle(MAP_ADDRESS, palette, language);
  const buildings = hasBuildings && {
    buildings: { type: 'geojson', data: buildingsOf(MAP_ADDRESS), tolerance: 0.2 } as const,
  };
  const placeOf = (layer: string) => layers.findIndex(({ id }) => id === layer);
  const [lowestRoad, townNames] = [placeOf(LOWEST_ROAD), placeOf(TOWN_NAMES)];
  return {
    ...ground,
    sources: { ...sources, ...buildings, drawings: { type: 'geojson', data: drawings, tolerance: 0.2 } },
    layers: [
      ...layers.slice(0, lowestRoad),
      ...(hasBuildings ? [buildingLayer(palette)] : []),
      ...layers.slice(lowestRoad, townNames),
      ...drawingLayers(palette),
      ...layers.slice(townNames),
    ],
  };
};

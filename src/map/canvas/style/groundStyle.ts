import type { LayerSpecification, StyleSpecification } from 'maplibre-gl';
import { growing, isKind, steady } from './expressions';
import { nameLayers, type MapLanguage } from './names';
import type { MapPalette } from './palette';
import { railLayers, roadLayers } from './roads';

/** Buildings are most of the map's data, so they are only loaded from this zoom level on. */
export const BUILDINGS_FROM_ZOOM = 14.5;

export const buildingsOf = (origin: string) => `${origin}/map/buildings.json`;

export const buildingLayer = ({ building, wall }: MapPalette) =>
  ({
    id: 'buildings',
    type: 'fill',
    source: 'buildings',
    minzoom: BUILDINGS_FROM_ZOOM,
    paint: {
      'fill-color': building,
      'fill-outline-color': wall,
      'fill-opacity': steady([
        [BUILDINGS_FROM_ZOOM, 0],
        [BUILDINGS_FROM_ZOOM + 0.7, 1],
      ]),
    },
  }) satisfies LayerSpecification;

const areas = ['town', 'works', 'wood', 'park', 'square', 'water'] as const;

const areaLayer = (kind: (typeof areas)[number], palette: MapPalette): LayerSpecification => ({
  id: kind,
  type: 'fill',
  source: 'ground',
  filter: isKind(kind),
  paint: { 'fill-color': palette[kind] },
});

const riverLayer = ({ water }: MapPalette): LayerSpecification => ({
  id: 'rivers',
  type: 'line',
  source: 'ground',
  filter: isKind('river'),
  paint: {
    'line-color': water,
    'line-width': growing([
      [7, 1],
      [12, 4],
      [16, 30],
    ]),
  },
});

/** The style document of the base map. */
export const groundStyle = (
  origin: string,
  palette: MapPalette,
  language: MapLanguage,
): StyleSpecification => ({
  version: 8,
  sources: { ground: { type: 'geojson', data: `${origin}/map/base.json`, tolerance: 0.2 } },
  layers: [
    { id: 'land', type: 'background', paint: { 'background-color': palette.land } },
    ...areas.map(kind => areaLayer(kind, palette)),
    riverLayer(palette),
    ...roadLayers(palette),
    ...railLayers(palette),
    ...nameLayers(palette, language),
  ],
});

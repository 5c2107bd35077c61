import type { ExpressionSpecification, LayerSpecification } from 'maplibre-gl';
import { growing, isKind, isRoad, type Steps } from './expressions';
import type { MapPalette } from './palette';

interface Road {
  id: string;
  classes: string[];
  color: keyof MapPalette;
  from: number;
  width: Steps;
}

// prettier-ignore
const widths = {
  path: [[14, 0.8], [18, 10], [20, 36]],
  street: [[12, 0.3], [14, 1.8], [16, 7], [18, 24], [20, 90]],
  main: [[8, 0.5], [12, 2], [14, 4.5], [16, 12], [18, 40], [20, 150]],
  boulevard: [[10, 0.8], [12, 2.8], [14, 6], [16, 17], [18, 60], [20, 220]],
  motorway: [[6, 0.8], [10, 2.2], [14, 9], [18, 60]],
  rail: [[7, 0.4], [12, 1.2], [18, 6]],
  sleeper: [[14, 0.8], [18, 4]],
} satisfies Record<string, Steps>;

/** From the least to the most important, which is drawn on top. */
const roads: Road[] = [
  { id: 'paths', classes: ['path'], color: 'path', from: 14.5, width: widths.path },
  { id: 'streets', classes: ['street', 'lane', 'quay'], color: 'street', from: 12, width: widths.street },
  { id: 'main-streets', classes: ['main'], color: 'mainStreet', from: 8, width: widths.main },
  { id: 'boulevards', classes: ['boulevard'], color: 'boulevard', from: 10, width: widths.boulevard },
  { id: 'motorways', classes: ['motorway'], color: 'motorway', from: 5, width: widths.motorway },
];

/** The lowest layer of the streets; buildings are drawn below it. */
export const LOWEST_ROAD = 'paths-edge';

const EDGES_FROM_ZOOM = 13;

const roadLayer = (
  { id, from, classes }: Pick<Road, 'id' | 'from' | 'classes'>,
  color: string | ExpressionSpecification,
  width: Steps,
): LayerSpecification => ({
  id,
  type: 'line',
  source: 'ground',
  minzoom: from,
  filter: isRoad(...classes),
  layout: { 'line-cap': 'round', 'line-join': 'round' },
  paint: { 'line-color': color, 'line-width': growing(width) },
});

export const roadLayers = (palette: MapPalette): LayerSpecification[] => [
  ...roads.map(({ id, classes, from, width }) =>
    roadLayer(
      { id: `${id}-edge`, classes, from: Math.max(from, EDGES_FROM_ZOOM) },
      palette.edge,
      width.map(([zoom, size]) => [zoom, size * 1.08 + 1.2]),
    ),
  ),
  ...roads.map(road => {
    const color = palette[road.color];
    // A thin street without an edge needs a darker colour than the land around it.
    const far = road.id === 'motorways' ? color : palette.farStreet;
    return roadLayer(
      road,
      ['interpolate', ['linear'], ['zoom'], EDGES_FROM_ZOOM - 0.2, far, EDGES_FROM_ZOOM, color],
      road.width,
    );
  }),
];

export const railLayers = ({ rail, town }: MapPalette): LayerSpecification[] => {
  const line = { type: 'line', source: 'ground', filter: isKind('rail') } as const;
  return [
    { ...line, id: 'rail', paint: { 'line-color': rail, 'line-width': growing(widths.rail) } },
    {
      ...line,
      id: 'sleepers',
      minzoom: 14,
      paint: { 'line-color': town, 'line-dasharray': [3, 3], 'line-width': growing(widths.sleeper) },
    },
  ];
};

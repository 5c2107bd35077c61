import type { ExpressionSpecification, LayerSpecification } from 'maplibre-gl';
import { growing, isKind, isRoad } from './expressions';
import type { MapPalette } from './palette';

/** The lowest of the layers above a line's course, so that names of towns stay readable. */
export const TOWN_NAMES = 'place-names';

/** The base map has no English names. */
export type MapLanguage = 'nl' | 'fr';

interface Names {
  id: string;
  of: ExpressionSpecification;
  from?: number;
  to?: number;
  size: ExpressionSpecification | number;
  color: keyof MapPalette;
  alongLine?: boolean;
}

const streetSize = growing([
  [13, 10.5],
  [18, 15],
]);
const placeSize: ExpressionSpecification = ['match', ['get', 'class'], 'city', 17, 'town', 13, 11.5];
/** Names of cities are below the centre, where stops and the traveller's position would cover it. */
const nameOffset: ExpressionSpecification = [
  'match',
  ['get', 'class'],
  'city',
  ['literal', [0, 2.1]],
  ['literal', [0, 0]],
];
const isSmallStreet = isRoad('street', 'lane', 'quay', 'path');

// prettier-ignore
const names: Names[] = [
  { id: 'street-names', of: isSmallStreet, from: 15.5, size: streetSize, color: 'ink', alongLine: true },
  { id: 'main-names', of: isRoad('main', 'boulevard'), from: 13.5, size: streetSize, color: 'ink', alongLine: true },
  { id: 'river-names', of: isKind('river'), from: 11, size: 12, color: 'waterInk', alongLine: true },
  { id: 'green-names', of: isKind('park', 'wood'), from: 14, size: 12, color: 'greenInk' },
  { id: TOWN_NAMES, of: isKind('place'), to: 12.8, size: placeSize, color: 'placeInk' },
];

/** Later names have priority where two overlap. */
export const nameLayers = (palette: MapPalette, language: MapLanguage): LayerSpecification[] =>
  names.map(({ id, of, from = 0, to = 24, size, color, alongLine }) => ({
    id,
    type: 'symbol',
    source: 'ground',
    minzoom: from,
    maxzoom: to,
    filter: ['all', of, ['has', language]],
    layout: {
      'text-field': ['get', language],
      'text-font': ['OpenSans-SemiBold'],
      'text-size': size,
      ...(id === TOWN_NAMES && { 'text-offset': nameOffset }),
      'symbol-placement': alongLine ? 'line' : 'point',
      'symbol-spacing': 400,
      'symbol-sort-key': ['match', ['get', 'class'], 'city', 0, 'town', 1, 2],
    },
    paint: { 'text-color': palette[color], 'text-halo-color': palette.halo, 'text-halo-width': 1.5 },
  }));

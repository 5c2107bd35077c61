import type { ExpressionSpecification, LayerSpecification, LineLayerSpecification } from 'maplibre-gl';
import { steady } from './expressions';
import type { MapPalette } from './palette';

const is = (kind: string, ...further: ExpressionSpecification[]): ExpressionSpecification => [
  'all',
  ['==', ['get', 'kind'], kind],
  ...further,
];

const width = steady([
  [8, 2.5],
  [12, 4],
  [15, 6],
  [18, 9],
]);
const casingWidth = steady([
  [8, 4],
  [12, 6.5],
  [15, 9],
  [18, 12.5],
]);
const round: LineLayerSpecification['layout'] = {
  'line-cap': 'round',
  'line-join': 'round',
  'line-sort-key': ['get', 'order'],
};

/** The style of circles, lines and their points, which are all in the source "drawings". */
export const drawingLayers = (palette: MapPalette): LayerSpecification[] => {
  const source = 'drawings';
  const solid = is('cord', ['!', ['get', 'dotted']]);
  const dotted = is('cord', ['get', 'dotted']);
  const isAlert: ExpressionSpecification = ['get', 'alert'];
  return [
    {
      id: 'circles',
      type: 'fill',
      source,
      filter: is('circle'),
      paint: { 'fill-color': palette.circle, 'fill-opacity': 0.07 },
    },
    {
      id: 'circle-edges',
      type: 'line',
      source,
      filter: is('circle'),
      paint: { 'line-color': palette.circle, 'line-opacity': 0.55, 'line-width': 1.5 },
    },
    {
      id: 'dotted-cords',
      type: 'line',
      source,
      filter: dotted,
      layout: round,
      paint: { 'line-color': ['get', 'color'], 'line-width': width, 'line-dasharray': [0.01, 1.8] },
    },
    {
      id: 'cord-edges',
      type: 'line',
      source,
      filter: solid,
      layout: round,
      paint: { 'line-color': palette.cordCasing, 'line-width': casingWidth },
    },
    {
      id: 'cords',
      type: 'line',
      source,
      filter: solid,
      layout: round,
      paint: { 'line-color': ['get', 'color'], 'line-width': width },
    },
    {
      id: 'directions',
      type: 'symbol',
      source,
      minzoom: 12,
      filter: is('cord', ['get', 'arrows']),
      layout: {
        'symbol-placement': 'line',
        'symbol-spacing': 70,
        'text-field': '›',
        'text-font': ['OpenSans-SemiBold'],
        'text-size': steady([
          [12, 10],
          [15, 14],
          [18, 19],
        ]),
        // Centres the visible sign on the line, not the box of its letter.
        'text-offset': [0, -0.12],
        'text-keep-upright': false,
        'text-allow-overlap': true,
        // Keeps street names away from the line's course.
        'text-padding': 8,
      },
      paint: { 'text-color': '#ffffff' },
    },
    {
      id: 'pearls',
      type: 'circle',
      source,
      filter: is('pearl'),
      layout: { 'circle-sort-key': ['get', 'order'] },
      paint: {
        'circle-color': ['case', isAlert, palette.alert, palette.pearl],
        'circle-radius': steady([
          [9, 1.2],
          [12, 3],
          [15, 4.5],
          [18, 7],
        ]),
        'circle-stroke-color': ['case', isAlert, '#ffffff', ['get', 'color']],
        'circle-stroke-width': steady([
          [9, 0.8],
          [12, 1.8],
          [15, 2.5],
        ]),
      },
    },
    {
      id: 'alerts',
      type: 'symbol',
      source,
      minzoom: 13,
      filter: is('pearl', isAlert),
      layout: {
        'text-field': '!',
        'text-font': ['OpenSans-SemiBold'],
        'text-size': steady([
          [13, 7],
          [15, 9],
          [18, 13],
        ]),
        'text-allow-overlap': true,
        'text-ignore-placement': true,
      },
      paint: { 'text-color': '#ffffff' },
    },
  ];
};

import type { ExpressionSpecification } from 'maplibre-gl';

export type Steps = readonly (readonly [zoom: number, value: number])[];

/** Grows exponentially with the zoom level, like objects on the ground. */
export const growing = (steps: Steps): ExpressionSpecification =>
  ['interpolate', ['exponential', 1.6], ['zoom'], ...steps.flat()] as ExpressionSpecification;

export const steady = (steps: Steps): ExpressionSpecification =>
  ['interpolate', ['linear'], ['zoom'], ...steps.flat()] as ExpressionSpecification;

export const isKind = (...kinds: string[]): ExpressionSpecification => [
  'in',
  ['get', 'kind'],
  ['literal', kinds],
];

export const isRoad = (...classes: string[]): ExpressionSpecification => [
  'all',
  isKind('road'),
  ['in', ['get', 'class'], ['literal', classes]],
];

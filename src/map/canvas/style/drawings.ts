import type { Feature, FeatureCollection } from 'geojson';
import type { MapCoordinate, MapDistanceCircles, PearlCord } from '../types';

const METRES_PER_DEGREE = 111_320;
const CORNERS = 96;

const pointOf = ({ latitude, longitude }: MapCoordinate) => [longitude, latitude];

/** A polygon, so that its radius in metres is correct at every zoom level. */
const circleAround = ({ latitude, longitude }: MapCoordinate, radius: number) => {
  const up = radius / METRES_PER_DEGREE;
  const aside = up / Math.cos((latitude * Math.PI) / 180);
  return Array.from({ length: CORNERS + 1 }, (_, corner) => {
    const angle = ((corner % CORNERS) / CORNERS) * 2 * Math.PI;
    return [longitude + aside * Math.sin(angle), latitude + up * Math.cos(angle)];
  });
};

const drawCircles = (
  { shortDistanceRadius, longDistanceRadius }: MapDistanceCircles,
  centre: MapCoordinate,
): Feature[] =>
  [longDistanceRadius, shortDistanceRadius].map(radius => ({
    type: 'Feature',
    properties: { kind: 'circle' },
    geometry: { type: 'Polygon', coordinates: [circleAround(centre, radius)] },
  }));

const drawCord = (cord: PearlCord, order: number): Feature[] => [
  {
    type: 'Feature',
    properties: {
      kind: 'cord',
      color: cord.tintColor,
      dotted: Boolean(cord.dotted),
      arrows: Boolean(cord.directionArrows),
      order,
    },
    geometry: { type: 'LineString', coordinates: cord.coordinates.map(pointOf) },
  },
  ...cord.markers.map(({ coordinate, visual }): Feature => ({
    type: 'Feature',
    properties: { kind: 'pearl', color: cord.tintColor, alert: visual === 'ALERT', order },
    geometry: { type: 'Point', coordinates: pointOf(coordinate) },
  })),
];

/** Converts circles and lines to GeoJSON. */
export const drawOnMap = (
  cords: PearlCord[],
  circles?: MapDistanceCircles,
  centre?: MapCoordinate,
): FeatureCollection => ({
  type: 'FeatureCollection',
  features: [
    ...(circles && centre ? drawCircles(circles, centre) : []),
    ...cords.filter(({ coordinates }) => coordinates.length > 1).flatMap(drawCord),
  ],
});

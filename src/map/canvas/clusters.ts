import type { MapCoordinate, MapMarker } from './types';

interface Cluster {
  /** The same for the same set of markers. */
  key: string;
  coordinate: MapCoordinate;
  markers: [MapMarker, ...MapMarker[]];
}

/** Markers within this distance, in points, are joined. */
const REACH = 44;
const FREE_FROM_ZOOM = 16;

/** In points on a world map of this zoom level, so that it doesn't change when the map is moved. */
const positionOf = ({ latitude, longitude }: MapCoordinate, zoom: number) => {
  const world = 512 * 2 ** zoom;
  const sine = Math.sin((latitude * Math.PI) / 180);
  return {
    x: (longitude / 360 + 0.5) * world,
    y: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * world,
  };
};

/** At the position of its first stop: the centre of all could overlap another cluster. */
const clusterOf = (markers: [MapMarker, ...MapMarker[]]): Cluster => ({
  key: markers.map(({ id }) => id).join(),
  coordinate: markers[0].coordinate,
  markers,
});

/** Joins markers that would overlap at this zoom level. Single markers become clusters of one. */
export const clusterMarkers = (markers: MapMarker[], zoom: number): Cluster[] => {
  if (zoom >= FREE_FROM_ZOOM) return markers.map(marker => clusterOf([marker]));
  const groups: { x: number; y: number; markers: Cluster['markers'] }[] = [];
  const cells = new Map<string, typeof groups>();
  const cellOf = (x: number, y: number) => `${x} ${y}`;

  for (const marker of markers) {
    const { x, y } = positionOf(marker.coordinate, zoom);
    const [column, row] = [Math.floor(x / REACH), Math.floor(y / REACH)];
    const near = [-1, 0, 1].flatMap(right =>
      [-1, 0, 1].flatMap(down => cells.get(cellOf(column + right, row + down)) ?? []),
    );
    const group = near.find(other => Math.hypot(other.x - x, other.y - y) < REACH);
    if (group) {
      group.markers.push(marker);
      continue;
    }
    const founded: (typeof groups)[number] = { x, y, markers: [marker] };
    groups.push(founded);
    const key = cellOf(column, row);
    cells.set(key, [...(cells.get(key) ?? []), founded]);
  }
  return groups.map(group => clusterOf(group.markers));
};

import { clampPadding, moveToShow } from './camera';
import { clusterMarkers } from './clusters';
import { placeBetween } from './pins/glide';
import { drawOnMap } from './style/drawings';
import type { MapMarker } from './types';

const stop = (id: string, latitude: number, longitude: number): MapMarker => ({
  id,
  coordinate: { latitude, longitude },
  state: 'INACTIVE',
});

/** In metres, between two [longitude, latitude] near Brussels. */
const distance = ([x1, y1]: number[], [x2, y2]: number[]) =>
  Math.hypot((x2! - x1!) * Math.cos((50.85 * Math.PI) / 180), y2! - y1!) * 111_320;

it.each`
  padding                                         | clamped
  ${{ top: 32, bottom: 32, left: 32, right: 32 }} | ${{ top: 32, bottom: 32, left: 32, right: 32 }}
  ${{ top: 0, bottom: 600, left: 0, right: 0 }}   | ${{ top: 0, bottom: 300, left: 0, right: 0 }}
  ${{ top: 300, bottom: 300, left: 0, right: 8 }} | ${{ top: 150, bottom: 150, left: 0, right: 8 }}
`('leaves a quarter of a view of 400 points free of padding $padding', ({ padding, clamped }) => {
  expect(clampPadding(padding, { width: 400, height: 400 })).toEqual(clamped);
});

it.each`
  where                | latitude | longitude | moved
  ${'in the middle'}   | ${50}    | ${4}      | ${undefined}
  ${'at the top'}      | ${50.9}  | ${4}      | ${[3, 49.4, 5, 51.4]}
  ${'in a low corner'} | ${49.1}  | ${4.9}    | ${[3.4, 49, 5.4, 51]}
`('moves as far as the callout of a stop $where needs', ({ latitude, longitude, moved }) => {
  const box = { top: 100, bottom: 0, left: 50, right: 50 };
  const bounds = moveToShow([3, 49, 5, 51], { width: 200, height: 400 }, { latitude, longitude }, box);
  expect(bounds).toEqual(moved?.map((side: number) => expect.closeTo(side, 8)));
});

describe('clusters', () => {
  const stops = Array.from({ length: 200 }, (_, index) =>
    stop(String(index), 50.85 + Math.sin(index * 7) * 0.03, 4.35 + Math.cos(index * 11) * 0.05),
  );

  it('hold every stop once, keep clear of each other and part as the map comes closer', () => {
    const far = clusterMarkers(stops, 12);
    const near = clusterMarkers(stops, 15);
    expect(
      far
        .flatMap(({ markers }) => markers)
        .map(({ id }) => id)
        .sort(),
    ).toEqual(stops.map(({ id }) => id).sort());
    expect(near.length).toBeGreaterThan(far.length);
    const points = far.map(({ coordinate }) => [coordinate.longitude, coordinate.latitude]);
    const metresPerPoint = (40_075_017 * Math.cos((50.85 * Math.PI) / 180)) / (512 * 2 ** 12);
    const gaps = points.flatMap((one, index) => points.slice(index + 1).map(other => distance(one, other)));
    expect(Math.min(...gaps) / metresPerPoint).toBeGreaterThan(43);
  });

  it('leave stops alone from near by, even neighbours', () => {
    const neighbours = [stop('a', 50.85, 4.35), stop('b', 50.85001, 4.35001)];
    expect(clusterMarkers(neighbours, 15)).toHaveLength(1);
    expect(clusterMarkers(neighbours, 16)).toHaveLength(2);
  });
});

it('draws circles of walking distance true to scale, and none without a centre', () => {
  const circles = { shortDistanceRadius: 330, longDistanceRadius: 660 };
  const centre = { latitude: 50.85, longitude: 4.35 };
  const radii = drawOnMap([], circles, centre).features.map(({ geometry }) => {
    const corners = geometry.type === 'Polygon' ? geometry.coordinates[0]! : [];
    return corners.map(corner => Math.round(distance([4.35, 50.85], corner)));
  });
  expect(radii.map(radius => [...new Set(radius)])).toEqual([[660], [330]]);
  expect(drawOnMap([], circles, undefined).features).toEqual([]);
});

it.each`
  from   | to     | halfway
  ${350} | ${30}  | ${390}
  ${30}  | ${350} | ${-10}
  ${90}  | ${180} | ${180}
`('turns a vehicle from $from to $to degrees the shorter way round', ({ from, to, halfway }) => {
  const here = { latitude: 50, longitude: 4 };
  const place = placeBetween({ ...here, heading: from }, { latitude: 52, longitude: 4, heading: to }, 0.5);
  expect(place).toEqual({ latitude: 51, longitude: 4, heading: halfway });
});

import { beside, round, toCoordinate, type Point } from '../world/geometry';
import { buildOn } from '../world/land/buildings';
import type { Way } from '../world/land/plane';
import { drawSurroundings } from '../world/land/surroundings';
import type { LocalName, World } from '../world';

type MapKind =
  'town' | 'works' | 'square' | 'park' | 'wood' | 'water' | 'river' | 'road' | 'rail' | 'building' | 'place';

/** A GeoJSON feature. `kind` and `class` decide its style; `nl` and `fr` are its names. */
export interface MapFeature {
  type: 'Feature';
  properties: { kind: MapKind; class?: string; nl?: string; fr?: string };
  geometry: { type: string; coordinates: unknown };
}

export interface BaseMap {
  type: 'FeatureCollection';
  features: MapFeature[];
}

/** Land, water, streets and places, without buildings. */
export const drawBaseMap = ({ land, districts }: World): BaseMap => {
  const around = drawSurroundings(land);
  const { plan, region, villages, plane } = land;
  const blocks = (use: MapKind) =>
    areas(
      use,
      districts.blocks.filter(block => block.use === use).map(({ ring }) => ring),
    );
  return {
    type: 'FeatureCollection',
    features: [
      areas('wood', around.woods),
      areas('town', [...around.towns.map(({ ring }) => ring), ...districts.quarters]),
      ...(['works', 'wood', 'park', 'square'] as const).map(blocks),
      ...plan.greens.map(({ kind, ring, name }) => areas(kind, [ring], name)),
      ...around.rivers.map(({ name, path }) => lines('river', [path], undefined, name)),
      lines('river', [region.river], undefined, { nl: 'Brelle', fr: 'Brelle' }),
      ...plan.water.map(({ name, path, width }) => areas('water', [ribbon(path, width)], name)),
      areas('water', plan.ponds),
      lines('rail', [
        ...around.rails,
        ...plane.ways.filter(({ kind }) => kind === 'rail').map(({ path }) => path),
      ]),
      ...around.motorways.map(({ name, path }) => lines('road', [path], 'motorway', { nl: name, fr: name })),
      lines('road', around.roads, 'main'),
      ...streetsOf([...plane.ways, ...districts.streets]),
      place(land.city.name, [0, 0], 'city'),
      ...around.towns.map(({ name, middle, isLarge }) => place(name, middle, isLarge ? 'town' : 'village')),
      ...villages.map(({ name, middle }) => place(name, middle, 'village')),
    ],
  };
};

/** Separate, since they are most of the data and only visible at high zoom levels. */
export const drawBuildings = ({ districts, seed }: World): BaseMap => {
  const squares = new Map<string, Point[][]>();
  for (const block of districts.blocks) {
    if (block.use !== 'built' && block.use !== 'works') continue;
    const [x, y] = block.ring[0]!;
    const key = `${Math.floor(x / 1000)} ${Math.floor(y / 1000)}`;
    const houses = squares.get(key) ?? [];
    houses.push(...buildOn(block, seed));
    squares.set(key, houses);
  }
  return {
    type: 'FeatureCollection',
    features: [...squares.values()].map(houses => areas('building', houses, undefined, 6)),
  };
};

/** A street's parts as one feature, so that its name is placed along the whole street. */
const streetsOf = (ways: Way[]): MapFeature[] => {
  const streets = new Map<string, Way[]>();
  for (const way of ways) {
    if (way.kind === 'rail' || way.kind === 'limit') continue;
    const key = `${way.kind} ${way.name.nl}`;
    streets.set(key, [...(streets.get(key) ?? []), way]);
  }
  return [...streets.values()].map(stretches => {
    const [{ kind, name }] = stretches as [Way];
    return lines(
      'road',
      stretches.map(({ path }) => path),
      kind,
      name,
    );
  });
};

const areas = (kind: MapKind, rings: (readonly Point[])[], name?: LocalName, decimals = 5): MapFeature => {
  const coordinates = rings.map(ring => [points([...ring, ring[0]!], decimals)]);
  return feature(kind, { type: 'MultiPolygon', coordinates }, undefined, name);
};

const lines = (kind: MapKind, paths: (readonly Point[])[], type?: string, name?: LocalName): MapFeature =>
  feature(kind, { type: 'MultiLineString', coordinates: paths.map(path => points(path, 5)) }, type, name);

const place = (name: LocalName, middle: Point, type: string): MapFeature =>
  feature('place', { type: 'Point', coordinates: points([middle], 5)[0] }, type, name);

const feature = (
  kind: MapKind,
  geometry: MapFeature['geometry'],
  type?: string,
  name?: LocalName,
): MapFeature => ({
  type: 'Feature',
  properties: { kind, class: type, ...(name?.nl ? name : {}) },
  geometry,
});

const points = (path: readonly Point[], decimals: number): number[][] =>
  path.map(point => {
    const { lt, ln } = toCoordinate(point);
    return [round(ln, decimals), round(lt, decimals)];
  });

const ribbon = (path: Point[], width: number): Point[] => [
  ...beside(path, width / 2),
  ...beside(path, -width / 2).toReversed(),
];

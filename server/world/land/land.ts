import { toCoordinate, type Point } from '../geometry';
import { createRandom } from '../random';
import type { Town } from '../types';
import { drawCity, type Plan } from './cityPlan';
import { createPlane, type Plane } from './plane';
import { drawRegion, type Region, type Village } from './regionPlan';

/** The terrain with its roads and the railway. */
export interface Land {
  seed: number;
  plan: Plan;
  region: Region;
  /** The main roads and the railway, connected at their crossings. */
  plane: Plane;
  city: Town;
  towns: Town[];
  villages: Village[];
}

/** In metres: roads from the centre start this far inside the ring road, so that they certainly meet it. */
const LOOSE_END = 170;

export const createLand = (seed: number): Land => {
  const random = createRandom(seed);
  const plan = drawCity(random);
  const roadOut = plan.ways.find(({ name }) => name.nl === 'Koningslaan')!.path.at(-1)!;
  const region = drawRegion(random, roadOut, plan.rail[0]!);
  const city = townOf({ nl: 'Lindevelde', fr: 'Lindevelle' }, '1900', [0, 0], true);
  return {
    seed,
    plan,
    region,
    plane: createPlane([...plan.ways, ...region.ways], LOOSE_END),
    city,
    towns: [
      city,
      ...region.villages.map(({ name, postalCode, middle }) => townOf(name, postalCode, middle, false)),
    ],
    villages: region.villages,
  };
};

const townOf = (name: Town['name'], postalCode: string, middle: Point, isCity: boolean): Town => ({
  name,
  postalCode,
  coordinate: toCoordinate(middle),
  isCity,
});

import { middleOf, toCoordinate } from './geometry';
import type { Districts } from './land/districts';
import type { Land } from './land/land';
import { villageAt } from './land/regionPlan';
import type { Street } from './types';

/** All named streets, with their parts combined. */
export const listStreets = (land: Land, districts: Districts): Street[] => {
  const streets = new Map<string, Street>();
  for (const { name, path } of [...land.plane.ways, ...districts.streets]) {
    if (!name.nl) continue;
    const village = villageAt(land.villages, middleOf(path));
    const town = land.towns.find(town => town.name.fr === village?.name.fr) ?? land.city;
    const key = `${name.nl} ${town.postalCode}`;
    const street = streets.get(key) ?? { name, town, paths: [] };
    street.paths.push(path.map(toCoordinate));
    streets.set(key, street);
  }
  return [...streets.values()];
};

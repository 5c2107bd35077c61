import type { Coordinate, Ride, VehiclePosition, World } from '../world';
import { distance, toPoint } from '../world/geometry';
import { fractionOf } from '../world/random';

export type BeaconHealth = 'sound' | 'silent' | 'frozen';

export interface BeaconVehicle {
  number: string;
  coordinate: Coordinate;
  health: BeaconHealth;
  /** Absent for a spare vehicle, which stands ready for a ride that never comes. */
  ride?: Ride;
}

/** A few beacons are broken: some send nothing, others the same frame for ever. */
const BROKEN = 0.05;
const SPARE = '1999';

/** Every vehicle with a beacon, where it is, and how its beacon does. */
export const createFleet = (world: World) => {
  const changed = new Map<string, { health: BeaconHealth; since: number }>();

  const healthOf = (number: string): BeaconHealth => {
    const known = changed.get(number);
    if (known) return known.health;
    const luck = fractionOf(Number(number), 15);
    return luck < BROKEN ? 'silent' : luck < 2 * BROKEN ? 'frozen' : 'sound';
  };
  const spare = (): BeaconVehicle => ({
    number: SPARE,
    coordinate: world.stops[0]!.coordinate,
    health: 'sound',
  });
  const vehicleAt = ({ vehicleNumber: number, coordinate, ride }: VehiclePosition): BeaconVehicle => ({
    number,
    coordinate,
    ride,
    health: healthOf(number),
  });

  return {
    find: (number: string): BeaconVehicle | undefined => {
      if (number === SPARE) return spare();
      const position = world.positionOf(number);
      return position && vehicleAt(position);
    },
    /** The nearest first; metros and trains of others have no beacons of ours. */
    around: (place: Coordinate, radius: number) => {
      const here = toPoint(place);
      const ours = world.vehiclesOnTheRoad().filter(({ ride }) => ride.line.operator === 'RAVELO');
      return [spare(), ...ours.map(vehicleAt)]
        .map(vehicle => ({ vehicle, metres: distance(here, toPoint(vehicle.coordinate)) }))
        .filter(({ metres }) => metres <= radius)
        .sort((one, other) => one.metres - other.metres);
    },
    /** The moment whose frame the vehicle sends: a frozen beacon tells of the past. */
    momentOf: ({ number, health, ride }: BeaconVehicle) =>
      health === 'frozen' ? (changed.get(number)?.since ?? ride?.start ?? 0) : world.clock.now(),
    /** Breaks or mends a beacon. */
    setHealth: (number: string, health: BeaconHealth) =>
      void changed.set(number, { health, since: world.clock.now() }),
    reset: () => changed.clear(),
  };
};

export type Fleet = ReturnType<typeof createFleet>;

import type { Coordinate, Ride, VehiclePosition, World } from '../world';
import { distance, toPoint } from '../world/geometry';
import { fractionOf } from '../world/random';

export type BeaconHealth = 'sound' | 'silent' | 'frozen';

export interface BeaconVehicle {
  number: string;
  coordinate: Coordinate;
  health: BeaconHealth;
  /** Undefined for spare vehicles, which have no ride. */
  ride?: Ride;
}

/** The part of the beacons that is faulty: some send nothing, others always the same frame. */
const BROKEN = 0.05;
const SPARE = '1999';

/** All vehicles with a beacon, with their positions and the state of their beacons. */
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
    /** Nearest first. Without metros and trains, which have no beacons. */
    around: (place: Coordinate, radius: number) => {
      const here = toPoint(place);
      const ours = world.vehiclesOnTheRoad().filter(({ ride }) => ride.line.operator === 'RAVELO');
      return [spare(), ...ours.map(vehicleAt)]
        .map(vehicle => ({ vehicle, metres: distance(here, toPoint(vehicle.coordinate)) }))
        .filter(({ metres }) => metres <= radius)
        .sort((one, other) => one.metres - other.metres);
    },
    /** The time for which the vehicle's frame is built: a frozen beacon sends outdated data. */
    momentOf: ({ number, health, ride }: BeaconVehicle) =>
      health === 'frozen' ? (changed.get(number)?.since ?? ride?.start ?? 0) : world.clock.now(),
    /** Breaks or repairs a beacon. */
    setHealth: (number: string, health: BeaconHealth) =>
      void changed.set(number, { health, since: world.clock.now() }),
    reset: () => changed.clear(),
  };
};

export type Fleet = ReturnType<typeof createFleet>;

import type { World } from '../world';
import { createFleet, type BeaconVehicle } from './fleet';

/** Vehicles with special properties, which the page `/phone` offers. */
export const vehicleExamplesIn = (world: World) => {
  const fleet = createFleet(world);
  const all = world.vehiclesOnTheRoad().flatMap(({ vehicleNumber }) => fleet.find(vehicleNumber) ?? []);
  const callsOf = ({ ride }: BeaconVehicle) => (ride ? world.callsOf(ride) : []);
  return {
    fiveDigits: all.find(({ number }) => number.length === 6),
    silentBeacon: all.find(({ health }) => health === 'silent'),
    frozenBeacon: all.find(({ health }) => health === 'frozen'),
    callsTwiceAtAStop: all.find(vehicle => callsOf(vehicle).some(({ visitNr }) => visitNr > 1)),
    nearItsLastStop: all.find(vehicle => callsOf(vehicle).at(-1)?.isHighlighted),
    withoutARide: fleet.find('1999'),
  };
};

import type { Clock } from '../clock';
import type { Interventions } from '../types';
import type { Incidents } from './incidents';
import type { Rides } from './rides';
import type { Vehicles } from './vehicles';

/** In seconds, between two rides of a vehicle. */
const TURN = 60;

interface Means {
  incidents: Incidents;
  rides: Rides;
  vehicles: Vehicles;
  clock: Clock;
}

export const createInterventions = ({ incidents, rides, vehicles, clock }: Means): Interventions => {
  const interventions: Interventions = {
    cancelRide(rideId) {
      incidents.cancelled.add(rideId);
      rides.forget();
    },
    delayRide(rideId, seconds) {
      const journey = rides.find(rideId);
      if (!journey) return;
      const following = rides.ofVehicle(journey.ride.vehicleNumber, journey.day);
      let push = seconds;
      for (const { ride, run } of following.slice(following.indexOf(journey))) {
        incidents.delays.set(ride.id, (incidents.delays.get(ride.id) ?? 0) + push);
        push = Math.max(0, push - Math.max(0, run.rest - TURN));
        if (!push) break;
      }
      rides.forget();
    },
    moveVehicle(vehicleNumber, stopId) {
      const journey = vehicles.journeyOf(vehicleNumber, clock.now());
      const index = journey?.ride.line.stopIds.indexOf(stopId) ?? -1;
      if (!journey || index < 0) return false;
      const { progress, momentOf, ride } = journey;
      const middle = (progress.arrivals[index]! + progress.departures[index]!) / 2;
      interventions.delayRide(ride.id, Math.round((clock.now() - momentOf(middle)) / 1000));
      return true;
    },
    silenceVehicle: vehicleNumber => void incidents.silent.set(vehicleNumber, clock.now()),
    reset() {
      incidents.cancelled.clear();
      incidents.delays.clear();
      incidents.silent.clear();
      rides.forget();
    },
  };
  return interventions;
};

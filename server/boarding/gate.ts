import { randomBytes } from 'node:crypto';
import type { BoardingEventInput, TravelState } from '@/backend/graphqlOperations';
import type { Account } from '../accounts';
import type { Records } from '../graphql/records';
import { refuse } from '../graphql/errors';
import { isRepeatedRequest } from '../repeatedRequest';
import type { Ride, World } from '../world';
import { MINUTE } from '../world/time';
import type { Boarding, Sent } from './types';

/** When the app repeats a boarding after a lost answer, it must not count twice. */
const REPEATED_WITHIN = 5 * MINUTE;
/** The minimum duration of a boarding, the same as for a ticket for one ride. */
const MIN_DURATION = 60 * MINUTE;
/** Time to leave the vehicle at its last stop, during which the code must still be valid. */
const AFTER_ARRIVAL = 15 * MINUTE;

const isSame = (one: Sent, other: Sent) =>
  one.boardingType === other.boardingType &&
  one.vehicleNumber === other.vehicleNumber &&
  one.tripId === other.tripId &&
  one.stopId === other.stopId;

const arrivalOf = (world: World, ride: Ride) => {
  const { planned, realtime } = world.callsOf(ride).at(-1)!;
  return (realtime ?? planned).arrival;
};

const rideIn = (world: World, { tripId, vehicleNumber }: BoardingEventInput) =>
  (tripId ? world.ride(tripId) : undefined) ??
  (vehicleNumber ? world.rideOfVehicle(vehicleNumber) : undefined);

/** All digital boardings and their ends; only the server ends a boarding. */
export const createGate = (world: World, mayBoard: (account: Account) => boolean) => {
  const { clock } = world;

  const endOf = ({ at, rideId }: Boarding) => {
    const ride = rideId ? world.ride(rideId) : undefined;
    return Math.max(at + MIN_DURATION, ride ? arrivalOf(world, ride) + AFTER_ARRIVAL : 0);
  };
  const boardingOf = ({ boarding }: Account) =>
    boarding && clock.now() < endOf(boarding) ? boarding : undefined;

  const contextOf = ({ rideId, vehicleNumber, stopId }: Boarding, records: Records) => {
    const ride = rideId ? world.ride(rideId) : undefined;
    const stop = stopId ? world.stop(stopId) : undefined;
    return {
      line: ride && records.rideLine(ride),
      boardingStop: stop && records.stop(stop),
      vehicleNumber,
      tripId: rideId,
      tripFinished: Boolean(ride && arrivalOf(world, ride) <= clock.now()),
    };
  };

  return {
    stateOf(account: Account, records: Records): TravelState {
      const boarding = boardingOf(account);
      const linkedPivexCardNumber = account.boardingCard;
      const isTravelAllowed = mayBoard(account);
      if (!boarding) return { isTravelling: false, isTravelAllowed, linkedPivexCardNumber };
      return {
        isTravelling: true,
        isTravelAllowed,
        linkedPivexCardNumber,
        boardingTimestamp: new Date(boarding.at).toISOString(),
        activeUntil: new Date(endOf(boarding)).toISOString(),
        qrCode: boarding.code,
        context: contextOf(boarding, records),
      };
    },

    board(account: Account, input: BoardingEventInput) {
      if (!account.boardingCard || account.boardingCard !== input.cardNumber)
        throw refuse('This card is not the one for digital boarding.', { code: 'CARD_NOT_LINKED' });
      if (!mayBoard(account)) throw refuse('No travel pass is in force.', { code: 'TRAVEL_NOT_ALLOWED' });
      const now = clock.now();
      const { boardingType, vehicleNumber, tripId, stopId } = input;
      const sent = { boardingType, vehicleNumber, tripId, stopId, at: now };
      const current = boardingOf(account);
      if (current && isRepeatedRequest(clock, current.sent.at, REPEATED_WITHIN) && isSame(current.sent, sent))
        return;

      const ride = rideIn(world, input);
      // A revision only changes the vehicle: time, stop and code of the boarding stay.
      const began = boardingType === 'REVISION' ? current : undefined;
      account.boarding = {
        at: began?.at ?? now,
        code: began?.code ?? `RVL1.${randomBytes(24).toString('base64url')}`,
        rideId: ride?.id,
        vehicleNumber: vehicleNumber ?? undefined,
        stopId: stopId ?? began?.stopId,
        sent,
      };
    },

    leave(account: Account) {
      account.boarding = undefined;
    },
  };
};

export type Gate = ReturnType<typeof createGate>;

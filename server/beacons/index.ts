import type { FastifyInstance } from 'fastify';
import type { Company } from '../company';
import { textIn } from '../request';
import type { Coordinate, World } from '../world';
import type { BeaconVehicle } from './fleet';
import { createFrames } from './frames';

/** In metres. Real beacons reach less far, but then most phones of a small town would hear nothing. */
const RANGE = 500;
const EVERY = 1000;
/** A clock that runs fast makes frames come faster, up to this: a vehicle that is heard too seldom counts as gone. */
const FASTEST = 100;

interface Heard {
  vehicle: BeaconVehicle;
  rssi: number;
}

/** A phone that does not say where it is stands in the middle of the town. */
const placeIn = (query: unknown, world: World): Coordinate => {
  const [lt, ln] = [Number(textIn(query, 'lt')), Number(textIn(query, 'ln'))];
  return lt && ln ? { lt, ln } : world.stops[0]!.coordinate;
};

const strengthAt = (metres: number) => Math.round(-44 - 20 * Math.log10(Math.max(2, metres)));
/** Strengths for vehicles that were named, the nearest first. */
const strengthOf = (place: number) => -60 - 10 * place;
/** No radio is steady. */
const waver = (order: number) => ((order * 7) % 5) - 2;

/**
 * `GET /beacons?lt=&ln=` or `?vehicles=2101,2102`: the air around a phone that has no radio of its own. The vehicles send
 * their frames about once a second, enciphered as on the road.
 */
export const serveBeacons = async (app: FastifyInstance, { world, fleet }: Company) => {
  const frameOf = createFrames(world);
  let order = 0;

  const hear = (numbers: string[] | undefined, place: Coordinate): Heard[] => {
    if (!numbers) {
      return fleet.around(place, RANGE).map(({ vehicle, metres }) => ({ vehicle, rssi: strengthAt(metres) }));
    }
    return numbers.flatMap((number, index) => {
      const vehicle = fleet.find(number);
      return vehicle ? { vehicle, rssi: strengthOf(index) } : [];
    });
  };

  app.get('/beacons', async ({ query }, reply) => {
    const place = placeIn(query, world);
    // None in range is a choice, too.
    const isChosen = typeof (query as { vehicles?: unknown }).vehicles === 'string';
    const vehicles = isChosen ? textIn(query, 'vehicles').split(',') : undefined;
    reply.hijack();
    const stream = reply.raw;
    stream.writeHead(200, { 'content-type': 'text/event-stream' });

    let timer: ReturnType<typeof setTimeout>;
    const send = () => {
      order += 1;
      for (const { vehicle, rssi } of hear(vehicles, place)) {
        const { number, ride, health } = vehicle;
        if (health === 'silent') continue;
        const isFrozen = health === 'frozen';
        const message = frameOf(number, ride, fleet.momentOf(vehicle), isFrozen ? 0 : order);
        stream.write(`data: ${JSON.stringify({ message, rssi: rssi + waver(order + Number(number)) })}\n\n`);
      }
      timer = setTimeout(send, Math.max(FASTEST, EVERY / Math.max(1, world.clock.rate()))).unref();
    };
    stream.on('close', () => clearTimeout(timer));
    stream.write(': on the air\n\n');
    send();
  });

  /** For the page around the simulated phone: what drives nearby, and what is odd about it. */
  app.get('/beacons/around', async ({ query }) =>
    fleet
      .around(placeIn(query, world), RANGE)
      .map(({ vehicle: { number, coordinate, health, ride }, metres }) => ({
        number,
        coordinate,
        health,
        metres: Math.round(metres),
        line: ride?.line.numberPublic,
        destination: ride?.line.destination.nl,
      })),
  );
};

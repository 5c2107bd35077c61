import type { FastifyInstance } from 'fastify';
import type { Company } from '../company';
import { textIn } from '../request';
import type { Coordinate, World } from '../world';
import type { BeaconVehicle } from './fleet';
import { createFrames } from './frames';

/** In metres. More than real beacons, so that phones in the small town receive some. */
const RANGE = 500;
const EVERY = 1000;
/**
 * The minimum interval, in milliseconds. If the clock runs faster, frames are sent more often, since vehicles would
 * otherwise count as gone.
 */
const FASTEST = 100;

interface Heard {
  vehicle: BeaconVehicle;
  rssi: number;
}

/** Without a position, the phone is in the centre of the town. */
const placeIn = (query: unknown, world: World): Coordinate => {
  const [lt, ln] = [Number(textIn(query, 'lt')), Number(textIn(query, 'ln'))];
  return lt && ln ? { lt, ln } : world.stops[0]!.coordinate;
};

const strengthAt = (metres: number) => Math.round(-44 - 20 * Math.log10(Math.max(2, metres)));
/** The signal strength of selected vehicles, nearest first. */
const strengthOf = (place: number) => -60 - 10 * place;
/** Small variations of the signal strength. */
const waver = (order: number) => ((order * 7) % 5) - 2;

/**
 * `GET /beacons?lt=&ln=` or `?vehicles=2101,2102`: an event stream with the encrypted frames of vehicles in range,
 * about one per second. For browsers, which can't receive Bluetooth.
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
    // An empty list means that no vehicle is in range.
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

  /** For the page `/phone`: the vehicles nearby and their special properties. */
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

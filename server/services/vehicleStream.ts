import type { FastifyInstance } from 'fastify';
import { jwtVerify } from 'jose';
import type { Company } from '../company';
import { textIn } from '../request';
import type { VehiclePosition } from '../world';

const EVERY = 2000;
/** The stream ends after this number of messages, like real ones; the app then reconnects. */
const MESSAGES_PER_STREAM = 120;

const messageOf = ({ coordinate, heading, ride, lastStopId, timestamp }: VehiclePosition) =>
  `data: ${JSON.stringify({ ...coordinate, heading, tripId: ride.id, lastStopId, timestamp })}\n\n`;

/** `GET /vehicle/{number}?token=`: the vehicle's position, every two seconds. */
export const serveVehicleStream = async (app: FastifyInstance, { world, configuration }: Company) => {
  // The key is used as text, not decoded from Base64.
  const key = new TextEncoder().encode(configuration.streamKey);

  const mayFollow = async (token: string) => {
    try {
      const { payload } = await jwtVerify(token, key, { algorithms: ['HS256'], currentDate: new Date(0) });
      // The app's tokens have the expiry in milliseconds, which the library can't check.
      return typeof payload.exp === 'number' && payload.exp > world.clock.now();
    } catch {
      return false;
    }
  };

  app.get<{ Params: { number: string } }>('/vehicle/:number', async (request, reply) => {
    const { number } = request.params;
    if (!(await mayFollow(textIn(request.query, 'token')))) {
      return reply.code(401).send({ error: 'The token is missing, forged or expired' });
    }
    if (!world.rideOfVehicle(number))
      return reply.code(404).send({ error: 'No such vehicle is on the road' });

    reply.hijack();
    const stream = reply.raw;
    stream.writeHead(200, {
      'content-type': 'text/event-stream',
      'x-accel-buffering': 'no',
    });
    let told = 0;
    const tell = () => {
      const position = world.positionOf(number);
      stream.write(position ? messageOf(position) : ': no position\n\n');
      told += 1;
      if (told === MESSAGES_PER_STREAM) stream.end();
    };
    const ticking = setInterval(tell, EVERY).unref();
    stream.on('close', () => clearInterval(ticking));
    tell();
  });
};

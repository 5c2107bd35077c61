import type { FastifyInstance } from 'fastify';
import { jwtVerify } from 'jose';
import type { Company } from '../company';
import { textIn } from '../request';
import type { VehiclePosition } from '../world';

const EVERY = 2000;
/** A stream ends now and then, as on the road; the app then opens the next one. */
const MESSAGES_PER_STREAM = 120;

const messageOf = ({ coordinate, heading, ride, lastStopId, timestamp }: VehiclePosition) =>
  `data: ${JSON.stringify({ ...coordinate, heading, tripId: ride.id, lastStopId, timestamp })}\n\n`;

/** `GET /vehicle/{number}?token=`: where a vehicle is, told every two seconds along its course. */
export const serveVehicleStream = async (app: FastifyInstance, { world, configuration }: Company) => {
  // The key is the text itself, not what its Base64 stands for.
  const key = new TextEncoder().encode(configuration.streamKey);

  const mayFollow = async (token: string) => {
    try {
      const { payload } = await jwtVerify(token, key, { algorithms: ['HS256'], currentDate: new Date(0) });
      // The app counts the expiry in milliseconds, so the library cannot judge it.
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

import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { isFor, operationOf, pathOf } from './journal';
import { nothingFor } from './nothing';

export interface Fault {
  /** An operation ("StopTimetable") or a path with all below it ("/oauth/token"). */
  on: string;
  /** Without it the true answer comes, only later. */
  answer?: 'fail' | 'empty' | 'cut';
  /** Milliseconds before the answer. */
  delay?: number;
  /** How many answers it spoils: one unless told otherwise. */
  times?: number | 'always';
  /** What a failure says. */
  status?: number;
  code?: string;
  message?: string;
  meta?: Record<string, unknown>;
}

const fail = (reply: FastifyReply, isGraphql: boolean, fault: Fault) => {
  const { status = 500, code = 'INTERNAL_SERVER_ERROR', message = 'Something went wrong.', meta } = fault;
  return isGraphql
    ? reply.send({ data: null, errors: [{ message, extensions: { code, status, meta } }] })
    : reply.code(status).send({ error: code, error_description: message });
};

/** The connection breaks in the middle of the answer. */
const cut = (reply: FastifyReply) => {
  reply.hijack();
  reply.raw.writeHead(200, { 'content-type': 'application/json', 'content-length': 4096 });
  reply.raw.write('{"data":{', () => reply.raw.destroy());
};

export const createFaults = () => {
  let faults: Fault[] = [];

  /** The first fault that fits; it is used up here. */
  const take = (request: FastifyRequest) => {
    const about = { operation: operationOf(request), path: pathOf(request) };
    const fault = faults.find(({ on }) => isFor(about, on));
    if (fault && fault.times !== 'always') {
      fault.times = (fault.times ?? 1) - 1;
      if (fault.times <= 0) faults = faults.filter(one => one !== fault);
    }
    return fault;
  };

  return {
    add: (fault: Fault) => void faults.push({ ...fault }),
    list: () => faults,
    clear: () => {
      faults = [];
    },
    async inject(request: FastifyRequest, reply: FastifyReply) {
      const fault = take(request);
      if (!fault) return undefined;
      if (fault.delay) await wait(fault.delay);
      const isGraphql = pathOf(request) === '/graphql';
      if (fault.answer === 'fail') return fail(reply, isGraphql, fault);
      if (fault.answer === 'empty') return reply.send(isGraphql ? nothingFor(request.body) : undefined);
      if (fault.answer === 'cut') cut(reply);
      return undefined;
    },
  };
};

export type Faults = ReturnType<typeof createFaults>;

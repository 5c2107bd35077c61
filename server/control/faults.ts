import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { isFor, operationOf, pathOf } from './journal';
import { nothingFor } from './nothing';

export interface Fault {
  /** An operation ("StopTimetable"), or a path including everything below it ("/oauth/token"). */
  on: string;
  /** Without it the answer is only delayed. */
  answer?: 'fail' | 'empty';
  /** The delay in milliseconds. */
  delay?: number;
  /** The number of answers that are affected; one by default. */
  times?: number | 'always';
  /** The HTTP status of a failure. */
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

export const createFaults = () => {
  let faults: Fault[] = [];

  /** Returns the first matching fault, and counts it as used. */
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
      return undefined;
    },
  };
};

export type Faults = ReturnType<typeof createFaults>;

import type { FastifyRequest } from 'fastify';
import { textIn } from '../request';
import type { Clock } from '../world';

/** A received request. */
export interface Receipt {
  at: string;
  method: string;
  path: string;
  /** The name of a GraphQL operation. */
  operation?: string;
  /** Why the app has sent it, if the operation contains that. */
  fetchReason?: string;
  headers: Record<string, unknown>;
  query: unknown;
  /** For GraphQL requests, the variables. */
  body?: unknown;
}

const MAX_RECEIPTS = 2000;
const MAX_TEXT_LENGTH = 100_000;
const SECRET = /token|authorization|cookie|verifier|^encrypted|^code$/i;

/** Replaces secrets by a marker, and drops values that are too long or too deep. */
const withoutSecrets = <Value>(value: Value): Value | undefined => {
  try {
    const text = JSON.stringify(value, (key, one) => (SECRET.test(key) && one ? '…' : one));
    return text?.length < MAX_TEXT_LENGTH ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
};

export const operationOf = (request: FastifyRequest) => textIn(request.body, 'operationName') || undefined;

export const pathOf = (request: FastifyRequest) => request.url.split('?')[0]!;

export const createJournal = (clock: Clock) => {
  let receipts: Receipt[] = [];
  return {
    note(request: FastifyRequest) {
      const path = pathOf(request);
      const isGraphql = path === '/graphql';
      const body = isGraphql ? (request.body as { variables?: unknown } | null)?.variables : request.body;
      const receipt: Receipt = {
        at: new Date(clock.now()).toISOString(),
        method: request.method,
        path,
        operation: isGraphql ? operationOf(request) : undefined,
        fetchReason: textIn((body as { input?: unknown } | null)?.input, 'fetchReason') || undefined,
        headers: withoutSecrets(request.headers) ?? {},
        query: withoutSecrets(request.query),
        body: withoutSecrets(body),
      };
      receipts = [...receipts.slice(1 - MAX_RECEIPTS), receipt];
    },
    /** The requests for an operation, or for a path and everything below it; by default all. */
    read: (of?: string) => receipts.filter(receipt => !of || isFor(receipt, of)),
    clear: () => {
      receipts = [];
    },
  };
};

export type Journal = ReturnType<typeof createJournal>;

/** Whether a request is for this operation ("StopTimetable") or path ("/vehicle"). */
export const isFor = ({ operation, path }: { operation?: string; path: string }, name: string) =>
  name.startsWith('/') ? path === name || path.startsWith(`${name.replace(/\/$/, '')}/`) : operation === name;

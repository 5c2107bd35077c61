import type { FastifyRequest } from 'fastify';
import { textIn } from '../request';
import type { Clock } from '../world';

/** One request that the company received. */
export interface Receipt {
  at: string;
  method: string;
  path: string;
  /** The name of a GraphQL operation. */
  operation?: string;
  /** Why the app asks again, where an operation tells it. */
  fetchReason?: string;
  headers: Record<string, unknown>;
  query: unknown;
  /** GraphQL requests have their variables here. */
  body?: unknown;
}

const MOST_RECEIPTS = 2000;
const LONGEST_TEXT = 100_000;
const SECRET = /token|authorization|cookie|verifier|^encrypted|^code$/i;

/** What opens an account stays out, though it can be seen that it came. So does what is endlessly long or deep. */
const withoutSecrets = <Value>(value: Value): Value | undefined => {
  try {
    const text = JSON.stringify(value, (key, one) => (SECRET.test(key) && one ? '…' : one));
    return text?.length < LONGEST_TEXT ? JSON.parse(text) : undefined;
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
      receipts = [...receipts.slice(1 - MOST_RECEIPTS), receipt];
    },
    /** What came for an operation, or for a path and all below it; everything when nothing is named. */
    read: (of?: string) => receipts.filter(receipt => !of || isFor(receipt, of)),
    clear: () => {
      receipts = [];
    },
  };
};

export type Journal = ReturnType<typeof createJournal>;

/** Whether a request is the one named: an operation ("StopTimetable") or a path ("/vehicle"). */
export const isFor = ({ operation, path }: { operation?: string; path: string }, name: string) =>
  name.startsWith('/') ? path === name || path.startsWith(`${name.replace(/\/$/, '')}/`) : operation === name;

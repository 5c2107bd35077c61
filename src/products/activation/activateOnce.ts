import { ApolloError } from '@apollo/client/errors';
import { wait } from '@/utils/wait';

interface Listed {
  id: string;
  validFrom?: string | null;
}

/** What was known before the request. */
export interface Before {
  /** The ids that were listed. */
  ids: string[];
  /** Earlier activations that were still to be listed. */
  awaited: number;
}

export interface Office {
  /** The tickets in use, as the server lists them now. */
  list: () => Promise<readonly Listed[]>;
  /** Asks for the activation. The answer may say nothing. */
  send: () => Promise<string | undefined>;
}

/** The lists lag a few seconds behind: a ticket that has not shown by then has not been activated. */
const LOOK_AGAIN_AFTER = [0, 5000, 6000];

/** The ticket that only this activation can have brought. */
export const newTicketIn = (listed: readonly Listed[], { ids, awaited }: Before) => {
  const fresh = listed
    .filter(({ id }) => !ids.includes(id))
    .toSorted((one, other) => Date.parse(other.validFrom ?? '') - Date.parse(one.validFrom ?? ''));
  return fresh.length > awaited ? fresh[0]!.id : undefined;
};

/** The server read the request and said no. Its own faults, lost answers and silence prove nothing. */
const isRefusal = (error: unknown) =>
  error instanceof ApolloError &&
  error.graphQLErrors.length > 0 &&
  error.graphQLErrors.every(({ extensions }) => Number(extensions?.status ?? 500) < 500);

/** Activations whose outcome stayed unknown, by the ticket: asked for again, they are looked up first. */
const unsettled = new Map<string, Before>();

/**
 * Uses up one ride, and not two: after an answer that got lost, the lists tell whether there was one. Gives the id of the
 * ticket now in use, and fails when there is none.
 */
export const activateOnce = async (ticketId: string, before: Before, { list, send }: Office) => {
  const earlier = unsettled.get(ticketId);
  const found = earlier && newTicketIn(await list(), earlier);
  unsettled.delete(ticketId);
  if (found) return found;

  let failure: unknown = new Error('The answer does not tell whether the ticket is activated');
  try {
    const id = await send();
    if (id) return id;
  } catch (error) {
    if (isRefusal(error)) throw error;
    failure = error;
  }
  for (const pause of LOOK_AGAIN_AFTER) {
    await wait(pause);
    const id = newTicketIn(await list().catch(() => []), before);
    if (id) return id;
  }
  unsettled.set(ticketId, before);
  throw failure;
};

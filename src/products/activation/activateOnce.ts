import { ApolloError } from '@apollo/client/errors';
import { wait } from '@/utils/wait';

interface Listed {
  id: string;
  validFrom?: string | null;
}

export interface ActivationApi {
  /** The tickets in use, as the server lists them now. */
  list: () => Promise<readonly Listed[]>;
  /** Asks for the activation. The answer may say nothing. */
  send: () => Promise<string | undefined>;
}

/** The lists lag a few seconds behind: a ticket that has not shown by then has not been activated. */
const LOOK_AGAIN_AFTER = [0, 5000, 6000];

/** The tickets that activations of this run have brought: no other one can claim them. */
const claimed = new Set<string>();

const claim = (id: string) => {
  claimed.add(id);
  return id;
};

/** The newest ticket that was not known before, and that no other activation has brought. */
const newTicketIn = (listed: readonly Listed[], known: readonly string[]) =>
  listed
    .filter(({ id }) => !known.includes(id) && !claimed.has(id))
    .toSorted((one, other) => Date.parse(other.validFrom ?? '') - Date.parse(one.validFrom ?? ''))[0]?.id;

/** The server read the request and said no. Its own faults, lost answers and silence prove nothing. */
const isRefusal = (error: unknown) =>
  error instanceof ApolloError &&
  error.graphQLErrors.length > 0 &&
  error.graphQLErrors.every(({ extensions }) => Number(extensions?.status ?? 500) < 500);

/** What was known before activations whose outcome stayed unknown, by the ticket: pressed again, they are looked up first. */
const unsettled = new Map<string, readonly string[]>();

/**
 * Uses up one ride, and not two: after an answer that got lost, the lists tell whether there was one. Gives the id of the
 * ticket now in use, and fails when there is none. `known` are the ids that were listed before, `seen` those that the
 * traveller saw when pressing: who sees the ticket of an earlier press wants a further one.
 */
export const activateOnce = async (
  ticketId: string,
  known: readonly string[],
  { list, send }: ActivationApi,
  seen: readonly string[] = [],
) => {
  const earlier = unsettled.get(ticketId);
  const found = earlier && newTicketIn(await list(), [...earlier, ...seen]);
  unsettled.delete(ticketId);
  if (found) return claim(found);

  let failure: unknown = new Error('The answer does not tell whether the ticket is activated');
  try {
    const id = await send();
    if (id) return claim(id);
  } catch (error) {
    if (isRefusal(error)) throw error;
    failure = error;
  }
  for (const pause of LOOK_AGAIN_AFTER) {
    await wait(pause);
    const id = newTicketIn(await list().catch(() => []), known);
    if (id) return claim(id);
  }
  unsettled.set(ticketId, known);
  throw failure;
};

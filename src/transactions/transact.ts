import { isRefusal } from '@/backend/isRefusal';
import { createLogger } from '@/utils/logger';
import { isExpected, isOnItsWay, isOverdue, outcomesOf } from './outcome';
import { asksForAnother, tellChange } from './question';
import {
  addTransaction,
  changeTransaction,
  DAY,
  getTransactions,
  isKnownSuccess,
  isPurchase,
  removeTransaction,
  seeTickets,
  type TransactionRequest,
  type Held,
  type Transaction,
} from './store';
import { heldLists, renewLists } from './ticketLists';

const logger = createLogger('transactions');

/**
 * By these functions the sender reports what it knows. Answers also count after the app has stopped waiting for them.
 */
export interface Sending {
  /**
   * Stores the transaction. Call it right before sending the request, without awaiting anything in between, since a
   * phone may suspend the app.
   */
  begin: (held: Held) => void;
  /** The server has confirmed the transaction. */
  confirm: (changes?: Pick<Transaction, 'isAtBank'>) => void;
  /** The payment was passed to the bank, which may take longer. */
  waitForBank: () => void;
  /** The server has refused: nothing was paid or used up. */
  refuse: () => void;
  /** The traveller has cancelled while the bank was processing the payment. */
  cancel: () => void;
}

/**
 * `unknown`: the result isn't known yet, so the lists will be checked for its ticket. `declined`: nothing was sent,
 * since the traveller doesn't want to repeat an unclear transaction, or was told that something has changed.
 */
type Transacted<Answer> = { is: 'confirmed'; answer: Answer } | { is: 'unknown' } | { is: 'declined' };

/**
 * After a known success an equal request is a new purchase, not a repetition. Joint orders are fetched for weeks, but
 * nobody is asked about them after a day.
 */
const isUnclear = (transaction: Transaction) =>
  transaction.at > Date.now() - DAY && !isKnownSuccess(transaction);

/** For another number of tickets or travellers it is another purchase. */
const isSame =
  ({ kind, thing, count = 1, travellers = 1 }: TransactionRequest) =>
  (other: Transaction) =>
    other.kind === kind &&
    other.thing === thing &&
    (other.count ?? 1) + (other.tickets?.length ?? 0) === count &&
    (other.travellers ?? 1) === travellers;

const findUnclear = (request: TransactionRequest) =>
  getTransactions().filter(isSame(request)).filter(isUnclear);

/** Whether the ticket of a purchase may still come, since the bank or an answer takes its time. */
export const isPurchaseAwaited = () =>
  getTransactions().some(one => isPurchase(one) && isExpected(one) && !isOverdue(one));

/** Transactions whose request is still running: its answer is more reliable than the lists. */
const awaited = new Set<string>();
export const isAnswerAwaited = ({ id }: Pick<Transaction, 'id'>) => awaited.has(id);

/** Nobody is alarmed about a purchase that was repeated with success, but its ticket may still come, too. */
const letGo = ({ id }: Transaction) => changeTransaction(id, { progress: 'overdue', isSeen: true });

/** Whether more is known of a transaction than when the traveller was asked: by an answer, or by the lists. */
const hasNews = ({ id, progress }: Transaction) => {
  const transactions = getTransactions();
  const latest = transactions.find(one => one.id === id);
  const isConfirmed = latest?.progress === 'confirmed' && progress !== 'confirmed';
  return isConfirmed || outcomesOf(transactions, heldLists()).get(id)?.is !== 'unknown';
};

const declineForNews = (earlier: readonly Transaction[]) => {
  // Those that have arrived may no longer be listed, since another phone can use them.
  seeTickets([
    ...(heldLists().bought ?? []).map(({ id }) => id),
    ...earlier.flatMap(one => one.tickets ?? []),
  ]);
  tellChange();
  return { is: 'declined' } as const;
};

const createSending = (request: TransactionRequest) => {
  let id = '';
  /** Whether the request may have been carried out. */
  let isOpen = false;
  const change = (changes: Partial<Transaction>) => changeTransaction(id, { at: Date.now(), ...changes });
  const sending: Sending = {
    begin: held => {
      if (isOpen) return;
      id = addTransaction({ ...request, ...held });
      awaited.add(id);
      isOpen = true;
    },
    confirm: ({ isAtBank = false } = {}) => change({ progress: 'confirmed', isAtBank }),
    waitForBank: () => change({ isAtBank: true }),
    refuse: () => {
      removeTransaction(id);
      isOpen = false;
    },
    cancel: () => {
      change({ progress: 'cancelled' });
      isOpen = false;
    },
  };
  return {
    sending,
    isOpen: () => isOpen,
    note: () => change({ progress: 'confirmed', isNoted: true }),
    startWaiting: () => change({}),
    end: () => awaited.delete(id),
  };
};

/**
 * All requests that cost something must go through this function. If the result of an equal request is still unknown,
 * nothing is sent; later the traveller is asked first, and for a purchase at once. A purchase that may have been paid is
 * remembered until its ticket was seen, the server has refused it, or a day has passed. Until then each equal one needs
 * its own question. Only rejects if the server has refused, or if nothing was sent.
 */
export const transact = async <Answer>(
  request: TransactionRequest,
  send: (sending: Sending) => Promise<Answer>,
): Promise<Transacted<Answer>> => {
  const earlier = findUnclear(request);
  const isAwaited = earlier.some(one => isOnItsWay(one) && !isOverdue(one));
  if (isAwaited && !isPurchase(request)) return { is: 'unknown' };
  if (earlier.some(({ progress }) => progress === 'arrived')) return declineForNews(earlier);
  if (earlier.length) {
    // On a slow connection the lists arrive while the traveller reads the question.
    renewLists().catch(() => undefined);
    if (!(await asksForAnother(earlier.at(-1)!))) return { is: 'declined' };
    await renewLists();
    // Another tab may have sent the same.
    if (findUnclear(request).length !== earlier.length || earlier.some(hasNews))
      return declineForNews(earlier);
    if (!isPurchase(request)) earlier.forEach(({ id }) => removeTransaction(id));
  }

  const { sending, isOpen, note, startWaiting, end } = createSending(request);
  try {
    const answer = await send(sending);
    note();
    // Not sooner: an earlier purchase may have been the only one that was paid.
    earlier.filter(one => !hasNews(one)).forEach(letGo);
    return { is: 'confirmed', answer };
  } catch (error) {
    if (isRefusal(error)) sending.refuse();
    if (!isOpen()) throw error;
    // The bank's page may have been open for long.
    if (isPurchase(request)) startWaiting();
    logger.info(`Nobody knows what became of the ${request.kind}`, (error as Error).name);
    return { is: 'unknown' };
  } finally {
    end();
  }
};

import { isRefusal } from '@/backend/isRefusal';
import { createLogger } from '@/utils/logger';
import { isOverdue } from './outcome';
import { asksForAnother } from './question';
import {
  addTransaction,
  changeTransaction,
  getTransactions,
  removeTransaction,
  type TransactionRequest,
  type Held,
  type Transaction,
} from './store';

const logger = createLogger('transactions');

/** What the one who sends the request knows of it. An answer counts whenever it comes, also after the app stopped waiting. */
export interface Sending {
  /** Writes it down. To be called right before the request that costs goes out, and not awaited: a phone may stop its timers. */
  begin: (held: Held) => void;
  /** The company has said yes. */
  confirm: (changes?: Pick<Transaction, 'isAtBank'>) => void;
  /** The bank is asked, and may take its time. */
  waitForBank: () => void;
  /** The company has said no: nothing was paid or used up. */
  refuse: () => void;
  /** The traveller walked away while the bank was being asked. */
  cancel: () => void;
}

/** `unknown`: nobody knows yet, so its ticket is awaited. `declined`: the traveller would rather look first. */
export type Transacted<Answer> = { is: 'confirmed'; answer: Answer } | { is: 'unknown' } | { is: 'declined' };

const isSame = (request: TransactionRequest) => (other: Transaction) =>
  other.kind === request.kind && other.thing === request.thing && other.progress !== 'confirmed';

/** The requests that this run of the app waits for: their answer says more than the lists. */
const awaited = new Set<string>();
export const isAnswerAwaited = ({ id }: Pick<Transaction, 'id'>) => awaited.has(id);

/** The traveller goes on without it. A joint order that was paid for after all still comes, but nobody asks about it again. */
const letGo = ({ id, kind }: Transaction) =>
  kind === 'jointPurchase'
    ? changeTransaction(id, { progress: 'overdue', isSeen: true, thing: id })
    : removeTransaction(id);

const createSending = (request: TransactionRequest) => {
  let id = '';
  /** It may have gone through. */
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
      change({ progress: 'cancelled', isAtBank: false });
      isOpen = false;
    },
  };
  return {
    sending,
    isOpen: () => isOpen,
    note: () => change({ progress: 'confirmed', isNoted: true }),
    end: () => awaited.delete(id),
  };
};

/**
 * The one road of everything that costs. While nobody knows what became of it, the same thing sends nothing; later it asks
 * first. Fails only when the company refused, or when nothing that costs had been sent.
 */
export const transact = async <Answer>(
  request: TransactionRequest,
  send: (sending: Sending) => Promise<Answer>,
): Promise<Transacted<Answer>> => {
  const earlier = getTransactions().filter(isSame(request));
  if (earlier.some(one => one.progress === 'sent' && !isOverdue(one))) return { is: 'unknown' };
  if (earlier.length && !(await asksForAnother(request.kind))) return { is: 'declined' };
  earlier.forEach(letGo);

  const { sending, isOpen, note, end } = createSending(request);
  try {
    const answer = await send(sending);
    note();
    return { is: 'confirmed', answer };
  } catch (error) {
    if (isRefusal(error)) sending.refuse();
    if (!isOpen()) throw error;
    logger.info(`Nobody knows what became of the ${request.kind}`, (error as Error).name);
    return { is: 'unknown' };
  } finally {
    end();
  }
};

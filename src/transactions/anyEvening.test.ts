import { ApolloError } from '@apollo/client/errors';
import * as keychain from '@/account/keychain';
import { MMKVStorage } from '@/device/storage';
import { createRandomRun, random } from '@/shared/testing/randomRun';
import { isExpected, isTimeToLook } from './outcome';
import { settle } from './settle';
import { getTransactions, seeTickets } from './store';
import { transact, type Sending } from './transact';

let mockShow: (message: string, buttons?: { onPress?: () => void }[]) => void;
jest.mock('@/device/alert', () => ({
  showAlert: (_title: string, ...given: Parameters<typeof mockShow>) => mockShow(...given),
}));
let mockHeld: { id: string; productId: string }[];
let mockRenew: () => Promise<void>;
jest.mock('./ticketLists', () => ({
  renewLists: () => mockRenew(),
  heldLists: () => ({ bought: mockHeld, active: [] }),
}));

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const lost = new ApolloError({ networkError: new Error('timeout') });
const refused = new ApolloError({ graphQLErrors: [{ message: 'No', extensions: { code: 'REFUSED' } }] });

interface Purchase {
  /** What the traveller was told of it. */
  is: 'unclear' | 'pending' | 'paid' | 'refused';
  isCharged: boolean;
  /** The number of its tickets that the traveller hasn't seen. */
  unseen: number;
  mayAlarm: boolean;
}

/** Somebody buys the same again and again, while the company, the bank and the connection do as they like. */
const spendEvening = async (length: number) => {
  const { log, choose, fail, getFailure } = createRandomRun();

  const count = choose(1, 2);
  const purchases: Purchase[] = [];
  const tickets: { id: string; productId: string; listedAt: number; isSeen?: boolean }[] = [];
  const isHeld = ({ id }: { id: string }) => mockHeld.some(held => held.id === id);
  const unseenTickets = () => tickets.filter(one => !one.isSeen && isHeld(one));
  const see = () => {
    for (const ticket of unseenTickets()) {
      ticket.isSeen = true;
      // Whoever knows that a purchase was successful takes the next ticket for that one.
      const charged = purchases.filter(({ isCharged, unseen }) => isCharged && unseen > 0);
      const [next] = ['paid', 'pending', 'unclear'].flatMap(is => charged.filter(one => one.is === is));
      next!.unseen -= 1;
    }
  };

  let isPaying = false;
  let isAsked = false;
  mockShow = (message, buttons) => {
    if (buttons) {
      log.push('(is asked)');
      isAsked = true;
      const isOpen = purchases.some(({ is, unseen }) => unseen > 0 && (is === 'unclear' || is === 'pending'));
      if (!isOpen) fail('Asked though everything is known');
      pass(choose(0, 10, MINUTE));
      buttons[['declines', 'agrees'].indexOf(choose('declines', 'agrees'))]!.onPress!();
    } else if (message.includes('Something has changed')) {
      log.push('(is told to look)');
      if (!isAsked && !unseenTickets().length) fail('Told to look though nothing is new');
      see();
    } else {
      log.push('(is alarmed)');
      const possible = purchases.filter(({ mayAlarm }) => mayAlarm);
      const purchase = possible.find(({ is }) => is === 'unclear') ?? possible[0];
      if (purchase) Object.assign(purchase, { is: 'unclear', mayAlarm: false });
      else fail('Alarmed without need');
    }
  };

  const load = () => {
    mockHeld = tickets.filter(({ listedAt }) => listedAt <= Date.now());
    settle(['purchase'], { bought: mockHeld });
  };
  mockRenew = async () => {
    if (choose('loads', 'loads too slowly') === 'loads') load();
  };
  const times = { openedAt: Date.now(), lookedAt: 0 };
  const expected = () => getTransactions().filter(isExpected);
  /** As the app does when it is opened, or when a purchase begins or ends. */
  const look = () => {
    if (!expected().length) return;
    times.lookedAt = Date.now();
    load();
    settle(['purchase'], { bought: mockHeld }, !isPaying);
  };
  const pass = (seconds: number) => {
    for (let left = seconds; left > 0; left -= 30) {
      jest.setSystemTime(Date.now() + Math.min(left, 30) * 1000);
      if (isTimeToLook(expected(), times)) look();
    }
  };

  const charge = (purchase: Purchase) => {
    purchase.isCharged = true;
    const delay = choose(0, 8, 45, 90, 10 * MINUTE, HOUR);
    for (let index = 0; index < count; index += 1) {
      const listedAt = Date.now() + (delay + index * choose(0, 20)) * 1000;
      tickets.push({ id: String(random()), productId: 'M60', listedAt });
    }
  };

  const lateAnswers: (() => void)[] = [];
  const pay = async ({ begin, waitForBank, confirm, refuse, cancel }: Sending) => {
    if (choose('pays', 'pays', 'pays', 'closes the sheet') === 'closes the sheet') throw new Error('closed');
    const isHidden = purchases.some(
      ({ is, isCharged, unseen }) => is === 'unclear' && isCharged && unseen > 0,
    );
    if (isHidden && !isAsked) fail('Charged again without a question');
    begin({ before: mockHeld.map(({ id }) => id) });
    const purchase: Purchase = { is: 'unclear', isCharged: false, unseen: count, mayAlarm: false };
    purchases.push(purchase);
    const isAtBank = choose('at once', 'at the bank') === 'at the bank';
    if (isAtBank) waitForBank();
    pass(choose(0, 10, 2 * MINUTE));
    if (choose('charged', 'not charged') === 'charged') charge(purchase);
    const answer = purchase.isCharged ? confirm : refuse;
    const end = choose('answered', 'pending', 'answer lost', 'app closed after the answer', 'sheet closed');
    if (end === 'sheet closed' && isAtBank) {
      cancel();
      throw new Error('closed');
    }
    purchase.mayAlarm = end !== 'answered';
    if (end === 'sheet closed') lateAnswers.push(answer);
    if (end === 'sheet closed' || end === 'answer lost') throw lost;
    if (end === 'pending') {
      purchase.is = 'pending';
      confirm({ isAtBank: true });
      return;
    }
    answer();
    if (end !== 'answered') throw lost;
    purchase.is = purchase.isCharged ? 'paid' : 'refused';
    if (!purchase.isCharged) throw refused;
    if (isAsked) purchases.filter(({ is }) => is === 'unclear').forEach(one => (one.mayAlarm = false));
  };

  const steps = {
    buys: async () => {
      isAsked = false;
      isPaying = true;
      await transact({ kind: 'purchase', thing: 'M60', count }, pay).catch(() => undefined);
      isPaying = false;
      look();
    },
    waits: () => pass(choose(10, MINUTE, 6 * MINUTE, 20 * MINUTE)),
    'puts the phone away': () => {
      jest.setSystemTime(Date.now() + choose(MINUTE, HOUR) * 1000);
      times.openedAt = Date.now();
      look();
    },
    'looks at the tickets': () => {
      load();
      see();
      seeTickets(mockHeld.map(({ id }) => id));
    },
    'gets a late answer': () => lateAnswers.pop()?.(),
  };
  for (let step = 0; step < length; step += 1) {
    log.push('\n ');
    await steps[choose('buys', 'buys', ...(Object.keys(steps) as (keyof typeof steps)[]))]();
    if (!tickets.every(isHeld) && !expected().length) fail('A paid ticket is denied');
    if (getFailure()) break;
  }
  return getFailure();
};

test('whatever happens, nobody pays twice unasked, is denied a ticket, or is alarmed without need', async () => {
  jest.useFakeTimers({ now: Date.parse('2027-01-01T10:00:00Z') });
  // Short evenings first, since a failure is then easier to read.
  for (let length = 2; length < 12; length += 1 / 300) {
    MMKVStorage.clearAll();
    keychain.setAuth0Id('me');
    mockHeld = [];
    expect(await spendEvening(length)).toBe('');
  }
  jest.useRealTimers();
});

import { ApolloError } from '@apollo/client/errors';
import * as keychain from '@/account/keychain';
import { MMKVStorage } from '@/device/storage';
import { isOnItsWay, type ListedTicket } from './outcome';
import { settle } from './settle';
import {
  addTransaction,
  changeTransaction,
  getTransactions,
  preservingTransactions,
  removeTransaction,
} from './store';
import { isPurchaseAwaited, transact, type Sending } from './transact';

const mockAlert = jest.fn();
/** What happens while the traveller reads a question, who then presses the button with this index. */
let mockWhileAsked = () => {};
let mockChoice = 0;
jest.mock('@/device/alert', () => ({
  showAlert: (_title: string, message: string, buttons?: { onPress?: () => void }[]) => {
    mockAlert(message);
    if (buttons) mockWhileAsked();
    buttons?.[mockChoice]?.onPress?.();
  },
}));

let mockBought: ListedTicket[] = [];
let mockRenew = async () => {};
jest.mock('./ticketLists', () => ({
  renewLists: () => mockRenew(),
  heldLists: () => ({ bought: mockBought, active: [] }),
}));

const lost = new ApolloError({ networkError: new Error('timeout') });
const refused = new ApolloError({ graphQLErrors: [{ message: 'No', extensions: { code: 'SOLD_OUT' } }] });
const broken = new ApolloError({
  graphQLErrors: [{ message: '', extensions: { code: 'INTERNAL_SERVER_ERROR', status: 500 } }],
});

const request = { kind: 'purchase', thing: 'M60' } as const;
const send = jest.fn();
const buy = (outcome: unknown) =>
  transact(request, async ({ begin }) => {
    begin({ before: [] });
    send(getTransactions().map(({ progress }) => progress));
    if (outcome instanceof Error) throw outcome;
    return outcome;
  });

const later = (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000);

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2027-01-01T10:00:00Z') });
  jest.clearAllMocks();
  MMKVStorage.clearAll();
  keychain.setAuth0Id('me');
  mockWhileAsked = () => {};
  mockChoice = 0;
  mockBought = [];
  mockRenew = async () => {};
});
afterEach(() => jest.useRealTimers());

test('it is written down before it is sent, and confirmed by the answer', async () => {
  expect(await buy('yes')).toEqual({ is: 'confirmed', answer: 'yes' });
  expect(send).toHaveBeenCalledWith(['sent']);
  expect(getTransactions()).toMatchObject([{ ...request, accountId: 'me', progress: 'confirmed' }]);
  // After a successful purchase, another one needs no confirmation.
  await buy('yes');
  expect(send).toHaveBeenCalledTimes(2);
});

test('a refusal fails and is forgotten, and so does what was never sent', async () => {
  await expect(buy(refused)).rejects.toBe(refused);
  await expect(transact(request, () => Promise.reject(lost))).rejects.toBe(lost);
  expect(getTransactions()).toEqual([]);
});

test.each([
  ['lost answer', lost],
  ['fault of the server', broken],
])('after a %s only who insists buys the same again', async (_, failure) => {
  expect(await buy(failure)).toEqual({ is: 'unknown' });
  expect(await buy('yes')).toEqual({ is: 'declined' });
  expect(mockAlert).toHaveBeenCalledWith(
    expect.stringContaining('whether your purchase at 11:00 went through'),
  );
  mockChoice = 1;
  expect(await buy('yes')).toEqual({ is: 'confirmed', answer: 'yes' });
  // The first may have been paid as well, so each further one needs its own question.
  mockChoice = 0;
  expect(await buy('yes')).toEqual({ is: 'declined' });
  expect([send.mock.calls.length, getTransactions().length]).toEqual([2, 2]);
});

test('a ticket that has come unseen, and is already used on another phone, is told before the next purchase', async () => {
  await buy(lost);
  settle(['purchase'], { bought: [{ id: 'a', productId: 'M60' }] });
  expect(await buy('yes')).toEqual({ is: 'declined' });
  expect(mockAlert.mock.calls).toEqual([[expect.stringContaining('we did nothing this time')]]);
  expect(await buy('yes')).toEqual({ is: 'confirmed', answer: 'yes' });
});

test('who was at the bank for long is not alarmed at once when the answer is lost', async () => {
  await transact(request, async ({ begin, waitForBank }) => {
    begin({ before: [] });
    waitForBank();
    later(10 * 60);
    throw lost;
  });
  settle(['purchase'], { bought: [] }, true);
  expect(mockAlert).not.toHaveBeenCalled();
});

test.each<[string, (id: string) => void]>([
  ['listed', () => (mockBought = [{ id: 'a', productId: 'M60' }])],
  ['delivered', removeTransaction],
  ['confirmed', id => changeTransaction(id, { progress: 'confirmed' })],
  ['repeated in another tab', () => void addTransaction(request)],
  ['hidden by another login', () => keychain.setAuth0Id('somebody else')],
])(
  'what is %s while the traveller reads the question is not bought again, and he hears so',
  async (_, come) => {
    await buy(lost);
    mockChoice = 1;
    mockWhileAsked = () => come(getTransactions()[0]!.id);
    expect(await buy('yes')).toEqual({ is: 'declined' });
    expect(send).toHaveBeenCalledTimes(1);
    expect(mockAlert).toHaveBeenLastCalledWith(expect.stringContaining('we did nothing this time'));
  },
);

test('the tickets of another purchase are not taken for the one that is asked about', async () => {
  await buy(lost);
  await transact({ ...request, count: 3 }, async ({ begin }) => begin({ before: [] }));
  mockChoice = 1;
  mockWhileAsked = () => (mockBought = ['a', 'b', 'c'].map(id => ({ id, productId: 'M60' })));
  expect(await buy('yes')).toEqual({ is: 'confirmed', answer: 'yes' });
});

test.each<[string, ((sending: Sending) => void) | undefined]>([
  ['never sent', undefined],
  ['refused', ({ refuse }) => refuse()],
  ['given up', ({ cancel }) => cancel()],
])('an unclear purchase is still awaited if its repetition is %s', async (_, end) => {
  await buy(lost);
  mockChoice = 1;
  const lists = { bought: [{ id: 'a', productId: 'M60' }] };
  const repeat = async (sending: Sending) => {
    if (end) {
      sending.begin({ before: [] });
      // The ticket may be that of the repetition.
      expect(settle(['purchase'], lists)).toEqual([]);
      end(sending);
    }
    throw new Error('No');
  };
  await expect(transact(request, repeat)).rejects.toThrow('No');
  expect(getTransactions().filter(isOnItsWay)).toHaveLength(1);
  expect(settle(['purchase'], lists)).toHaveLength(1);
});

test('a purchase that is confirmed after its repetition was begun is still awaited', async () => {
  await buy(lost);
  const [{ id } = { id: '' }] = getTransactions();
  mockChoice = 1;
  await transact(request, async ({ begin }) => {
    begin({ before: [] });
    changeTransaction(id, { progress: 'confirmed' });
  });
  expect(getTransactions()).toHaveLength(2);
});

test('an unclear activation is not forgotten if its repetition fails for want of a connection', async () => {
  const activation = { kind: 'activation', thing: 'ten' } as const;
  await transact(activation, async ({ begin }) => {
    begin({ before: [], ridesLeft: 3 });
    throw lost;
  });
  later(61);
  mockChoice = 1;
  mockRenew = () => Promise.reject(lost);
  await expect(transact(activation, send)).rejects.toBe(lost);
  expect([send.mock.calls.length, getTransactions().length]).toEqual([0, 1]);
});

test.each([{ count: 3 }, { travellers: 2 }])(
  'while one ticket is unclear, an order of %j is sent without a question',
  async more => {
    await buy(lost);
    const other = await transact({ ...request, ...more }, async () => 'yes');
    expect(other).toEqual({ is: 'confirmed', answer: 'yes' });
    expect(mockAlert).not.toHaveBeenCalled();
  },
);

test("a joint order that the traveller goes on without is still fetched, and stands in nobody's way the next day", async () => {
  const jointly = (failure?: Error) =>
    transact({ kind: 'jointPurchase', thing: '2001' }, async ({ begin }) => {
      begin({ orderId: 'order' });
      if (failure) throw failure;
    });
  await jointly(lost);
  later(61);
  mockChoice = 1;
  await jointly();
  later(24 * 3600);
  await jointly();
  expect(getTransactions()).toMatchObject([
    { orderId: 'order', progress: 'overdue', isSeen: true },
    { orderId: 'order', progress: 'confirmed' },
    { orderId: 'order', progress: 'confirmed' },
  ]);
  expect(mockAlert).toHaveBeenCalledTimes(1);
});

test('whoever closes the sheet hears nothing, but is asked before a second payment', async () => {
  const closed = new Error('closed');
  const walkAway = async ({ begin, waitForBank, cancel }: Sending) => {
    begin({ before: [] });
    waitForBank();
    cancel();
    throw closed;
  };
  await expect(transact(request, walkAway)).rejects.toBe(closed);
  later(3600);
  expect(settle(['purchase'], { bought: [] }, true)).toEqual([]);
  expect(mockAlert).not.toHaveBeenCalled();
  expect(await buy('yes')).toEqual({ is: 'declined' });
});

test('lists tell nothing of what is still being answered, and an answer counts however late it comes', async () => {
  const lists = { bought: [{ id: 'a', productId: 'M60' }] };
  let answerLate = () => {};
  await transact(request, async ({ begin, confirm }) => {
    begin({ before: [] });
    expect(settle(['purchase'], lists)).toEqual([]);
    answerLate = confirm;
    throw lost;
  });
  answerLate();
  expect(settle(['purchase'], lists)).toMatchObject([
    { tickets: ['a'], transaction: { progress: 'confirmed' } },
  ]);
});

test('a ride that is gone settles an activation before its answer, and the next one waits for its ticket', async () => {
  const activation = { kind: 'activation', thing: 'ten', productId: 'M60' } as const;
  const bought = [{ id: 'ten', productId: 'M60', ridesLeft: 2 }];
  const activate = jest.fn(async ({ begin }: Sending) => {
    begin({ before: [], ridesLeft: 3 });
    expect(settle(['activation'], { bought, active: [] })).toEqual([]);
    throw lost;
  });
  await transact(activation, activate);
  expect(getTransactions()).toMatchObject([{ progress: 'confirmed' }]);
  expect(await transact(activation, activate)).toEqual({ is: 'unknown' });
  expect(activate).toHaveBeenCalledTimes(1);
  expect(settle(['activation'], { bought, active: [{ id: 'a', productId: 'M60' }] })).toHaveLength(1);
});

test.each([
  ['taken', 2],
  ['left', 3],
])('next morning nobody waits for a ride, whether it was %s', async (_, ridesLeft) => {
  const activation = { kind: 'activation', thing: 'ten', productId: 'M60' } as const;
  await transact(activation, async ({ begin }) => {
    begin({ before: [], ridesLeft: 3 });
    throw lost;
  });
  later(10 * 3600);
  expect(getTransactions().filter(isOnItsWay)).toEqual([]);
  const lists = { bought: [{ id: 'ten', productId: 'M60', ridesLeft }], active: [] };
  settle(['activation'], lists);
  settle(['activation'], lists, true);
  expect([getTransactions(), mockAlert.mock.calls]).toEqual([[], []]);
});

test('an unclear purchase is forgotten after a day, also if nothing else was written', async () => {
  await buy(lost);
  later(25 * 3600);
  expect(getTransactions()).toEqual([]);
});

test('a ticket proves one purchase alone, and what never came is told once', async () => {
  await buy('yes');
  await buy(lost);
  const first = { id: 'a', productId: 'M60' };
  expect(settle(['purchase'], { bought: [first] })).toHaveLength(1);
  expect(settle(['purchase'], { bought: [first] })).toEqual([]);
  later(61);
  settle(['purchase'], { bought: [first] }, true);
  settle(['purchase'], { bought: [first] }, true);
  expect(mockAlert).toHaveBeenCalledTimes(1);
  expect(settle(['purchase'], { bought: [first, { id: 'b', productId: 'M60' }] }, true)).toHaveLength(1);
});

test('of several that never came, one alert tells', async () => {
  await buy(lost);
  for (const other of [{ ...request, thing: 'M1D' }, { kind: 'voucher', thing: 'SPRING' } as const])
    await transact(other, async ({ begin }) => {
      begin({ before: [] });
      throw lost;
    });
  later(61);
  settle(['purchase', 'voucher'], { bought: [] }, true);
  expect(mockAlert.mock.calls).toEqual([
    [expect.stringMatching(/^[^\n]*purchase[^\n]*\n\n[^\n]*code[^\n]*$/)],
  ]);
});

test.each([
  ['was promised by a bank alone', true, 1],
  ['is paid for', false, 0],
])('a purchase that stays away though it %s', async (_, isAtBank, alerts) => {
  await transact(request, async ({ begin, confirm }) => {
    begin({ before: [] });
    confirm({ isAtBank });
  });
  later(14 * 60);
  settle(['purchase'], { bought: [] }, true);
  expect([getTransactions().length, mockAlert.mock.calls.length]).toEqual([1, 0]);
  expect(isPurchaseAwaited()).toBe(true);
  later(2 * 60);
  settle(['purchase'], { bought: [] }, true);
  expect(isPurchaseAwaited()).toBe(false);
  expect([getTransactions().length, mockAlert.mock.calls.length]).toEqual([1, alerts]);
  expect((await buy('yes')).is).toBe(isAtBank ? 'declined' : 'confirmed');
});

test('of several tickets each is waited for', async () => {
  await transact({ ...request, count: 2 }, async ({ begin }) => begin({ before: [] }));
  settle(['purchase'], { bought: [{ id: 'a', productId: 'M60' }] });
  expect(getTransactions()).toMatchObject([{ count: 1, before: ['a'] }]);
  settle(['purchase'], { bought: ['a', 'b'].map(id => ({ id, productId: 'M60' })) });
  expect(getTransactions()).toEqual([]);
});

test('nobody sees what another account has begun, and emptying the store keeps it', async () => {
  await buy(lost);
  keychain.setAuth0Id('somebody else');
  expect(getTransactions()).toEqual([]);
  preservingTransactions(MMKVStorage.clearAll);
  keychain.setAuth0Id('me');
  expect(getTransactions()).toHaveLength(1);
});

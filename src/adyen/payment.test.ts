import { Platform } from 'react-native';
import { store } from '@/app/store';
import * as keychain from '@/account/keychain';
import type { PaymentEvents, PaymentReply } from '@/device/payments';
import { LINK_PAYMENT_METHOD_ORDER } from './api';
import { PaymentBusyError } from './errors';
import { payAlone } from './payAlone';
import { startPayment, type PaymentSending } from './startPayment';

/** The provider's payment sheet, controlled by each test. */
const mockSheet = {
  ears: new Map<string, (event: unknown) => void>(),
  end: (_outcome: unknown, _hasFailed?: boolean) => {},
  opened: jest.fn(),
  onOpen: () => {},
  canOpen: true,
};
jest.mock('@/device/payments', () => ({
  RNAdyenModule: {
    startPayment: (config: unknown) =>
      new Promise((resolve, reject) => {
        mockSheet.opened(config);
        mockSheet.end = (outcome, hasFailed) => (hasFailed ? reject(outcome) : resolve(outcome));
        mockSheet.onOpen();
      }),
    passPaymentResponse: ({ resultCode, refusalReason, refusalReasonCode, action }: PaymentReply) =>
      action ? undefined : mockSheet.end([resultCode, refusalReason, refusalReasonCode]),
    passPaymentDetailsResponse: ({ resultCode }: PaymentReply) => mockSheet.end([resultCode]),
    passError: (text: string) => mockSheet.end(new Error(text), true),
    addListener: (name: string, listener: (event: unknown) => void) => {
      mockSheet.ears.set(name, listener);
      return () => mockSheet.ears.delete(name);
    },
  },
}));
jest.mock('@/device/links', () => ({ canOpenURL: async () => mockSheet.canOpen }));

type Answer = { status?: number; body: unknown };
let answers: Record<string, Answer>;
let sent: { path: string; body: Record<string, unknown>; headers: Record<string, string> }[];
globalThis.fetch = jest.fn(async (address: string, { body, headers }: any) => {
  const path = address.slice(address.indexOf('/adyen'));
  sent.push({ path, body: JSON.parse(body), headers });
  const { status = 200, body: reply } = answers[path.slice(path.lastIndexOf('/') + 1)]!;
  const text = typeof reply === 'string' ? reply : JSON.stringify(reply);
  return { ok: status < 400, status, text: async () => text, json: async () => JSON.parse(text) };
}) as any;

const submission: PaymentEvents['PaymentEvent'] = {
  amount: { value: 300, currency: 'EUR' },
  paymentMethod: { type: 'scheme' },
  returnUrl: 'app://',
  storePaymentMethod: false,
};
const order = { orderId: 'order', amount: 300 };
const pay = () => mockSheet.ears.get('PaymentEvent')!(submission);

beforeAll(() => {
  store.dispatch({ type: 'BOOT' });
  keychain.setAccessToken('head.e30.seal');
});
beforeEach(() => {
  sent = [];
  answers = { paymentMethods: { body: {} } };
  mockSheet.onOpen = pay;
  mockSheet.canOpen = true;
});

const outcomeOf = (payment: Promise<void>) =>
  payment.then(
    () => 'paid',
    ({ name, message, refusalReasonCode }) => [name, refusalReasonCode, message],
  );
const generic = 'Something went wrong with the payment, which prevented us from completing your order.';
const qr = { type: 'qrCode', qrCodeData: 'BEP://1', url: 'bank://1' };

test.each<[string, Answer, unknown]>([
  ['authorised', { body: { resultCode: 'Authorised' } }, 'paid'],
  ['pending', { body: { resultCode: 'Pending' } }, 'paid'],
  [
    'refused with a text of its own',
    { body: { resultCode: 'Refused', refusalReasonCode: '24' } },
    ['PaymentError', '24', 'The specified CVC (card security code) is invalid.'],
  ],
  [
    'refused without one',
    { body: { resultCode: 'Refused', refusalReasonCode: '13' } },
    ['PaymentError', '13', generic],
  ],
  [
    'started already',
    { status: 409, body: { error: { publicCode: 'I-02' } } },
    ['PaymentError', '403', expect.stringContaining('already been initiated')],
  ],
  [
    'refused in an answer that went well',
    { body: { error: { publicCode: 'I-02' } } },
    ['PaymentError', '-1', generic],
  ],
  ['broken', { status: 500, body: 'no JSON' }, ['PaymentError', '405', generic]],
])('a payment that is %s ends as the traveller should hear it', async (_, answer, outcome) => {
  answers.payments = answer;
  expect(await outcomeOf(startPayment(order))).toEqual(outcome);
  expect(mockSheet.ears.size).toBe(0);
});

test('a code for a banking app is shown only where there is such an app', async () => {
  answers.payments = { body: { action: qr } };
  mockSheet.canOpen = false;
  expect(await outcomeOf(startPayment(order))).toEqual([
    'PaymentError',
    '400',
    'No banking app was found on this device.',
  ]);
});

test('what the bank answers goes on under the order', async () => {
  jest.useFakeTimers();
  answers = {
    ...answers,
    payments: { body: { action: { type: 'redirect' } } },
    details: { body: { resultCode: 'Authorised' } },
  };
  const outcome = outcomeOf(startPayment({ ...order, isTolviaPayment: true }));
  await jest.advanceTimersByTimeAsync(10);
  mockSheet.ears.get('PaymentDetailsEvent')!({ details: 1 });
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  expect(await outcome).toBe('paid');
  expect(sent.map(({ path }) => path)).toEqual([
    '/adyen/tolvia/paymentMethods',
    '/adyen/tolvia/payments',
    '/adyen/order/payments/details',
  ]);
});

test('a closed sheet and ways to pay that cannot be fetched', async () => {
  mockSheet.onOpen = () => mockSheet.end({ code: 'Cancelled' }, true);
  const nameOf = async () => (await outcomeOf(startPayment(order)))[0];
  expect(await nameOf()).toBe('PaymentCancelledError');
  answers.paymentMethods = { status: 500, body: {} };
  expect(await outcomeOf(startPayment(order))).toContain('404');
});

test('a sheet that closes while the money is on its way is no cancelled payment', async () => {
  answers.payments = { body: {} };
  mockSheet.onOpen = () => {
    pay();
    mockSheet.end({ code: 'Cancelled' }, true);
  };
  expect(await outcomeOf(startPayment(order))).toEqual(['PaymentError', '405', generic]);
});

const events = () => {
  const heard: unknown[] = [];
  const hear = (name: string) => (more?: object) => void heard.push(more ? [name, more] : name);
  const names = ['begin', 'confirm', 'waitForBank', 'refuse', 'cancel'] as const;
  const sending = Object.fromEntries(names.map(name => [name, hear(name)])) as unknown as PaymentSending;
  return { heard, sending };
};

test.each<[string, Answer, unknown[]]>([
  ['agreed', { body: { resultCode: 'Authorised' } }, ['confirm']],
  ['that takes its time', { body: { resultCode: 'Pending' } }, [['confirm', { isAtBank: true }]]],
  ['a direct debit', { body: { resultCode: 'Received' } }, ['waitForBank']],
  ['refused', { body: { resultCode: 'Refused', refusalReasonCode: '13' } }, ['refuse']],
  ['that the server would not send', { status: 400, body: { error: {} } }, ['refuse']],
  ['whose answer broke', { status: 502, body: 'no JSON' }, []],
  ['that was sent twice', { status: 409, body: { error: { publicCode: 'I-02' } } }, []],
  ['that was sent twice, in an answer that went well', { body: { error: { publicCode: 'I-02' } } }, []],
  ['without a banking app', { body: { action: qr } }, ['waitForBank', 'refuse']],
])('what is known of a payment %s', async (_, answer, expected) => {
  answers.payments = answer;
  mockSheet.canOpen = false;
  const { heard, sending } = events();
  await outcomeOf(startPayment({ ...order, sending }));
  expect(heard).toEqual(['begin', ...expected]);
});

test.each([
  ['android', 1],
  ['ios', 0],
] as const)(
  'on %s a sheet that closes after the bank has answered lets %i details out',
  async (os, sentOut) => {
    jest.replaceProperty(Platform, 'OS', os);
    jest.useFakeTimers();
    answers = { ...answers, payments: { body: { action: { type: 'redirect' } } }, details: { body: {} } };
    const { heard, sending } = events();
    const outcome = outcomeOf(startPayment({ ...order, sending }));
    await jest.advanceTimersByTimeAsync(0);
    // Android's timers are suspended from here on.
    mockSheet.ears.get('PaymentDetailsEvent')!({});
    mockSheet.end({ code: 'Cancelled' }, true);
    expect((await outcome)[0]).toBe('PaymentCancelledError');
    await jest.advanceTimersByTimeAsync(2000);
    expect(sent.filter(({ path }) => path.endsWith('/details'))).toHaveLength(sentOut);
    expect(heard).toEqual(['begin', 'waitForBank', 'cancel']);
    jest.useRealTimers();
    jest.restoreAllMocks();
  },
);

test('a payment whose sheet was closed by Android while the bank is asked may still be paid', async () => {
  answers.payments = { body: { action: { type: 'redirect' } } };
  const { heard, sending } = events();
  const outcome = outcomeOf(startPayment({ ...order, sending }));
  await new Promise(resolve => setTimeout(resolve, 10));
  mockSheet.end(new Error('DropIn result is null'), true);
  expect((await outcome)[0]).toBe('PaymentError');
  // Neither cancelled nor refused, so its ticket is looked for.
  expect(heard).toEqual(['begin', 'waitForBank']);
});

test('linking asks for nothing but to remember the method, and cannot do so by a transfer', async () => {
  answers.payments = { body: { resultCode: 'Authorised' } };
  await startPayment({ orderId: LINK_PAYMENT_METHOD_ORDER, amount: 0, storePaymentMethod: true });
  const [methods, payment] = sent;
  expect(methods!.body).toMatchObject({ amount: { value: 0 }, shopperLocale: 'en-US' });
  expect(methods!.body.allowedPaymentMethods).not.toContain('ideal');
  expect(payment!.body).toMatchObject({ storePaymentMethod: true, tolviaOrder: null });
  expect(mockSheet.opened.mock.lastCall[0].cardOptions.showsStorePaymentMethodField).toBe(false);
});

test('of two payments at once the second is refused before it does anything', async () => {
  let finish = () => {};
  const first = payAlone(() => new Promise<void>(resolve => (finish = resolve)));
  const second = jest.fn();
  await expect(payAlone(second)).rejects.toThrow(PaymentBusyError);
  expect(second).not.toHaveBeenCalled();
  finish();
  await first;
  await payAlone(second);
  expect(second).toHaveBeenCalled();
});

import { AdyenDropIn } from '@adyen/react-native';
import { NativeEventEmitter, Platform } from 'react-native';
import { allowMeasuring } from './facts/measuring';
import { RNAdyenModule } from './payments';

jest.mock('@adyen/react-native', () => ({
  ...jest.requireActual('@adyen/react-native/lib/commonjs/core/constants'),
  AdyenDropIn: { open: jest.fn(), hide: jest.fn(), handle: jest.fn() },
}));

const library = jest.mocked(AdyenDropIn as typeof AdyenDropIn & { open: (...given: unknown[]) => void });

const config = {
  darkmode: false,
  paymentMethodsJsonStr: '{"paymentMethods":[]}',
  environment: 'europe',
  clientKey: 'live_KEY',
  amount: { value: 250, currency: 'EUR' as const },
  reference: 'test',
  returnUrl: { ios: 'ravelo://', android: 'adyencheckout://com.quorvane.ravelo' },
  locale: 'nl',
  countryCode: 'BE',
  cardOptions: { showsStorePaymentMethodField: true, showsHolderNameField: false },
};

const heard: Record<string, (event: object) => void> = {};
const submitted = ['didSubmitCallback', { paymentData: { paymentMethod: { type: 'scheme' } } }] as const;
const failed = (errorCode?: string) => ['didFailCallback', { errorCode, message: errorCode }] as const;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(NativeEventEmitter.prototype, 'addListener').mockImplementation((name, listener) => {
    heard[name] = listener as (event: object) => void;
    return { remove: () => undefined } as never;
  });
});

test.each`
  system       | events                                               | hidden | what
  ${'android'} | ${[failed('noClientKey')]}                           | ${0}   | ${'never opened'}
  ${'android'} | ${[failed('canceledByShopper')]}                     | ${1}   | ${'the traveller closed'}
  ${'android'} | ${[submitted, failed('unknown')]}                    | ${1}   | ${'fails while it pays'}
  ${'android'} | ${[submitted, failed('unknown'), failed('unknown')]} | ${1}   | ${'tells its end twice'}
  ${'ios'}     | ${[failed('noClientKey')]}                           | ${1}   | ${'never opened'}
`('on $system a sheet that $what is hidden $hidden times', async ({ system, events, hidden }) => {
  Platform.OS = system;
  const payment = RNAdyenModule.startPayment(config);
  for (const [name, event] of events) heard[name]!(event);
  await expect(payment).rejects.toThrow();
  expect(library.hide).toHaveBeenCalledTimes(hidden);
});

test.each([
  ['is cancelled while nothing was sent', [], { code: 'Cancelled' }],
  ['has an unknown outcome once it was sent', [submitted], new Error('DropIn result is null')],
])('a payment whose sheet was closed by Android %s', async (_, events, failure) => {
  Platform.OS = 'android';
  const payment = RNAdyenModule.startPayment(config);
  const closed = ['didFailCallback', { errorCode: 'unknown', message: 'DropIn result is null' }] as const;
  for (const [name, event] of [...events, closed]) heard[name]!(event);
  await expect(payment).rejects.toMatchObject(failure);
  expect(library.hide).toHaveBeenCalledTimes(1);
});

test.each([true, false])('the provider counts only with the consent: %s', isAllowed => {
  allowMeasuring(isAllowed);
  RNAdyenModule.startPayment(config).catch(() => undefined);
  expect(library.open).toHaveBeenLastCalledWith(
    { paymentMethods: [] },
    expect.objectContaining({ analytics: { enabled: isAllowed } }),
  );
});

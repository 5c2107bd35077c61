import { setInBackground } from './appState';
import { openPage } from './browser';
import { openDialog } from './dialogs';
import { emit } from './events';
import { machine } from './machine';
import { nothing } from './nothing';

interface Offer {
  /** The local network adds cards for every outcome. */
  testCards?: { number: string; says: string }[];
  storedPaymentMethods?: { id: string; type: string; name: string }[];
}
interface Payment {
  amount: { value: number; currency: string };
  returnUrl: string;
}

let close = nothing as () => void;

/** On Android the sheet is a screen of its own, so the app is in the background while it is open. */
const coverApp = (isCovered: boolean) => {
  if (machine.system === 'android') setInBackground(isCovered);
};

const encrypt = (value: string) => `test_${value}`;
const cardOf = (number: string) => ({
  type: 'scheme',
  encryptedCardNumber: encrypt(number),
  encryptedExpiryMonth: encrypt('03'),
  encryptedExpiryYear: encrypt('2030'),
  encryptedSecurityCode: encrypt('737'),
});

const openSheet = ({ testCards = [], storedPaymentMethods = [] }: Offer, { amount, returnUrl }: Payment) => {
  const ways = [
    ...storedPaymentMethods.map(({ id, type, name }) => [name, { type, storedPaymentMethodId: id }] as const),
    ...testCards.map(({ number, says }) => [`${number.slice(-4)}: ${says}`, cardOf(number)] as const),
  ];
  const payWith = (paymentMethod: object) => () => {
    close();
    // The sheet can't be closed while a payment is being processed.
    close = openDialog({ title: 'Payment in progress', buttons: {} });
    emit('didSubmitCallback', { paymentData: { paymentMethod, amount, returnUrl } });
  };
  coverApp(true);
  close = openDialog({
    title: `Payment of € ${(amount.value / 100).toFixed(2)}`,
    buttons: {
      ...Object.fromEntries(ways.map(([name, method]) => [`Pay with ${name}`, payWith(method)])),
      'Close the payment': cancel,
    },
    onBack: cancel,
  });
};

const hide = () => {
  close();
  close = nothing;
  coverApp(false);
};

/** Phones report why the sheet has gone before the app is in front again. */
const endSheet = (reason: { errorCode: string; message: string }) => {
  close();
  emit('didFailCallback', reason);
  hide();
};

const cancel = () => endSheet({ errorCode: 'canceledByShopper', message: 'Cancelled' });

/** Shows the page of the traveller's bank. Closing it without an answer also closes the sheet. */
const askBank = ({ url = '', paymentData }: { url?: string; paymentData: string }) => {
  close();
  close = openPage(url, {
    onClose: isAnswered => (isAnswered ? emit('didProvideCallback', { paymentData, details: {} }) : cancel()),
  });
};

/** Opens the app by its icon, as after a visit to a banking app. Android then closes the payment sheet. */
export const openByIcon = () => {
  const losesSheet = machine.system === 'android' && close !== nothing;
  if (losesSheet) endSheet({ errorCode: 'unknown', message: 'DropIn result is null' });
  else setInBackground(false);
};

export const paymentModules = {
  AdyenDropIn: { open: openSheet, handle: askBank, hide },
  // The app only uses the sheet, but the library loads them all.
  AdyenAction: {},
  AdyenApplePay: {},
  AdyenCSE: {},
  AdyenComponentBus: {},
  AdyenGooglePay: {},
  AdyenInstant: {},
  SessionHelper: {},
};

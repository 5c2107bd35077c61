import { isUnreadAnswer } from '@/utils/doubleTap';
import { addBackButtonListener } from '../../backButton';
import {
  cancelled,
  resultOf,
  type PaymentEvents,
  type PaymentReply,
  type PaymentSheetConfig,
  type PaymentSheetResult,
} from '../../types/payments';
import { add } from '../dialog';
import { showBank } from './bank';
import { showChoices, type Offer } from './choices';
import { sheetStyle } from './style';
import { words } from './words';

interface Ears {
  submit: (event: PaymentEvents['PaymentEvent']) => void;
  details: (event: PaymentEvents['PaymentDetailsEvent']) => void;
}

const readOffer = (text: string): Offer => {
  const offer: Offer | null = JSON.parse(text);
  return typeof offer === 'object' && offer ? offer : {};
};

/** Opens the sheet, and returns the functions by which the app continues it. */
export const openSheet = (config: PaymentSheetConfig, { submit, details }: Ears) => {
  const { amount, locale, darkmode, returnUrl, cardOptions } = config;
  const offer = readOffer(config.paymentMethodsJsonStr);
  const text = words[locale as keyof typeof words] ?? words.en;
  const price = `€ ${(amount.value / 100).toFixed(2).replace('.', ',')}`;

  const dialog = add(document.body, 'dialog', '', { colorScheme: darkmode ? 'dark' : 'light' });
  dialog.className = 'payment';
  dialog.setAttribute('aria-label', text.title);
  const dropUnread = (event: MouseEvent) => {
    if (!isUnreadAnswer(dialog, event)) return;
    event.preventDefault();
    event.stopPropagation();
  };
  dialog.addEventListener('click', dropUnread, true);
  add(dialog, 'style', sheetStyle());
  add(dialog, 'div').className = 'stripes';
  const header = add(dialog, 'header');
  add(header, 'h2', text.title);
  add(header, 'b', price);
  const closeButton = add(header, 'button', '×');
  closeButton.className = 'close';
  closeButton.setAttribute('aria-label', text.close);
  add(dialog, 'p', text.note);
  const content = add(dialog, 'div');

  let settle: { resolve: (result: PaymentSheetResult) => void; reject: (error: Error) => void };
  const result = new Promise<PaymentSheetResult>((resolve, reject) => {
    settle = { resolve, reject };
  });
  const close = () => {
    forgetBack();
    dialog.close();
    dialog.remove();
  };
  // The sheet can't be closed while a payment is being processed.
  const setCharging = (isCharging: boolean) => {
    closeButton.disabled = isCharging;
    closeButton.style.visibility = isCharging ? 'hidden' : '';
  };
  const leave = () => {
    if (closeButton.disabled) return;
    close();
    settle.reject(cancelled());
  };
  closeButton.addEventListener('click', leave);
  const forgetBack = addBackButtonListener(() => {
    leave();
    return true;
  });
  dialog.addEventListener('cancel', event => {
    event.preventDefault();
    leave();
  });
  // Browsers close a dialog on the second Escape in a row, in spite of `preventDefault`.
  dialog.addEventListener('close', () => {
    if (!dialog.isConnected) return;
    if (closeButton.disabled) dialog.showModal();
    else leave();
  });

  showChoices(content, {
    offer,
    text,
    payText: amount.value ? `${text.pay} ${price}` : text.link,
    canRemember: cardOptions.showsStorePaymentMethodField,
    onPay: choice => {
      setCharging(true);
      submit({ ...choice, amount, returnUrl: returnUrl.android });
    },
  });
  dialog.showModal();

  return {
    result,
    goOn(reply: PaymentReply) {
      const { action } = reply;
      if (!action) {
        close();
        settle.resolve(resultOf(reply));
        return;
      }
      content.replaceChildren();
      setCharging(false);
      showBank(content, action, text, locale, () => {
        setCharging(true);
        details({ paymentData: action.paymentData, details: {} });
      });
    },
    fail(message: string) {
      close();
      settle.reject(new Error(message));
    },
  };
};

import type { PaymentSubmission } from '../../types/payments';
import { add } from '../dialog';
import type { Words } from './words';

/** The local network's answer to the request for payment methods. */
export interface Offer {
  paymentMethods?: { type: string; name: string }[];
  storedPaymentMethods?: { id: string; type: string; name: string; lastFour?: string }[];
  testCards?: { number: string; says: string }[];
}

type Choice = Pick<PaymentSubmission, 'paymentMethod' | 'storePaymentMethod'>;

interface Given {
  offer: Offer;
  text: Words;
  payText: string;
  canRemember: boolean;
  onPay: (choice: Choice) => void;
}

const CARD_TYPES = ['scheme', 'bcmc'];

const addField = (
  parent: HTMLElement,
  label: string,
  value: string,
  autocomplete: AutoFill,
  className = '',
) => {
  const frame = add(parent, 'label', label);
  frame.className = className;
  const input = add(frame, 'input');
  Object.assign(input, { value, autocomplete, inputMode: 'numeric', required: true });
  return input;
};

/** Offers a test card for each outcome; another number can be typed. */
const addCardForm = (parent: HTMLElement, text: Words, cards: NonNullable<Offer['testCards']>) => {
  const form = add(parent, 'div');
  form.className = 'card';
  const picker = add(form, 'label', text.testCard);
  picker.className = 'wide';
  const select = add(picker, 'select');
  for (const { number, says } of cards) add(select, 'option', `${number.slice(-4)}: ${says}`).value = number;
  const number = addField(form, text.number, cards[0]?.number ?? '', 'cc-number', 'wide');
  const expiry = addField(form, text.expiry, '03/30', 'cc-exp');
  const code = addField(form, text.code, '737', 'cc-csc');
  select.addEventListener('change', () => {
    number.value = select.value;
  });
  return {
    form,
    // The test provider accepts unencrypted fields that begin with this word.
    read: () => {
      const [month, year] = expiry.value.split('/');
      return {
        encryptedCardNumber: `test_${number.value}`,
        encryptedExpiryMonth: `test_${month?.trim() ?? ''}`,
        encryptedExpiryYear: `test_20${year?.trim().slice(-2) ?? ''}`,
        encryptedSecurityCode: `test_${code.value}`,
      };
    },
  };
};

/** Shows all payment methods, stored ones first, with the first one selected. */
export const showChoices = (parent: HTMLElement, { offer, text, payText, canRemember, onPay }: Given) => {
  const { paymentMethods = [], storedPaymentMethods = [], testCards = [] } = offer;
  const form = add(parent, 'form');
  const ways: { input: HTMLInputElement; method: PaymentSubmission['paymentMethod']; isCard: boolean }[] = [];
  const addWay = (group: HTMLElement, name: string, detail: string, method: { type: string }) => {
    const label = add(group, 'label');
    label.className = 'way';
    const input = add(label, 'input');
    Object.assign(input, { type: 'radio', name: 'way', checked: ways.length === 0 });
    add(label, 'span', name);
    if (detail) add(label, 'small', `•••• ${detail}`);
    ways.push({
      input,
      method,
      isCard: !('storedPaymentMethodId' in method) && CARD_TYPES.includes(method.type),
    });
  };

  if (storedPaymentMethods.length) {
    const group = add(form, 'fieldset');
    add(group, 'legend', text.saved);
    for (const { id, type, name, lastFour } of storedPaymentMethods)
      addWay(group, name, lastFour ?? '', { type, storedPaymentMethodId: id } as { type: string });
  }
  const group = add(form, 'fieldset');
  if (storedPaymentMethods.length) add(group, 'legend', text.others);
  for (const { type, name } of paymentMethods) addWay(group, name, '', { type });

  const card = addCardForm(form, text, testCards);
  const remember = add(form, 'label');
  remember.className = 'way';
  const box = add(remember, 'input');
  box.type = 'checkbox';
  add(remember, 'span', text.remember);
  const pay = add(form, 'button', payText);
  pay.className = 'pay';

  const chosen = () => ways.find(({ input }) => input.checked);
  const fit = () => {
    const way = chosen();
    card.form.hidden = !way?.isCard;
    card.form.style.display = way?.isCard ? '' : 'none';
    for (const input of card.form.querySelectorAll('input')) input.disabled = !way?.isCard;
    const isStored = Boolean(way && 'storedPaymentMethodId' in way.method);
    remember.style.display = canRemember && !isStored ? '' : 'none';
    pay.disabled = !way;
  };
  fit();
  form.addEventListener('change', fit);
  form.addEventListener('submit', event => {
    event.preventDefault();
    const way = chosen();
    if (!way) return;
    pay.disabled = true;
    pay.textContent = text.busy;
    const { method, isCard } = way;
    const paymentMethod = isCard ? { ...method, ...card.read() } : method;
    onPay({ paymentMethod, storePaymentMethod: box.checked });
  });
  pay.focus({ preventScroll: true });
};

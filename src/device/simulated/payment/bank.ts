import qrcode from 'qrcode-generator';
import type { PaymentAction } from '../../types/payments';
import { add } from '../dialog';
import type { Words } from './words';

const showPage = (parent: HTMLElement, text: Words, address: string, language: string) => {
  const page = new URL(address, window.location.href);
  page.searchParams.set('language', language);
  const frame = add(parent, 'iframe');
  frame.title = text.bank;
  frame.src = page.href;
};

/** The second step, on the page or in the app of the traveller's bank. `onDone` is called after the bank's answer. */
export const showBank = (
  parent: HTMLElement,
  { type, url = '', qrCodeData = '', paymentData }: PaymentAction,
  text: Words,
  language: string,
  onDone: () => void,
) => {
  const channel = new BroadcastChannel('payment');
  channel.addEventListener('message', ({ data }) => {
    if (data !== paymentData) return;
    channel.close();
    onDone();
  });
  if (type !== 'qrCode') {
    showPage(parent, text, url, language);
    return;
  }
  const note = add(parent, 'p', text.scan);
  const code = qrcode(0, 'M');
  code.addData(qrCodeData);
  code.make();
  const drawing = add(parent, 'div');
  drawing.className = 'code';
  drawing.innerHTML = code.createSvgTag({ scalable: true, margin: 0 });
  const form = add(parent, 'form');
  const button = add(form, 'button', text.openApp);
  Object.assign(button, { type: 'button', className: 'pay' });
  button.addEventListener('click', () => {
    for (const part of [note, drawing, form]) part.remove();
    showPage(parent, text, new URL(url).searchParams.get('page') ?? '', language);
  });
};

import PDFDocument from 'pdfkit';
import type { Account } from '../accounts';
import type { InLanguages, Language } from '../pages/page';
import { products } from '../tickets/products';
import type { HeldTicket } from '../tickets/types';
import { fitName, PLAIN } from './names';

const words: Record<'title' | 'of' | 'travellers' | 'used' | 'total' | 'page', InLanguages> = {
  title: { nl: 'Aankoopbewijs', fr: "Preuve d'achat", en: 'Proof of purchase' },
  of: { nl: 'Tickets van', fr: 'Tickets de', en: 'Tickets of' },
  travellers: { nl: 'reizigers', fr: 'voyageurs', en: 'travellers' },
  used: { nl: 'Gebruikt op', fr: 'Utilisé le', en: 'Used on' },
  total: { nl: 'Totaal', fr: 'Total', en: 'Total' },
  page: { nl: 'Bladzijde', fr: 'Page', en: 'Page' },
};

const BOLD = require.resolve('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf');

/** In points, on A4. */
const LEFT = 50;
const MIDDLE = 170;
const RIGHT = 545;
const TOP = 130;
const BOTTOM = 770;
const USES_IN_A_ROW = 4;

const euros = (cents: number) => `€ ${(cents / 100).toFixed(2).replace('.', ',')}`;
const priceOf = ({ channel, price }: HeldTicket) => (channel === 'support' ? 0 : price);

const timeOf = (language: Language) => {
  const format = new Intl.DateTimeFormat(`${language}-BE`, {
    dateStyle: 'short',
    timeStyle: 'short',
    timeZone: 'Europe/Brussels',
  });
  return (moment: number) => format.format(moment);
};

const chunks = <Item>(items: Item[], size: number): Item[][] =>
  items.length ? [items.slice(0, size), ...chunks(items.slice(size), size)] : [];

/** A document with the selected tickets, on several pages if necessary. */
export const documentOf = (account: Account, tickets: HeldTicket[], language: Language) => {
  const title = `Ravelo – ${words.title[language]}`;
  const time = timeOf(language);
  const pdf = new PDFDocument({
    size: 'A4',
    autoFirstPage: false,
    displayTitle: true,
    info: { Title: title },
  });

  const name = [account.person.givenName, account.person.familyName].filter(Boolean).join(' ');
  const holder = fitName(pdf, name, account.email);

  const write = (text: string, x: number, y: number, { size = 10, font = PLAIN, endsThere = false } = {}) => {
    pdf.font(font, size);
    const start = endsThere ? x - pdf.widthOfString(text) : x;
    pdf.text(text, start, y, { lineBreak: false, baseline: 'alphabetic' });
  };
  const rule = (y: number) => pdf.moveTo(LEFT, y).lineTo(RIGHT, y).stroke('#cccccc');

  let pages = 0;
  let y = Infinity;
  /** Returns where a block of this height starts, if necessary on a new page. */
  const place = (height: number) => {
    if (y + height > BOTTOM) {
      pages += 1;
      pdf.addPage();
      write(title, LEFT, 60, { size: 18, font: BOLD });
      write(`${words.of[language]} ${holder.text}`, LEFT, 82, { font: holder.font });
      write(`${words.page[language]} ${pages}`, LEFT, 800, { size: 8 });
      rule(100);
      y = TOP;
    }
    const start = y;
    y += height;
    rule(y - 18);
    return start;
  };

  for (const ticket of tickets) {
    const { productId, travellers, rides, boughtAt } = ticket;
    const uses = chunks(
      rides.map(({ from }) => time(from)),
      USES_IN_A_ROW,
    );
    const top = place(34 + 13 * uses.length);
    const name = products[productId]!.info.name![language]!;
    write(time(boughtAt), LEFT, top);
    write(travellers > 1 ? `${name} – ${travellers} ${words.travellers[language]}` : name, MIDDLE, top, {
      font: BOLD,
    });
    write(euros(priceOf(ticket)), RIGHT, top, { endsThere: true });
    uses.forEach((row, index) => {
      const start = index ? '' : `${words.used[language]} `;
      write(start + row.join('  ·  '), MIDDLE, top + 14 + 13 * index, { size: 8 });
    });
  }
  const total = tickets.reduce((sum, ticket) => sum + priceOf(ticket), 0);
  const top = place(34);
  write(words.total[language], LEFT, top, { font: BOLD });
  write(euros(total), RIGHT, top, { font: BOLD, endsThere: true });
  pdf.end();
  return pdf;
};

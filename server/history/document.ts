import type { Account } from '../accounts';
import type { InLanguages, Language } from '../pages/page';
import { products } from '../tickets/products';
import type { HeldTicket } from '../tickets/types';
import { writePdf, type Sheet, type Words } from './pdf';

const words: Record<'title' | 'of' | 'travellers' | 'used' | 'total' | 'page', InLanguages> = {
  title: { nl: 'Aankoopbewijs', fr: "Preuve d'achat", en: 'Proof of purchase' },
  of: { nl: 'Tickets van', fr: 'Tickets de', en: 'Tickets of' },
  travellers: { nl: 'reizigers', fr: 'voyageurs', en: 'travellers' },
  used: { nl: 'Gebruikt op', fr: 'Utilisé le', en: 'Used on' },
  total: { nl: 'Totaal', fr: 'Total', en: 'Total' },
  page: { nl: 'Bladzijde', fr: 'Page', en: 'Page' },
};

const LEFT = 50;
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

interface Block {
  height: number;
  words: Words[];
}

const chunks = <Item>(items: Item[], size: number): Item[][] =>
  items.length ? [items.slice(0, size), ...chunks(items.slice(size), size)] : [];

/** The lines of a ticket: type, price and uses. */
const blockOf = (ticket: HeldTicket, language: Language): Block => {
  const time = timeOf(language);
  const { travellers } = ticket;
  const name = products[ticket.productId]!.info.name![language]!;
  const uses = chunks(
    ticket.rides.map(({ from }) => time(from)),
    USES_IN_A_ROW,
  );
  return {
    height: 34 + 13 * uses.length,
    words: [
      { x: LEFT, y: 0, text: time(ticket.boughtAt) },
      {
        x: 170,
        y: 0,
        bold: true,
        text: travellers > 1 ? `${name} – ${travellers} ${words.travellers[language]}` : name,
      },
      { x: RIGHT, y: 0, text: euros(priceOf(ticket)), endsThere: true },
      ...uses.map((row, index) => ({
        x: 170,
        y: 14 + 13 * index,
        size: 8,
        text: `${index ? '' : `${words.used[language]} `}${row.join('  ·  ')}`,
      })),
    ],
  };
};

/** A document with the selected tickets, on several pages if necessary. */
export const documentOf = (account: Account, tickets: HeldTicket[], language: Language): Buffer => {
  const title = words.title[language];
  const holder = [account.person.givenName, account.person.familyName].filter(Boolean).join(' ');
  const sheets: Sheet[] = [];
  let y = Infinity;
  const place = ({ height, words: inside }: Block) => {
    if (y + height > BOTTOM) {
      sheets.push({
        lines: [100],
        words: [
          { x: LEFT, y: 60, text: `Ravelo – ${title}`, size: 18, bold: true },
          { x: LEFT, y: 82, text: `${words.of[language]} ${holder}` },
          { x: LEFT, y: 800, text: `${words.page[language]} ${sheets.length + 1}`, size: 8 },
        ],
      });
      y = TOP;
    }
    const sheet = sheets.at(-1)!;
    sheet.words.push(...inside.map(one => ({ ...one, y: one.y + y })));
    sheet.lines.push(y + height - 18);
    y += height;
  };

  for (const ticket of tickets) place(blockOf(ticket, language));
  const total = tickets.reduce((sum, ticket) => sum + priceOf(ticket), 0);
  place({
    height: 34,
    words: [
      { x: LEFT, y: 0, text: words.total[language], bold: true },
      { x: RIGHT, y: 0, text: euros(total), bold: true, endsThere: true },
    ],
  });
  return writePdf(`Ravelo – ${title}`, sheets);
};

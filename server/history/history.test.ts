import { inflateSync } from 'node:zlib';
import { fastify } from 'fastify';
import { createCompany } from '../company';
import { createClock, createWorld } from '../world';
import { serveHistory } from '.';
import { allTicketsOf, historyOf } from './history';
import { saldoOf } from './ticketCards';

const clock = createClock();
clock.stop();
clock.set(Date.parse('2027-01-05T08:00:00Z'));
const company = createCompany(createWorld({ clock }));
const app = fastify();
void app.register(serveHistory, company);
afterAll(() => app.close());

const [traveller, other] = ['tickets', 'complete'].map(kind =>
  company.accounts.all().find(one => one.kind === kind)!,
) as [ReturnType<typeof company.accounts.all>[0], ReturnType<typeof company.accounts.all>[0]];

test('two years, month by month, the latest first', () => {
  const history = historyOf(allTicketsOf(company, traveller));
  expect(history.map(({ year }) => year)).toEqual([2027, 2026, 2025]);
  const months = history.flatMap(({ year, months: all }) => all!.map(({ month }) => year * 12 + month));
  expect(months).toEqual([...new Set(months)].sort((one, another) => another - one));
  const items = history.flatMap(({ months: all }) => all!).flatMap(({ products }) => products!);
  expect(items.length).toBeGreaterThan(80);
  expect(new Set(items.map(({ id }) => id)).size).toBe(items.length);
  expect(historyOf(allTicketsOf(company, other))).toEqual([]);
});

/** The selected tickets as a document, asked for by the account with this id. */
const askForDocument = async (id?: string) => {
  const ids = allTicketsOf(company, traveller).map(ticket => ticket.id);
  const token = id && (await company.tokens.issue(id)).access_token;
  const url = `/products/history/pdf?ids=${encodeURIComponent(ids.join(','))}`;
  return app.inject({ url, headers: token ? { authorization: `Bearer ${token}` } : {} });
};

test('only the holder of tickets gets them as a document', async () => {
  const answers = [
    await askForDocument(),
    await askForDocument(other.id),
    await askForDocument(traveller.id),
  ];
  expect(answers.map(({ statusCode }) => statusCode)).toEqual([401, 404, 200]);
});

test.each([
  ['Şule Cœur', 'Şœ'],
  ['Иван Đặng', 'ИванĐặ'],
  ['Đặng'.normalize('NFD'), 'Đặ'],
  ['דוד כהן', 'דוכהן'],
  ['Ẍanten', 'X'],
  ['王小明', '@'],
])('the document for %s has its letters, or what comes closest', async (name, letters) => {
  traveller.person.givenName = name;
  const { rawPayload } = await askForDocument(traveller.id);
  const text = rawPayload.toString('latin1');
  const parts = [...text.matchAll(/FlateDecode\n>>\nstream\n(.*?)\nendstream/gs)].map(([, part]) =>
    inflateSync(Buffer.from(part!, 'latin1')).toString('latin1'),
  );
  // The table of letters for copying text.
  for (const letter of letters) {
    expect(parts.join()).toContain(`<${letter.charCodeAt(0).toString(16).padStart(4, '0')}>`);
  }
});

test('a card is known by its number alone', () => {
  const now = clock.now();
  expect(saldoOf('d0021abc1abc1abc', now)).toMatchObject({ saldo: 3, cardNumber: 'D0021ABC1ABC1ABC' });
  expect(saldoOf('D0024ABC4ABC4ABC', now)).toMatchObject({ errorMessage: { en: expect.any(String) } });
  expect(saldoOf('constructor', now).cardNumber).toBeUndefined();
});

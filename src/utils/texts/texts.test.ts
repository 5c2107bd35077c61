import { en } from './en';
import { fr } from './fr';
import { nl } from './nl';
import type { TextKey, Texts } from './types';

const english: Texts = en;
const keys = Object.keys(english) as TextKey[];

/** English titles that end with an unnecessary space; the other languages don't have it. */
const strayBlanks: TextKey[] = [
  'adyen_refusal_modal_title',
  'delete_account',
  'error_description_unauthorized',
  'error_title',
  'verify_name_updating_profile_error_title',
];

/** Words that are the same in several languages. All other texts that equal the English one weren't translated. */
const shared =
  'bus e-mail english flex français kelbo km min nederlands ok p ravelo station stations ticket tickets tolvia tram trams';
const dutch = 'account filter in inbox log metro recent route school sec';
const french =
  'destination digital h horizontal message minute minutes notification notifications options pdf quve train trains vertical';

/** The parts that a translation must have in common with the English text: placeholders, formatting and line breaks. */
const formOf = (text: string) =>
  JSON.stringify({
    placeholders: [...new Set(text.match(/%\{\w+\}/g))].sort(),
    bold: text.split('**').length - 1,
    strong: text.split('__').length - 1,
    lines: text.split('\n').map(line => /^(?:[-*]|\d\.) /.exec(line)?.[0]),
    joins: [text.startsWith(' '), text.endsWith(' ')],
    isUnderWay: text.endsWith('...'),
  });

const keysWhere = (isAtFault: (key: TextKey) => boolean) => keys.filter(isAtFault);

it('closes every mark', () => {
  const isOpen = (text: string, mark: string) => text.split(mark).length % 2 === 0;
  expect(keysWhere(key => isOpen(english[key], '**') || isOpen(english[key], '__'))).toEqual([]);
});

it('breaks no French line before a mark', () => {
  expect(keysWhere(key => / [:;!?»]|« /.test(fr[key]))).toEqual([]);
});

describe.each([
  ['Dutch', nl, `${shared} ${dutch}`],
  ['French', fr, `${shared} ${french}`],
])('%s', (_language, table, alike) => {
  it('has the English keys, in their order', () => {
    expect(Object.keys(table)).toEqual(keys);
  });

  it('gives each text the form of the English one', () => {
    const model = (key: TextKey) => (strayBlanks.includes(key) ? english[key].trimEnd() : english[key]);
    expect(keysWhere(key => formOf(table[key]) !== formOf(model(key)))).toEqual([]);
  });

  it('leaves no text empty', () => {
    expect(keysWhere(key => !table[key].trim())).toEqual(['undefined']);
  });

  it('highlights words that stand in their text', () => {
    expect(table.delete_account_final_warning).toContain(table.delete_account_final_warning_highlight);
    expect(table.widget_suggestion_banner).toContain(table.widget_suggestion_banner_highlight);
  });

  it('leaves no text in English', () => {
    const known = new Set(alike.split(' '));
    const wordsOf = (text: string) => text.replace(/%\{\w+\}/g, '').match(/\p{L}[\p{L}-]*/gu) ?? [];
    const isForeign = (text: string) => wordsOf(text).some(word => !known.has(word.toLowerCase()));
    expect(keysWhere(key => table[key] === english[key] && isForeign(table[key]))).toEqual([]);
  });
});

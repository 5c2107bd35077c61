export type Span =
  | string
  | { type: 'strong' | 'em' | 's'; spans: Span[] }
  | { type: 'code_inline'; text: string }
  | { type: 'link'; address: string; spans: Span[] }
  | { type: 'image'; address: string; label: string };

type Rule = [RegExp, (match: string[]) => Span];

const entities: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: '\u00a0' };

const marked =
  (type: 'strong' | 'em' | 's') =>
  ([, , text = '']: string[]): Span => ({ type, spans: parseSpans(text) });

const plainLink = ([, address = '']: string[]): Span => ({ type: 'link', address, spans: [address] });

/** Tried in this order at every character that can start one of them. */
const rules: Rule[] = [
  [/^\\([\\`*_{}[\]()#+\-.!<>~|])/, ([, character = '']) => character],
  [/^\\(?=\n)/, () => ''],
  [/^(`+)\s?([^]*?[^`\s])\s?\1(?!`)/, ([, , text = '']) => ({ type: 'code_inline', text })],
  [
    /^!\[([^\]]*)\]\(\s*([^\s)]*)[^)]*\)/,
    ([, label = '', address = '']) => ({ type: 'image', address, label }),
  ],
  [
    /^\[((?:\[[^\]]*\]|[^[\]])*)\]\(\s*<?((?:\([^)\s]*\)|[^\s()<>])*)>?(?:\s+["'][^)]*["'])?\s*\)/,
    ([, text = '', address = '']) => ({ type: 'link', address, spans: parseSpans(text) }),
  ],
  [/^<((?:https?|mailto|tel):[^\s>]+)>/i, plainLink],
  [/^(https?:\/\/[^\s<]*[^\s<.,:;!?"')\]*_])/i, plainLink],
  [/^<br\s*\/?>\n?/i, () => '\n'],
  [/^<\/?[a-z][^>]*>/i, () => ''],
  [/^(\*\*|__)(?=\S)([^]*?\S)\1(?!\*)/, marked('strong')],
  [/^([*_])(?=[^\s*_])([^]*?[^\s*_])\1(?![*\w])/, marked('em')],
  [/^(~~)(?=\S)([^]*?\S)~~/, marked('s')],
  [/^&(amp|lt|gt|quot|nbsp);/, ([, name = '']) => entities[name] ?? ''],
];

const candidates = /[\\`![<*~&_]|https?:/gi;

/** Underscores and addresses inside a word are plain text. */
const isInWord = (source: string, at: number) =>
  /\w/.test(source.charAt(at - 1)) && /\w/.test(source.charAt(at));

export const parseSpans = (source: string): Span[] => {
  const spans: Span[] = [];
  const add = (span: Span) => {
    const last = spans.at(-1);
    if (typeof span === 'string' && typeof last === 'string') spans[spans.length - 1] = last + span;
    else if (span !== '') spans.push(span);
  };

  let position = 0;
  while (position < source.length) {
    candidates.lastIndex = position;
    const start = candidates.exec(source)?.index ?? source.length;
    add(source.slice(position, start));
    position = start;
    if (start === source.length) break;

    const rest = isInWord(source, start) ? '' : source.slice(start);
    const found = rules.find(([pattern]) => pattern.test(rest));
    const match = found?.[0].exec(rest);
    add(found && match ? found[1](match) : source.charAt(start));
    position += match?.[0].length ?? 1;
  }
  return spans;
};

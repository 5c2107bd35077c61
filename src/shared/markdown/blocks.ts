import { parseSpans, type Span } from './spans';

export type Block =
  | { type: 'paragraph'; spans: Span[] }
  | { type: 'heading'; level: number; spans: Span[] }
  | { type: 'bullet_list' | 'ordered_list'; first: number; items: Block[][] }
  | { type: 'blockquote'; blocks: Block[] }
  | { type: 'code_block'; text: string }
  | { type: 'hr' };

const heading = /^ {0,3}(#{1,6})\s+(.*?)\s*#*$/;
const rule = /^ {0,3}([-*_])(\s*\1){2,}\s*$/;
const fence = /^ {0,3}(```|~~~)/;
const quote = /^ {0,3}> ?/;
const item = /^( {0,3})([-*+]|\d{1,9}[.)])(\s+|$)/;

const isBlank = (line = '') => !line.trim();
const startsBlock = (line: string) => [heading, rule, fence, quote, item].some(start => start.test(line));
const isNumbered = (line: string) => /^\s*\d/.test(line);

/** The following lines, up to the first that doesn't belong to the block. */
const take = (lines: string[], belongs: (line: string, index: number) => boolean) => {
  const end = lines.findIndex((line, index) => index > 0 && !belongs(line, index));
  return lines.slice(0, end < 0 ? lines.length : end);
};

const nextFilled = (lines: string[], from: number) => lines.slice(from).find(line => !isBlank(line)) ?? '';

const takeItem = (lines: string[]) =>
  take(lines, (line, index) => {
    if (/^\s{2}/.test(nextFilled(lines, index))) return true;
    return !isBlank(line) && !isBlank(lines[index - 1]) && !startsBlock(line);
  });

/** Removes the list marker, and the same indentation from the following lines. */
const unwrapItem = ([first = '', ...others]: string[]) => {
  const { length } = item.exec(first)![0];
  const indent = new RegExp(`^\\s{0,${length}}`);
  return [first.slice(length), ...others.map(line => line.replace(indent, ''))];
};

const readList = (lines: string[]): [Block, number] => {
  const first = lines[0] ?? '';
  const items: Block[][] = [];
  let rest = lines;
  for (
    let next = first;
    item.test(next) && isNumbered(next) === isNumbered(first);
    next = nextFilled(rest, 0)
  ) {
    const own = takeItem(rest.slice(rest.indexOf(next)));
    rest = rest.slice(rest.indexOf(next) + own.length);
    items.push(parseBlocks(unwrapItem(own)));
  }
  const type = isNumbered(first) ? 'ordered_list' : 'bullet_list';
  return [{ type, first: Number.parseInt(first, 10) || 1, items }, lines.length - rest.length];
};

const readBlock = (lines: string[]): [Block, number] => {
  const line = lines[0] ?? '';
  const title = heading.exec(line);
  if (title) return [{ type: 'heading', level: title[1]!.length, spans: parseSpans(title[2]!) }, 1];
  if (rule.test(line)) return [{ type: 'hr' }, 1];
  if (fence.test(line)) {
    const code = take(lines, next => !fence.test(next));
    return [{ type: 'code_block', text: code.slice(1).join('\n') }, code.length + 1];
  }
  if (quote.test(line)) {
    const quoted = take(lines, next => quote.test(next) || (!isBlank(next) && !startsBlock(next)));
    return [
      { type: 'blockquote', blocks: parseBlocks(quoted.map(next => next.replace(quote, ''))) },
      quoted.length,
    ];
  }
  if (item.test(line)) return readList(lines);
  const text = take(lines, next => !isBlank(next) && !startsBlock(next));
  return [{ type: 'paragraph', spans: parseSpans(text.map(next => next.trim()).join('\n')) }, text.length];
};

export const parseBlocks = (lines: string[]): Block[] => {
  const blocks: Block[] = [];
  let rest = lines;
  while (rest.length) {
    if (isBlank(rest[0])) {
      rest = rest.slice(1);
      continue;
    }
    const [block, used] = readBlock(rest);
    blocks.push(block);
    rest = rest.slice(used);
  }
  return blocks;
};

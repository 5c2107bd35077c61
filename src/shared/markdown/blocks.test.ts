import { parseBlocks, type Block } from './blocks';
import type { Span } from './spans';

const drawSpan = (span: Span): string => {
  if (typeof span === 'string') return span;
  if (span.type === 'code_inline') return `<code>${span.text}</code>`;
  if (span.type === 'image') return `<image ${span.address} ${span.label}>`;
  const inner = span.spans.map(drawSpan).join('');
  return span.type === 'link' ? `<${span.address}>${inner}</>` : `<${span.type}>${inner}</>`;
};

const drawBlock = (block: Block): string => {
  switch (block.type) {
    case 'heading':
      return `h${block.level}(${block.spans.map(drawSpan).join('')})`;
    case 'paragraph':
      return block.spans.map(drawSpan).join('');
    case 'bullet_list':
    case 'ordered_list': {
      const sign = block.type === 'ordered_list' ? `${block.first}.` : '-';
      return `[${sign} ${block.items.map(item => item.map(drawBlock).join(' ')).join(' | ')}]`;
    }
    case 'blockquote':
      return `quote(${block.blocks.map(drawBlock).join(' ')})`;
    case 'code_block':
      return `code(${block.text})`;
    case 'hr':
      return '---';
  }
};

const draw = (source: string) => parseBlocks(source.split('\n')).map(drawBlock).join(' / ');

test.each([
  ['paragraphs', 'one\ntwo\n\nthree', 'one\ntwo / three'],
  ['headings', '## Stop **12** ##', 'h2(Stop <strong>12</>)'],
  ['emphasis in emphasis', '**bold *both* bold** ~~gone~~', '<strong>bold <em>both</> bold</> <s>gone</>'],
  ['signs that mean nothing', '2 * 3 * 4, snake_case_name, **open', '2 * 3 * 4, snake_case_name, **open'],
  ['escapes', String.raw`\*plain\* &amp; <b>tags</b>`, '*plain* & tags'],
  ['links', '[the *site*](https://a.org/b_(c) "Title")', '<https://a.org/b_(c)>the <em>site</></>'],
  ['bare addresses', 'See https://a.org/x_y.', 'See <https://a.org/x_y>https://a.org/x_y</>.'],
  ['pictures', '![Map](//a.org/m.png)', '<image //a.org/m.png Map>'],
  ['lists in lists', '- a\n  1. b\n  2. c\n\n- d\n\nafter', '[- a [1. b | c] | d] / after'],
  ['a list begins where it says', '3. a\n4. b', '[3. a | b]'],
  ['a list ends where another begins', '- a\n1. b', '[- a] / [1. b]'],
  ['lines that go on', '- a\nstill a\n> b\nstill b', '[- a\nstill a] / quote(b\nstill b)'],
  ['code is left alone', '```\n# **a**\n```\n`*b*`', 'code(# **a**) / <code>*b*</code>'],
  ['a rule', 'a\n\n***\nb', 'a / --- / b'],
  ['nothing', '\n\n', ''],
])('%s', (_, source, expected) => {
  expect(draw(source)).toBe(expected);
});

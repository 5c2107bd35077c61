import { parseBlocks, type Block } from './markdown/blocks';
import type { Span } from './markdown/spans';

const wordsOf = (spans: Span[]): string =>
  spans
    .map(span => {
      if (typeof span === 'string') return span;
      if (span.type === 'image') return span.label;
      return 'text' in span ? span.text : wordsOf(span.spans);
    })
    .join('');

const linesOf = (block: Block): string[] => {
  switch (block.type) {
    case 'hr':
      return [];
    case 'code_block':
      return [block.text];
    case 'blockquote':
      return block.blocks.flatMap(linesOf);
    case 'bullet_list':
    case 'ordered_list':
      return block.items.flat().flatMap(linesOf);
    default:
      return [wordsOf(block.spans)];
  }
};

/** Removes the formatting from Markdown, for screen readers. */
export const plainText = (markdown?: string | null) =>
  parseBlocks((markdown ?? '').split(/\r?\n/))
    .flatMap(linesOf)
    .join('\n');

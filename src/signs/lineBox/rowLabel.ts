import type { Line } from '@/backend/graphqlOperations';
import { t } from '@/utils/translate';
import type { SplitLines } from './splitAndSortLines';

/** The row's label for screen readers: the first lines, then the number of others. */
export const rowLabel = (
  lines: Line[],
  { linesSummary, linesExpanded }: SplitLines,
  maxLines = linesSummary.length,
) => {
  if (!lines.length) return '';
  const told = linesSummary.slice(0, maxLines);
  const others = linesSummary.length - told.length + linesExpanded.length;
  const lineTranslation = t(others === 1 ? 'acc_stop_card_line' : 'acc_stop_card_lines');
  return [
    t(lines.length === 1 ? 'line' : 'acc_stop_card_lines'),
    told.map(line => line.numberPublic).join(', '),
    others > 0 && t('acc_stop_card_label_lines', { others, lineTranslation }),
  ]
    .filter(Boolean)
    .join(' ');
};

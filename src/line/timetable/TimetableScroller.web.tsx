import { useDeferredValue, type CSSProperties, type KeyboardEvent } from 'react';
import type { LineTimetableRow } from '@/backend/graphqlOperations';
import type { ScrollerProps } from './partProps';

const frame: CSSProperties = {
  flex: 1,
  overflow: 'auto',
  overscrollBehavior: 'contain',
  // Keeps a focused departure from being covered by the pinned line.
  scrollPaddingLeft: 56,
};
const content: CSSProperties = { width: 'max-content', minWidth: '100%', paddingBottom: 48 };

/** The visible part is rendered first, the rest of the day afterwards. */
const firstSight = (rows: LineTimetableRow[]) =>
  rows.slice(0, 8).map(row => ({ ...row, columns: row.columns?.slice(0, 16) }));

const directions: Partial<Record<string, 'previousElementSibling' | 'nextElementSibling'>> = {
  ArrowLeft: 'previousElementSibling',
  ArrowRight: 'nextElementSibling',
};

/** The Tab key moves between stops, the arrow keys between departures. */
const walk = (event: KeyboardEvent) => {
  const direction = directions[event.key];
  const here = event.target;
  if (!direction || !(here instanceof HTMLButtonElement)) return;
  let next = here[direction];
  while (next && !(next instanceof HTMLButtonElement)) next = next[direction];
  if (!next) return;
  event.preventDefault();
  here.tabIndex = -1;
  next.tabIndex = 0;
  next.focus();
};

/** A single native scroll area with sticky parts, so that no script runs while scrolling. */
export const TimetableScroller = ({ rows, head, renderRow }: ScrollerProps) => {
  const drawn = useDeferredValue(rows, firstSight(rows));
  return (
    <div role="presentation" style={frame} onKeyDown={walk}>
      <div style={content}>
        {head}
        {drawn.map(renderRow)}
      </div>
    </div>
  );
};

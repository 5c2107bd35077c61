import { useDeferredValue, type CSSProperties } from 'react';
import type { LineTimetableRow } from '@/backend/graphqlOperations';
import type { ScrollerProps } from './TimetableScroller';

const frame: CSSProperties = { flex: 1, overflow: 'auto', overscrollBehavior: 'contain' };
const content: CSSProperties = { width: 'max-content', minWidth: '100%', paddingBottom: 48 };

/** What fits on a screen is drawn at once, the rest of the day when that is there. */
const firstSight = (rows: LineTimetableRow[]) =>
  rows.slice(0, 8).map(row => ({ ...row, columns: row.columns?.slice(0, 16) }));

/** One scroller of the browser's own, in which the pinned parts are sticky: no script runs while it moves. */
export const TimetableScroller = ({ rows, renderRow }: ScrollerProps) => {
  const drawn = useDeferredValue(rows, firstSight(rows));
  return (
    <div style={frame}>
      <div style={content}>{drawn.map(renderRow)}</div>
    </div>
  );
};

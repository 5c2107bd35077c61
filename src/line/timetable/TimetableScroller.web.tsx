import { useDeferredValue, type CSSProperties } from 'react';
import type { ScrollerProps } from './TimetableScroller';

const frame: CSSProperties = { flex: 1, overflow: 'auto', overscrollBehavior: 'contain' };
const content: CSSProperties = { width: 'max-content', minWidth: '100%', paddingBottom: 48 };
const fittingOnScreen = 8;

/** One scroller of the browser's own, in which the pinned parts are sticky: no script runs while it moves. */
export const TimetableScroller = ({ rows, renderRow }: ScrollerProps) => {
  // The rows below the screen are drawn when those that can be seen are there.
  const drawn = useDeferredValue(rows, rows.slice(0, fittingOnScreen));
  return (
    <div style={frame}>
      <div style={content}>{drawn.map(renderRow)}</div>
    </div>
  );
};

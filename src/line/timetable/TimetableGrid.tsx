import type { Line, LineTimetableRow } from '@/backend/graphqlOperations';
import { TimetableRow } from './TimetableRow';
import { TimetableScroller } from './TimetableScroller';

interface Props {
  line: Line;
  rows: LineTimetableRow[];
}

/** The stops of a line below each other, the rides of its day side by side. */
export const TimetableGrid = ({ line, rows }: Props) => (
  <TimetableScroller
    rows={rows}
    renderRow={(row, index) => (
      <TimetableRow
        key={`${row.stopId}-${index}`}
        row={row}
        line={line}
        first={index === 0}
        last={index === rows.length - 1}
      />
    )}
  />
);

import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import type { Line, LineTimetableRow, Stop } from '@/backend/graphqlOperations';
import type { RideAtStop } from '@/signs/useOpenRide';
import { Pinned } from './Pinned';
import { TimetableRow } from './TimetableRow';
import { TimetableScroller } from './TimetableScroller';

interface Props {
  line: Line;
  rows: LineTimetableRow[];
  /** Above the first stop. */
  head?: ReactNode;
  onPressStop: (stop: Pick<Stop, 'id'>) => void;
  onPressRide: (ride: RideAtStop) => void;
}

/** One row per stop, one column per ride. */
export const TimetableGrid = ({ line, rows, head, onPressStop, onPressRide }: Props) => {
  const { width } = useWindowDimensions();
  return (
    <TimetableScroller
      rows={rows}
      head={<Pinned style={{ width }}>{head}</Pinned>}
      renderRow={(row, index) => (
        <TimetableRow
          key={`${row.stopId}-${index}`}
          row={row}
          line={line}
          first={index === 0}
          last={index === rows.length - 1}
          onPressStop={onPressStop}
          onPressRide={onPressRide}
        />
      )}
    />
  );
};

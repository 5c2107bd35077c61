import type { ReactElement } from 'react';
import type { LineTimetableRow } from '@/backend/graphqlOperations';
import type { CellStyle } from './cellStyles';

export interface PassageBoxProps {
  look: CellStyle;
  time: string;
  deviation: string;
  /** In a browser the Tab key leads to this one of its row. */
  isEntry: boolean;
  onPress: () => void;
}

export interface ScrollerProps {
  rows: LineTimetableRow[];
  head: ReactElement;
  renderRow: (row: LineTimetableRow, index: number) => ReactElement;
}

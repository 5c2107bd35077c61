import type { ReactElement } from 'react';
import type { LineTimetableRow } from '@/backend/graphqlOperations';
import type { CellStyle } from './cellStyles';

export interface PassageBoxProps {
  look: CellStyle;
  time: string;
  deviation: string;
  /** The only cell of its row in the browser's tab order. */
  isEntry: boolean;
  onPress: () => void;
}

export interface ScrollerProps {
  rows: LineTimetableRow[];
  head: ReactElement;
  renderRow: (row: LineTimetableRow, index: number) => ReactElement;
}

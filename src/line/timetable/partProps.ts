import type { ReactElement } from 'react';
import type { LineTimetableRow } from '@/backend/graphqlOperations';
import type { Look } from './looks';

export interface PassageBoxProps {
  look: Look;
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

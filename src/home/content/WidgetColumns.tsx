import type { ReactElement, ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { column } from '@/shared/styleUtil';
import { useIsWide } from '@/shared/useIsWide';
import { divideIntoColumns } from './columns';

const ROOM_FOR_THREE = 1300;
const WIDTH = 480;

const useColumnCount = () => {
  const { width } = useWindowDimensions();
  const isWide = useIsWide();
  if (!isWide) return 1;
  return width >= ROOM_FOR_THREE ? 3 : 2;
};

/** The width and the number of columns for the current window. */
export const useHomeFrame = () => {
  const count = useColumnCount();
  return count === 1 ? column : { ...column, maxWidth: count * WIDTH };
};

interface Props {
  /** Shown above the first widget. */
  first?: ReactNode;
  /** The approximate height of each widget; by default all are the same. */
  sizes?: number[];
  children: ReactElement[];
}

/** The widgets in order, column by column. */
export const WidgetColumns = ({ first, sizes, children }: Props) => {
  const count = useColumnCount();
  if (count === 1) {
    return (
      <>
        {first}
        {children}
      </>
    );
  }
  const columns = divideIntoColumns(sizes ?? children.map(() => 1), count);
  return (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={{ flex: 1, minWidth: 0, gap: 16 }}>
          {index === 0 && first}
          {columns[index]?.map(widget => children[widget])}
        </View>
      ))}
    </View>
  );
};

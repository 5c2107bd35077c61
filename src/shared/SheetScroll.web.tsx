import { useMemo, type Ref } from 'react';
import { FlatList, ScrollView, StyleSheet, type FlatListProps, type ScrollViewProps } from 'react-native';

// Set by the sheet: whether a finger scrolls the content or moves the sheet.
const { content } = StyleSheet.create({
  content: { touchAction: 'var(--scrolling-by-finger, none)' } as object,
});

/** The scroll view for a `Sheet`: a finger first moves the sheet, and scrolls once it is fully open. */
export const SheetScrollView = ({ style, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView {...props} style={[content, style]} />
);

/** A `FlatList` for a `Sheet`. */
export const SheetFlatList = <Item,>({
  style,
  ...props
}: FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }) => {
  // Memoised, since a new style array would render the whole list.
  const look = useMemo(() => [content, style], [style]);
  return <FlatList {...props} style={look} />;
};

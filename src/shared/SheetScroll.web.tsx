import { useMemo, type Ref } from 'react';
import { FlatList, ScrollView, StyleSheet, type FlatListProps, type ScrollViewProps } from 'react-native';

// The sheet sets this variable: whether a finger scrolls the content or moves the sheet.
const { content } = StyleSheet.create({
  content: { touchAction: 'var(--scrolling-by-finger, none)' } as object,
});

/** Scrolling content of a `Sheet`: a finger moves the sheet first and scrolls once it stands at its highest point. */
export const SheetScrollView = ({ style, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView {...props} style={[content, style]} />
);

/** The same for long lists. */
export const SheetFlatList = <Item,>({
  style,
  ...props
}: FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }) => {
  // A new style array would render the whole list.
  const look = useMemo(() => [content, style], [style]);
  return <FlatList {...props} style={look} />;
};

import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { offScreen } from './offScreen';

interface Props {
  ref?: Ref<View>;
  isAtFirstSight: boolean;
  children: ReactNode;
}

const { row } = StyleSheet.create({ row: { paddingHorizontal: 12, paddingTop: 10 } });

/** The room of one item on the board. */
export const Row = ({ ref, isAtFirstSight, children }: Props) => {
  // With `offScreen` a browser paints a visible row some frames late, so the first rows go without it.
  const [isSeenAtOnce] = useState(isAtFirstSight);
  return (
    <View ref={ref} style={[row, !isSeenAtOnce && offScreen]}>
      {children}
    </View>
  );
};

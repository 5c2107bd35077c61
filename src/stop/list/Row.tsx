import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { offScreen } from './offScreen';

interface Props {
  ref?: Ref<View>;
  isAtFirstSight: boolean;
  children: ReactNode;
}

const { row } = StyleSheet.create({ row: { paddingHorizontal: 12, paddingTop: 10 } });

export const Row = ({ ref, isAtFirstSight, children }: Props) => {
  // With `offScreen`, browsers paint visible rows a few frames late, so the first rows don't use it.
  const [isSeenAtOnce] = useState(isAtFirstSight);
  return (
    <View ref={ref} style={[row, !isSeenAtOnce && offScreen]}>
      {children}
    </View>
  );
};

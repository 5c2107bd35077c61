import { StyleSheet, View } from 'react-native';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';

const bar = (width: number, height: number) => ({ width, height, borderRadius: 4 });

const styles = StyleSheet.create({
  rows: { gap: 10 },
  row: { flexDirection: 'row', gap: 8 },
  vehicle: bar(28, 29),
  line: bar(40, 29),
  signal: { ...bar(16, 16), marginLeft: 'auto' },
  description: bar(200, 19),
  direction: bar(100, 16),
  number: { ...bar(40, 16), marginLeft: 'auto' },
});

export const CardSkeleton = () => (
  <SkeletonPlaceholder>
    <View style={styles.rows}>
      <View style={styles.row}>
        <View style={styles.vehicle} />
        <View style={styles.line} />
        <View style={styles.signal} />
      </View>
      <View style={styles.description} />
      <View style={styles.row}>
        <View style={styles.direction} />
        <View style={styles.number} />
      </View>
    </View>
  </SkeletonPlaceholder>
);

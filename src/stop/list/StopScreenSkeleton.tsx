import { StyleSheet, View } from 'react-native';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';

const styles = StyleSheet.create({
  rows: { gap: 10 },
  row: { width: '100%', height: 99, borderRadius: 8 },
});

/** Placeholder for the departures, with the same height. */
export const StopScreenSkeleton = () => (
  <SkeletonPlaceholder>
    <View style={styles.rows}>
      <View style={styles.row} />
      <View style={styles.row} />
      <View style={styles.row} />
      <View style={styles.row} />
    </View>
  </SkeletonPlaceholder>
);

import { StyleSheet, View } from 'react-native';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';

const bar = (width: number | `${number}%`, height: number) => ({ width, height, borderRadius: 4 });

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  apart: { flexDirection: 'row', justifyContent: 'space-between' },
  badge: bar(36, 26),
  title: bar('50%', 26),
  line: { height: 1 },
  short: bar(120, 16),
  shorter: bar(48, 16),
  small: bar(72, 14),
});

export const RideSkeleton = () => (
  <SkeletonPlaceholder>
    <View style={styles.rows}>
      <View style={styles.row}>
        <View style={styles.badge} />
        <View style={styles.title} />
      </View>
      <View style={styles.line} />
      {[0, 1].map(row => (
        <View key={row} style={styles.apart}>
          <View style={styles.short} />
          <View style={styles.shorter} />
        </View>
      ))}
      <View style={styles.small} />
      <View style={styles.row}>
        {[0, 1, 2, 3, 4].map(badge => (
          <View key={badge} style={styles.badge} />
        ))}
      </View>
    </View>
  </SkeletonPlaceholder>
);

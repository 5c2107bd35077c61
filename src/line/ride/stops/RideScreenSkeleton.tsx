import { StyleSheet, View } from 'react-native';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 50, paddingRight: 16 },
  cord: { width: 2, height: 50, marginLeft: 28 },
  pearl: { position: 'absolute', left: 21, width: 16, height: 16, borderRadius: 8 },
  name: { width: '67%', height: 26, marginLeft: 21, borderRadius: 5 },
  time: { marginLeft: 'auto', width: 40, height: 26, borderRadius: 5 },
});

export const RideScreenSkeleton = ({ linesCount = 13 }: { linesCount?: number }) => (
  <SkeletonPlaceholder>
    <View>
      {Array.from({ length: linesCount }, (_, index) => (
        <View key={index} style={styles.row}>
          <View style={styles.cord} />
          <View style={styles.pearl} />
          <View style={styles.name} />
          <View style={styles.time} />
        </View>
      ))}
    </View>
  </SkeletonPlaceholder>
);

import { StyleSheet, View } from 'react-native';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';

interface Props {
  linesCount?: number;
  departuresCount?: number;
}

const styles = StyleSheet.create({
  all: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', height: 50 },
  cord: { width: 2, height: 50, marginLeft: 29 },
  pearl: { position: 'absolute', left: 22, width: 16, height: 16, borderRadius: 8 },
  name: { width: '75%', height: 26, marginLeft: 18, borderRadius: 5 },
  stroke: { width: 18, height: 2 },
  departure: { width: 56, height: 38, borderRadius: 8 },
});

const times = (count: number) => Array.from({ length: count }, (_, index) => index);

export const LineScreenSkeleton = ({ linesCount = 6, departuresCount = 5 }: Props) => {
  return (
    <SkeletonPlaceholder>
      <View style={styles.all}>
        {times(linesCount).map(line => (
          <View key={line}>
            <View style={styles.row}>
              <View style={styles.cord} />
              <View style={styles.pearl} />
              <View style={styles.name} />
            </View>
            <View style={styles.row}>
              <View style={styles.cord} />
              {times(departuresCount).map(departure => (
                <View key={departure} style={styles.row}>
                  <View style={styles.stroke} />
                  <View style={styles.departure} />
                </View>
              ))}
            </View>
          </View>
        ))}
      </View>
    </SkeletonPlaceholder>
  );
};

import { View } from 'react-native';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';

const useStyles = createStyleSheetHook('stopscreenskeleton', ({ card }) => ({
  rows: { gap: 10 },
  row: { width: '100%', height: 99, padding: 12, borderRadius: 8, backgroundColor: card.background },
  shapes: { gap: 8 },
  line: { flexDirection: 'row', gap: 8 },
  icon: { width: 24, height: 24, borderRadius: 5 },
  badge: { width: 36, height: 24, borderRadius: 5 },
  time: { width: 56, height: 24, marginLeft: 'auto', borderRadius: 5 },
  destination: { width: '45%', height: 16, borderRadius: 5 },
  description: { width: '75%', height: 14, borderRadius: 5 },
}));

const Row = () => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <SkeletonPlaceholder>
        <View style={styles.shapes}>
          <View style={styles.line}>
            <View style={styles.icon} />
            <View style={styles.badge} />
            <View style={styles.time} />
          </View>
          <View style={styles.destination} />
          <View style={styles.description} />
        </View>
      </SkeletonPlaceholder>
    </View>
  );
};

/** Placeholder for the departures, with the same height and layout. */
export const StopScreenSkeleton = () => (
  <View style={useStyles().rows}>
    <Row />
    <Row />
    <Row />
    <Row />
  </View>
);

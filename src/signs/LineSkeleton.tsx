import { View } from 'react-native';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';

const useStyles = createStyleSheetHook('lineskeleton', ({ card }) => ({
  card: {
    width: '100%',
    marginBottom: 12,
    padding: 14,
    borderRadius: 8,
    backgroundColor: card.background,
  },
  row: { flexDirection: 'row', gap: 8 },
  line: { width: 35, height: 24, borderRadius: 5 },
  description: { flex: 1, height: 24, borderRadius: 5 },
  sign: { width: 24, height: 24, borderRadius: 5 },
}));

/** Placeholder for a line card that is being loaded. */
export const LineSkeleton = () => {
  const styles = useStyles();
  return (
    <View accessible style={styles.card}>
      <SkeletonPlaceholder>
        <View style={styles.row}>
          <View style={styles.line} />
          <View style={styles.description} />
          <View style={styles.sign} />
        </View>
      </SkeletonPlaceholder>
    </View>
  );
};

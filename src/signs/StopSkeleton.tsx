import { View } from 'react-native';
import { asOneElement } from '@/shared/accessibilityProps';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';
import type { SkeletonProps } from './PassagesSkeleton';

const useStyles = createStyleSheetHook('stopskeleton', ({ card }) => ({
  card: {
    width: '100%',
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: card.background,
  },
  shapes: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  icon: { width: 24, height: 24, borderRadius: 5 },
  name: { flex: 1, height: 24, borderRadius: 5 },
  description: { width: '100%', height: 36, borderRadius: 5 },
  line: { width: 35, height: 24, borderRadius: 5 },
}));

/** Placeholder for a stop card that is being loaded. */
export const StopSkeleton = ({ accessibilityLabel, accessibilityHint, style }: SkeletonProps) => {
  const styles = useStyles();
  const isSpoken = accessibilityLabel || accessibilityHint;
  return (
    <View {...(isSpoken && asOneElement(accessibilityLabel, accessibilityHint))} style={[styles.card, style]}>
      <SkeletonPlaceholder>
        <View style={styles.shapes}>
          <View style={styles.row}>
            <View style={styles.icon} />
            <View style={styles.name} />
            <View style={styles.icon} />
          </View>
          <View style={styles.description} />
          <View style={styles.row}>
            <View style={styles.line} />
            <View style={styles.line} />
            <View style={styles.line} />
            <View style={styles.line} />
            <View style={styles.line} />
          </View>
        </View>
      </SkeletonPlaceholder>
    </View>
  );
};

import { View, type StyleProp, type ViewStyle } from 'react-native';
import { asOneElement } from '@/shared/accessibilityProps';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';

export interface SkeletonProps {
  /** Screen readers only read the placeholder if it has a label or a hint. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  style?: StyleProp<ViewStyle>;
}

const useStyles = createStyleSheetHook('passagesskeleton', ({ card }) => ({
  block: { width: '100%', marginTop: 12, borderRadius: 8, backgroundColor: card.background },
  row: { flexDirection: 'row', gap: 16 },
  bar: { flex: 1, height: 30, borderRadius: 8 },
}));

/** Placeholder for the departures of a stop card. */
export const PassagesSkeleton = ({ accessibilityLabel, accessibilityHint, style }: SkeletonProps) => {
  const styles = useStyles();
  const isSpoken = accessibilityLabel || accessibilityHint;
  return (
    <View
      {...(isSpoken && asOneElement(accessibilityLabel, accessibilityHint))}
      style={[styles.block, style]}
    >
      <SkeletonPlaceholder>
        <View style={styles.row}>
          <View style={styles.bar} />
          <View style={styles.bar} />
          <View style={styles.bar} />
        </View>
      </SkeletonPlaceholder>
    </View>
  );
};

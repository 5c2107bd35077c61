import { View } from 'react-native';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';

const bar = { height: 14, borderRadius: 7 };

export const MessagesSkeleton = () => (
  <SkeletonPlaceholder>
    {['62%', '48%'].map(width => (
      <View key={width} style={{ padding: 16, gap: 10 }}>
        <View style={{ ...bar, width: 88 }} />
        <View style={{ ...bar, width: width as `${number}%` }} />
      </View>
    ))}
  </SkeletonPlaceholder>
);

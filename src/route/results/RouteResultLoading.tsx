import { View } from 'react-native';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';
import { InnerContainer, ROUTE_SUMMARY_MARGIN, ROUTE_SUMMARY_PADDING } from '../summary/routeSummaryStyles';

const times = { flexDirection: 'row', justifyContent: 'space-between' } as const;
const box = (width: number) => ({ width, height: 19, borderRadius: 4 });

/** Placeholder for a route. */
export const RouteResultLoading = ({ isShownInList = false }: { isShownInList?: boolean }) => (
  <InnerContainer
    $margin={isShownInList ? ROUTE_SUMMARY_MARGIN : 0}
    $padding={isShownInList ? ROUTE_SUMMARY_PADDING : 0}
    $isRounded={isShownInList}
  >
    <SkeletonPlaceholder>
      <View style={times}>
        <View style={box(92)} />
        <View style={box(111)} />
      </View>
      <View style={{ height: 24, marginTop: 16, borderRadius: 4 }} />
    </SkeletonPlaceholder>
  </InnerContainer>
);

import { useWindowDimensions, View } from 'react-native';
import type { RouteResult } from '@/backend/graphqlOperations';
import { PANEL } from '@/map/edgesBesidePanel';
import { asOneElement } from '@/shared/accessibilityProps';
import { asCard } from '@/shared/asCard';
import { columnWidth } from '@/shared/styleUtil';
import { screenWidth } from '@/shared/sizes';
import { useIsWide } from '@/shared/useIsWide';
import {
  InnerContainer,
  ROUTE_SUMMARY_MARGIN,
  ROUTE_SUMMARY_PADDING,
  StartEndContainer,
  TimeTransfersRow,
  TripStepsRow,
} from './routeSummaryStyles';
import { RouteStepIcons } from './RouteStepIcons';
import { getRouteSummaryAccessibilityLabel } from './spokenSummary';
import { DurationLabel } from './DurationLabels';
import { DayLabel, Disrupted, Times } from './Times';

interface Props {
  route: RouteResult;
  showDay: boolean;
  /** The card is inside a button with its own label. */
  isShownInList?: boolean;
  innerContainerPadding?: number;
  innerContainerMargin?: number;
}

/** In a narrower window there is no room for the day. */
const NARROW = 375;

/** Times, duration and steps of a route. */
export const RouteSummary = ({
  route,
  showDay,
  isShownInList = false,
  innerContainerPadding = 0,
  innerContainerMargin = 0,
}: Props) => {
  const isWide = useIsWide();
  const isNarrow = useWindowDimensions().width < NARROW;
  const margin = isShownInList ? ROUTE_SUMMARY_MARGIN : innerContainerMargin;
  const padding = isShownInList ? ROUTE_SUMMARY_PADDING : innerContainerPadding;
  const maxWidth = (isWide ? PANEL : Math.min(screenWidth, columnWidth(24))) - 2 * (margin + padding);
  return (
    <View {...(!isShownInList && asOneElement(getRouteSummaryAccessibilityLabel(route)))}>
      <InnerContainer
        {...(isShownInList && asCard)}
        // The button around it has the list's margin.
        $margin={isShownInList ? 0 : margin}
        $padding={padding}
        $isRounded={isShownInList}
      >
        {showDay && isNarrow && (
          <View style={{ flexDirection: 'row', marginBottom: 4 }}>
            <DayLabel mini bold route={route} />
          </View>
        )}
        <TimeTransfersRow>
          {showDay && !isNarrow && <DayLabel small medium route={route} />}
          <StartEndContainer>
            <Times {...route} />
          </StartEndContainer>
          <DurationLabel totalMinutes={route.totalMinutes ?? 0} />
        </TimeTransfersRow>
        <TripStepsRow>
          <RouteStepIcons withExtraInfo steps={route.steps ?? []} maxWidth={maxWidth} />
        </TripStepsRow>
        {!route.routeIsPossible && <Disrupted />}
      </InnerContainer>
    </View>
  );
};

import { View } from 'react-native';
import type { RouteResult as Route } from '@/backend/graphqlOperations';
import { memoised } from '@/shared/memoised';
import { SafeTouchable, type SafeTouchableProps } from '@/shared/SafeTouchable';
import { t } from '@/utils/translate';
import { RouteSummary } from './RouteSummary';
import { ROUTE_SUMMARY_MARGIN } from './routeSummaryStyles';
import { getRouteSummaryAccessibilityLabel } from './spokenSummary';

interface Props extends Pick<SafeTouchableProps, 'ref' | 'importantForAccessibility'> {
  route: Route;
  showDay: boolean;
  onPress: (route: Route, showDay: boolean) => void;
  /** Called when the mouse or the keyboard focus is on the route. */
  onHighlight?: (route: Route) => void;
}

/** A route in the list of results. */
export const RouteResult = memoised(({ route, showDay, onPress, onHighlight, ...props }: Props) => (
  <View onPointerEnter={() => onHighlight?.(route)}>
    <SafeTouchable
      {...props}
      delayPressIn={100}
      accessibilityRole="button"
      accessibilityLabel={getRouteSummaryAccessibilityLabel(route)}
      accessibilityHint={t('acc_route_summary_tap_for_details')}
      onPress={() => onPress(route, showDay)}
      onFocus={() => onHighlight?.(route)}
      style={{ marginHorizontal: ROUTE_SUMMARY_MARGIN, borderRadius: 8 }}
    >
      <RouteSummary isShownInList route={route} showDay={showDay} />
    </SafeTouchable>
  </View>
));

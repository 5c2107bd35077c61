import { useContext, useEffect, useMemo, useRef, type ReactElement } from 'react';
import { FlatList, View, type ListRenderItemInfo, type TextStyle } from 'react-native';
import type { RouteResult as Route } from '@/backend/graphqlOperations';
import { setAccessibilityFocus } from '@/device/screenReader';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { LoadMoreButton } from '@/shared/LoadMoreButton';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { useAppSelector } from '@/store/hooks';
import { isSameDayInBelgium } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { getActiveRoute } from '../store';
import { RouteResult } from '../summary/RouteResult';
import { keysOf } from './keysOf';

interface Props {
  routes: Route[];
  searchedFor: Date;
  onPress: (route: Route, showDay: boolean) => void;
  onHighlight?: (route: Route) => void;
  focusRow?: number;
  isLoadingEarlier: boolean;
  isLoadingLater: boolean;
  hasNoEarlier: boolean;
  hasNoLater: boolean;
  loadEarlier: () => void;
  loadLater: () => void;
}

/** In milliseconds, until the list has its final layout. */
const FOCUS_AFTER = 500;
/** The height of the banner that opens the followed route. */
const BANNER = 60;

/** Between the list and a button that has found nothing more. */
const NoMore = ({ visible, style }: { visible: boolean; style: TextStyle }) => (
  <View accessibilityLiveRegion="polite">
    {visible && (
      <Text small style={[{ textAlign: 'center' }, style]}>
        {t('error_title_no_routes')}
      </Text>
    )}
  </View>
);

const Gap = () => <View style={{ height: 12 }} />;

/** The routes, with buttons for earlier and later ones. */
export const ResultList = ({
  routes,
  searchedFor,
  onPress,
  onHighlight,
  focusRow,
  isLoadingEarlier,
  isLoadingLater,
  hasNoEarlier,
  hasNoLater,
  loadEarlier,
  loadLater,
}: Props) => {
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const hasActiveRoute = useAppSelector(state => getActiveRoute(state) !== undefined);
  const focused = useRef<View>(null);
  const keys = useMemo(() => keysOf(routes), [routes]);
  useEffect(() => {
    const timer = setTimeout(() => screenReaderEnabled && setAccessibilityFocus(focused), FOCUS_AFTER);
    return () => clearTimeout(timer);
  }, [routes, screenReaderEnabled]);

  const renderRow = ({ item, index }: ListRenderItemInfo<Route>): ReactElement => {
    const isFocused = index === focusRow;
    const showDay = !isSameDayInBelgium(item.departureTimestamp!, searchedFor);
    return (
      <RouteResult
        ref={isFocused ? focused : undefined}
        importantForAccessibility={isFocused ? 'yes' : 'auto'}
        route={item}
        showDay={showDay}
        onPress={onPress}
        onHighlight={onHighlight}
      />
    );
  };

  return (
    <FlatList
      data={routes}
      keyExtractor={(_, index) => keys[index]!}
      renderItem={renderRow}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={[columnWith(24), hasActiveRoute && { paddingBottom: BANNER }]}
      ListHeaderComponent={
        <>
          <LoadMoreButton
            title={t('routeplanner_earlier_routes')}
            icon="up"
            isLoading={isLoadingEarlier}
            accessibilityLabel={t('routeplanner_earlier_routes')}
            accessibilityHint={t('acc_routeplanner_earlier_trips')}
            onPress={loadEarlier}
          />
          <NoMore visible={hasNoEarlier} style={{ marginBottom: 12 }} />
        </>
      }
      ListFooterComponent={
        <>
          <NoMore visible={hasNoLater} style={{ marginTop: 12 }} />
          <LoadMoreButton
            title={t('routeplanner_later_routes')}
            icon="down"
            isLoading={isLoadingLater}
            accessibilityLabel={t('routeplanner_later_routes')}
            accessibilityHint={t('acc_routeplanner_later_trips')}
            onPress={loadLater}
          />
        </>
      }
    />
  );
};

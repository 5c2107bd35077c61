import { Suspense, useContext, useDeferredValue, useImperativeHandle, useMemo, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Stop, StopPassage, StopTimetableFetchReason } from '@/backend/graphqlOperations';
import type { Visualisation } from '@/line/dateTimeStrings';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { late } from '@/shared/late';
import { LoadMoreButton } from '@/shared/LoadMoreButton';
import { SheetFlatList } from '@/shared/SheetScroll';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { Departure } from '../Departure';
import { DepartureSectionHeader } from './DepartureSectionHeader';
import { findPulsating, isPassage, keyOf, leavingNext, listItems, type DepartureListItem } from './items';
import { PersonalizeButton } from './PersonalizeButton';
import { StopScreenSkeleton } from './StopScreenSkeleton';
import { useBoardStart } from './useBoardStart';
import { usePullToRefresh } from './usePullToRefresh';

export interface DepartureListCommands {
  /** To what leaves next; what has left stands above it. */
  scrollToStart: () => void;
}

interface Props {
  ref?: Ref<DepartureListCommands>;
  results?: StopPassage[];
  date: Date;
  dateTimeVisualisation: Visualisation;
  stopId: string;
  stop?: Stop | null;
  isFetching: boolean;
  hasError: boolean;
  hasMorePassagesToShow: boolean;
  showMoreItems: () => void;
  onRefreshPress: (reason: StopTimetableFetchReason) => Promise<void>;
  onChangeTimestamp: (date: Date, mode: Visualisation, reset: boolean) => void;
  showPersonalizeModal: () => void;
}

// Whoever has departures to read needs none of its pictures and cards.
const NoDepartures = late(async () => (await import('../states/NoDepartures')).NoDepartures);

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { paddingHorizontal: 12, paddingTop: 10 },
});

/** The board: what left, what leaves and when, or why there is nothing to tell. */
export const DepartureList = ({
  ref,
  results,
  date,
  dateTimeVisualisation,
  stopId,
  stop,
  isFetching,
  hasError,
  hasMorePassagesToShow,
  showMoreItems,
  onRefreshPress,
  onChangeTimestamp,
  showPersonalizeModal,
}: Props) => {
  const { height } = useWindowDimensions();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const isGone = Boolean(stop?.isRemoved || stop?.redirectId);
  const pull = usePullToRefresh(() => onRefreshPress('PULL_TO_REFRESH'), !isGone);

  const current = useMemo(
    () => listItems({ stop, passages: results, isFetching, hasError, hasMore: hasMorePassagesToShow }),
    [stop, results, isFetching, hasError, hasMorePassagesToShow],
  );
  // A refresh changes every row: drawn in slices, it never keeps a finger waiting. What leaves next comes at once.
  const deferred = useDeferredValue(current, []);
  const drawn = deferred.some(isPassage) ? deferred : leavingNext(current);
  const items = current.some(isPassage) ? drawn : current;
  const pulsating = findPulsating(items);
  const isWhole = items === deferred && items.some(isPassage);

  const { list, refAt, onScroll, scrollToStart, rowsAfterNow } = useBoardStart(items);
  useImperativeHandle(ref, () => ({ scrollToStart: () => scrollToStart() }));
  // Room to scroll as far as "now", however little follows it.
  const room = rowsAfterNow === undefined ? 0 : height * 0.7 - rowsAfterNow * 100;

  const draw = (item: DepartureListItem) => {
    if (isPassage(item)) {
      return <Departure departure={item} stopId={stopId} stop={stop} pulsate={item === pulsating} />;
    }
    if (item.type === 'SectionHeader') return <DepartureSectionHeader header={item} />;
    if (item.type === 'LoadMore') {
      return (
        <LoadMoreButton
          icon="up"
          title={t('stop_show_earlier')}
          isLoading={isFetching}
          onPress={() => {
            void logEvent('PRESS_SHOW_MORE');
            showMoreItems();
          }}
        />
      );
    }
    if (item.type === 'LoadingSkeleton') return <StopScreenSkeleton />;
    return hasError && !isGone && !stop?.isFlexOnly ? (
      <ErrorNotice
        error="error_getting_departures_for_stop"
        title={t('error_title')}
        showIcon={false}
        topMargin={18}
        retry={() => void onRefreshPress('ERROR_STATE_REFRESH_BUTTON')}
      />
    ) : (
      <Suspense fallback={null}>
        <NoDepartures
          stop={stop}
          isUnknown={!stop && !results}
          date={date}
          mode={dateTimeVisualisation}
          onChooseDate={chosen => onChangeTimestamp(chosen, 'date', true)}
        />
      </Suspense>
    );
  };

  return (
    <SheetFlatList
      ref={list}
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <View ref={refAt(index)} style={styles.row}>
          {draw(item)}
        </View>
      )}
      initialNumToRender={10}
      maxToRenderPerBatch={10}
      windowSize={5}
      showsVerticalScrollIndicator={false}
      onScroll={onScroll}
      style={styles.list}
      contentContainerStyle={{ paddingBottom: Math.max(height * 0.22, room) }}
      ListFooterComponent={
        isWhole && !screenReaderEnabled ? <PersonalizeButton onPress={showPersonalizeModal} /> : null
      }
      {...pull}
    />
  );
};

import {
  memo,
  Suspense,
  useContext,
  useDeferredValue,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  type Ref,
} from 'react';
import { StyleSheet, useWindowDimensions, View, type FlatList } from 'react-native';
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
import { findPulsating, isPassage, keyOf, listItems, type DepartureListItem } from './items';
import { PersonalizeButton } from './PersonalizeButton';
import { StopScreenSkeleton } from './StopScreenSkeleton';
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
  message: { paddingTop: 18 },
});

/** The board: what left, what leaves and when, or why there is nothing to tell. */
export const DepartureList = memo(
  ({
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
    const list = useRef<FlatList<DepartureListItem>>(null);
    const first = useRef<View>(null);
    const now = useRef<View>(null);
    const { height } = useWindowDimensions();
    const { screenReaderEnabled } = useContext(AccessibilityContext);
    const isGone = Boolean(stop?.isRemoved || stop?.redirectId);
    const pull = usePullToRefresh(() => onRefreshPress('PULL_TO_REFRESH'), !isGone);

    const current = useMemo(
      () => listItems({ stop, passages: results, isFetching, hasError, hasMore: hasMorePassagesToShow }),
      [stop, results, isFetching, hasError, hasMorePassagesToShow],
    );
    // A refresh changes every row: drawn in slices, it never keeps a finger waiting. The first rows come at once.
    const deferred = useDeferredValue(current);
    const items = current.some(isPassage) && deferred.some(isPassage) ? deferred : current;
    const pulsating = findPulsating(items);
    const hasRows = items.some(isPassage);

    const scrollToStart = () => {
      const [from, to] = [first, now].map(({ current: row }) => row?.getBoundingClientRect().top);
      const offset = from === undefined || to === undefined ? 0 : to - from;
      list.current?.scrollToOffset({ offset, animated: false });
    };
    useImperativeHandle(ref, () => ({ scrollToStart }));
    // Before the rows are seen, so that nothing jumps.
    const begin = useEffectEvent(scrollToStart);
    useLayoutEffect(() => {
      if (hasRows) begin();
    }, [hasRows]);

    // Room to scroll as far as "now", though only a message follows it.
    const isOver = hasRows && items.some(item => !isPassage(item) && item.type === 'EmptyList');

    const refOf = (item: DepartureListItem, index: number) => {
      if (index === 0) return first;
      return !isPassage(item) && item.type === 'SectionHeader' && item.from === 'now' ? now : undefined;
    };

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
          <View ref={refOf(item, index)} style={styles.row}>
            {draw(item)}
          </View>
        )}
        initialNumToRender={8}
        maxToRenderPerBatch={10}
        windowSize={8}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={{ paddingBottom: height * (isOver ? 0.7 : 0.22) }}
        ListFooterComponent={
          hasRows && !screenReaderEnabled ? <PersonalizeButton onPress={showPersonalizeModal} /> : null
        }
        {...pull}
      />
    );
  },
);
DepartureList.displayName = 'DepartureList';

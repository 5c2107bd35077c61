import {
  useCallback,
  useContext,
  useDeferredValue,
  useImperativeHandle,
  useMemo,
  type ReactElement,
  type Ref,
} from 'react';
import { StyleSheet, useWindowDimensions, type ListRenderItem } from 'react-native';
import type { StopPassage } from '@/backend/graphqlOperations';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { SheetFlatList } from '@/shared/SheetScroll';
import { Departure } from '@/signs/Departure';
import { BoardContext, type Board } from './BoardContext';
import { findPulsating, isPassage, keyOf, leavingNext, listItems, type DepartureListItem } from './items';
import { OtherItem } from './OtherItem';
import { PersonalizeButton } from './PersonalizeButton';
import { Row } from './Row';
import { useBoardStart } from './useBoardStart';
import { useBoardNavigation } from './useBoardNavigation';
import { usePullToRefresh } from './usePullToRefresh';

export interface DepartureListCommands {
  /** To the next departure; past ones are above it. */
  scrollToStart: () => void;
}

interface Props extends Omit<Board, 'isGone' | 'isUnknown' | 'openNewStop'> {
  ref?: Ref<DepartureListCommands>;
  results?: StopPassage[];
  /** What the stop's card has shown, until the first answer. */
  cardPassages?: StopPassage[];
  /** Scrolls with the rows. */
  header?: ReactElement;
  stopId: string;
  hasMorePassagesToShow: boolean;
}

const { fill } = StyleSheet.create({ fill: { flex: 1 } });

/** Past and coming departures, or the reason why there are none. */
export const DepartureList = ({
  ref,
  results,
  cardPassages,
  header,
  stopId,
  hasMorePassagesToShow,
  ...board
}: Props) => {
  const { stop, isFetching, hasError, onRefreshPress } = board;
  const { height } = useWindowDimensions();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const isGone = Boolean(stop?.isRemoved || stop?.redirectId);
  const pull = usePullToRefresh(() => onRefreshPress('PULL_TO_REFRESH'), !isGone);

  const current = useMemo(
    () =>
      listItems({
        stop,
        passages: results,
        cardPassages,
        isFetching,
        hasError,
        hasMore: hasMorePassagesToShow,
      }),
    [stop, results, cardPassages, isFetching, hasError, hasMorePassagesToShow],
  );
  // Deferred, since a refresh changes every row and would block presses. The first render only contains the next
  // departures.
  const deferred = useDeferredValue(current, []);
  const drawn = deferred.some(isPassage) ? deferred : leavingNext(current);
  const items = current.some(isPassage) ? drawn : current;
  const pulsating = findPulsating(items);
  const next = useMemo(() => leavingNext(items), [items]);
  const isWhole = Boolean(results) && items === deferred && items.some(isPassage);

  const { list, refAt, onScroll, scrollToStart, rowsAfterNow } = useBoardStart(items);
  useImperativeHandle(ref, () => ({ scrollToStart: () => scrollToStart() }));
  // Extra space, so that the list can be scrolled to the next departure even if few follow it.
  const room = rowsAfterNow === undefined ? 0 : height * 0.7 - rowsAfterNow * 100;
  const content = useMemo(() => ({ paddingBottom: Math.max(height * 0.22, room) }), [height, room]);

  const { openRide, openSolutions, openNewStop } = useBoardNavigation(stopId, stop, board.date);
  const renderItem: ListRenderItem<DepartureListItem> = useCallback(
    ({ item, index }) => (
      <Row ref={refAt(index)} isAtFirstSight={next.includes(item)}>
        {isPassage(item) ? (
          <Departure
            departure={item}
            pulsate={item === pulsating}
            onPress={openRide}
            onSolutionsPress={openSolutions}
          />
        ) : (
          <OtherItem item={item} />
        )}
      </Row>
    ),
    [refAt, next, pulsating, openRide, openSolutions],
  );

  return (
    <BoardContext value={{ ...board, isGone, isUnknown: !stop && !results, openNewStop }}>
      <SheetFlatList
        ref={list}
        data={items}
        keyExtractor={keyOf}
        renderItem={renderItem}
        initialNumToRender={10}
        maxToRenderPerBatch={10}
        windowSize={5}
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        style={fill}
        contentContainerStyle={content}
        ListHeaderComponent={header}
        ListFooterComponent={isWhole && !screenReaderEnabled ? PersonalizeButton : null}
        {...pull}
      />
    </BoardContext>
  );
};

import {
  BottomSheetFlatList,
  BottomSheetScrollView,
  useBottomSheetInternal,
  useScrollEventsHandlersDefault,
  type BottomSheetFlatListMethods,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet';
import { useCallback, type Ref } from 'react';
import type { FlatList, FlatListProps, ScrollView, ScrollViewProps } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

type Events = Required<ReturnType<typeof useScrollEventsHandlersDefault>>;

/** The library's `SCROLLABLE_STATUS.LOCKED`, which it doesn't export: the sheet isn't fully open. */
const LOCKED = 0;

/** While the sheet isn't fully open, the library also blocks scrolling by the app; this allows it. */
const useScrollEvents: typeof useScrollEventsHandlersDefault = (scrollable, offset) => {
  const isByHand = useSharedValue(false);
  const { animatedScrollableStatus: status } = useBottomSheetInternal();
  const events = useScrollEventsHandlersDefault(scrollable, offset) as Events;
  const { handleOnScroll, handleOnBeginDrag, handleOnEndDrag, handleOnMomentumEnd } = events;
  return {
    ...events,
    handleOnBeginDrag: useCallback<typeof handleOnBeginDrag>(
      (event, context) => {
        'worklet';
        isByHand.set(true);
        handleOnBeginDrag(event, context);
      },
      [handleOnBeginDrag, isByHand],
    ),
    handleOnScroll: useCallback<typeof handleOnScroll>(
      (event, context) => {
        'worklet';
        if (isByHand.get()) handleOnScroll(event, context);
      },
      [handleOnScroll, isByHand],
    ),
    handleOnEndDrag: useCallback<typeof handleOnEndDrag>(
      (event, context) => {
        'worklet';
        isByHand.set(false);
        handleOnEndDrag(event, context);
      },
      [handleOnEndDrag, isByHand],
    ),
    // Phones also report the end of the app's own movements, which the library would then undo.
    handleOnMomentumEnd: useCallback<typeof handleOnMomentumEnd>(
      (event, context) => {
        'worklet';
        if (status.get() !== LOCKED) handleOnMomentumEnd(event, context);
      },
      [handleOnMomentumEnd, status],
    ),
  };
};

const byHandOnly = { scrollEventsHandlersHook: useScrollEvents };

/** The scroll view for a `Sheet`: a finger first moves the sheet, and scrolls once it is fully open. */
export const SheetScrollView = ({ ref, children, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <BottomSheetScrollView {...props} {...byHandOnly} ref={ref as unknown as Ref<BottomSheetScrollViewMethods>}>
    {children}
  </BottomSheetScrollView>
);

/** A `FlatList` for a `Sheet`. */
export const SheetFlatList = <Item,>({
  ref,
  ...props
}: FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }) => (
  <BottomSheetFlatList {...props} {...byHandOnly} ref={ref as unknown as Ref<BottomSheetFlatListMethods>} />
);

import type { useScrollEventsHandlersDefault } from '@gorhom/bottom-sheet';
import { renderHook } from '@testing-library/react-native';
import { SheetScrollView } from './SheetScroll';

type Hook = typeof useScrollEventsHandlersDefault;

/** Called by the library to undo a movement. */
const mockScrollTo = jest.fn();
const mockSheet = {
  animatedSheetState: { value: 1 },
  animatedScrollableState: { set: () => undefined },
  animatedAnimationState: { get: () => ({}) },
  animatedHandleGestureState: { value: 0 },
  // Locked: the sheet is half open.
  animatedScrollableStatus: { value: 0, get: () => 0 },
};
jest.mock('react-native-reanimated', () => ({
  ...jest.requireActual('react-native-reanimated'),
  scrollTo: (...given: unknown[]) => mockScrollTo(...given),
}));
jest.mock('@gorhom/bottom-sheet/src/hooks/useBottomSheetInternal', () => ({
  useBottomSheetInternal: () => mockSheet,
}));
jest.mock('@gorhom/bottom-sheet', () => ({
  useBottomSheetInternal: () => mockSheet,
  ...jest.requireActual('@gorhom/bottom-sheet/src/hooks/useScrollEventsHandlersDefault'),
}));

test('a half open sheet holds its content under a finger, but not when the app scrolls it', () => {
  const { props } = SheetScrollView({}) as unknown as { props: { scrollEventsHandlersHook: Hook } };
  const { result } = renderHook(() => props.scrollEventsHandlersHook({} as never, { value: 0 } as never));
  const tell = (name: keyof ReturnType<Hook>, y: number) =>
    result.current[name]?.({ contentOffset: { y } } as never, {} as never);

  tell('handleOnScroll', 300);
  // Phones report it also at the end of the app's own movements.
  tell('handleOnMomentumEnd', 300);
  expect(mockScrollTo).not.toHaveBeenCalled();

  tell('handleOnBeginDrag', 0);
  tell('handleOnScroll', 20);
  expect(mockScrollTo).toHaveBeenCalledTimes(1);
});

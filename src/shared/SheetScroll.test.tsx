import type { useScrollEventsHandlersDefault } from '@gorhom/bottom-sheet';
import { renderHook } from '@testing-library/react-native';
import { SheetScrollView } from './SheetScroll';

type Hook = typeof useScrollEventsHandlersDefault;

const mockDefaults = {
  handleOnScroll: jest.fn(),
  handleOnEndDrag: jest.fn(),
  handleOnMomentumEnd: jest.fn(),
};
const mockStatus = { get: () => mockUnlocked };
let mockUnlocked = 0;

jest.mock('@gorhom/bottom-sheet', () => ({
  useScrollEventsHandlersDefault: () => ({ ...mockDefaults, handleOnBeginDrag: () => undefined }),
  useBottomSheetInternal: () => ({ animatedScrollableStatus: mockStatus }),
}));

const events = () => {
  const { props } = SheetScrollView({}) as unknown as { props: { scrollEventsHandlersHook: Hook } };
  return renderHook(() => props.scrollEventsHandlersHook({} as never, {} as never)).result.current;
};

it('leaves the content where the app has scrolled it, while the sheet is half open', () => {
  const { handleOnScroll, handleOnMomentumEnd } = events();
  handleOnScroll?.({} as never, {} as never);
  handleOnMomentumEnd?.({} as never, {} as never);
  expect(mockDefaults.handleOnScroll).not.toHaveBeenCalled();
  expect(mockDefaults.handleOnMomentumEnd).not.toHaveBeenCalled();

  mockUnlocked = 1;
  handleOnMomentumEnd?.({} as never, {} as never);
  expect(mockDefaults.handleOnMomentumEnd).toHaveBeenCalled();
});

import BottomSheet, {
  useGestureEventsHandlersDefault,
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import { createContext, useCallback, useContext, useImperativeHandle, useMemo, useRef } from 'react';
import { Platform, View } from 'react-native';
import { ReduceMotion, runOnJS } from 'react-native-reanimated';
import { useTheme } from 'styled-components/native';
import type { SheetProps } from './sheet/types';

export type { SheetCommands, SheetIndex, SheetProps } from './sheet/types';

type Parts = Pick<SheetProps, 'renderHandle' | 'onDragChange'>;

// Passed by context, because the library remounts the handle whenever its component changes.
const PartsContext = createContext<Parts>({});

const Handle = ({ animatedIndex }: BottomSheetHandleProps) =>
  useContext(PartsContext).renderHandle?.(animatedIndex);

/** Screen readers would find the library's own, as "Bottom Sheet" in every language. */
const Background = ({ style }: BottomSheetBackgroundProps) => <View pointerEvents="none" style={style} />;

const useDragEvents: typeof useGestureEventsHandlersDefault = () => {
  const { onDragChange } = useContext(PartsContext);
  const { handleOnStart, handleOnEnd, ...events } = useGestureEventsHandlersDefault();
  const report = useCallback((isDragged: boolean) => onDragChange?.(isDragged), [onDragChange]);
  return {
    ...events,
    handleOnStart: useCallback<typeof handleOnStart>(
      (source, event) => {
        'worklet';
        runOnJS(report)(true);
        handleOnStart(source, event);
      },
      [handleOnStart, report],
    ),
    handleOnEnd: useCallback<typeof handleOnEnd>(
      (source, event) => {
        'worklet';
        runOnJS(report)(false);
        handleOnEnd(source, event);
      },
      [handleOnEnd, report],
    ),
  };
};

const gestures = { gestureEventsHandlersHook: useDragEvents };

/** A panel that slides over a screen and stops at its snap points. The screen beside it can still be used. */
export const Sheet = ({
  ref,
  snapPoints,
  index = 0,
  onChange,
  onClose,
  onDragChange,
  renderHandle,
  backgroundStyle,
  children,
}: SheetProps) => {
  const theme = useTheme();
  const sheet = useRef<BottomSheet>(null);
  const parts = useMemo(() => ({ renderHandle, onDragChange }), [renderHandle, onDragChange]);

  useImperativeHandle(ref, () => ({
    snapToIndex: position => sheet.current?.snapToIndex(position),
    close: () => sheet.current?.close(),
  }));

  return (
    <PartsContext value={parts}>
      <BottomSheet
        ref={sheet}
        // The library's defaults would hide the content from screen readers, or be read in its place.
        accessible={false}
        accessibilityLabel={null}
        accessibilityRole={null}
        index={index}
        snapPoints={snapPoints}
        enableDynamicSizing={false}
        enableOverDrag={Platform.OS === 'ios'}
        overrideReduceMotion={ReduceMotion.Never}
        {...gestures}
        handleComponent={renderHandle ? Handle : null}
        style={{ borderRadius: 12, boxShadow: '0px -2px 16px rgba(0, 0, 0, 0.14)' }}
        backgroundComponent={Background}
        backgroundStyle={[
          { backgroundColor: theme.bottomPanel.background, borderRadius: 12 },
          backgroundStyle,
        ]}
        onChange={onChange}
        onClose={onClose}
      >
        {children}
      </BottomSheet>
    </PartsContext>
  );
};

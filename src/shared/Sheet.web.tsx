import {
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
  type FocusEvent,
} from 'react';
import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { listenToHands } from './sheet/gestures';
import { HeightControl } from './sheet/HeightControl';
import { heightsOf } from './sheet/position';
import { Slide } from './sheet/slide';
import type { SheetProps } from './sheet/types';

export type { SheetCommands, SheetIndex, SheetProps } from './sheet/types';

const fill: CSSProperties = { position: 'absolute', inset: 0, pointerEvents: 'none' };
const column: CSSProperties = { display: 'flex', flexDirection: 'column' };

// Clipped and not hidden: what is hidden can still be scrolled, and a browser does so to show what has the focus.
const room: CSSProperties = { ...fill, overflow: 'clip' };

const panelLook: CSSProperties = {
  ...column,
  position: 'absolute',
  top: '100%',
  left: 0,
  right: 0,
  // On a wide window the map stands beside it, and what belongs together stays together.
  maxWidth: 640,
  marginInline: 'auto',
  pointerEvents: 'auto',
  willChange: 'transform',
};

const handleLook: CSSProperties = {
  ...column,
  position: 'relative',
  // The focus reaches out of it.
  zIndex: 1,
  flexShrink: 0,
  touchAction: 'none',
  cursor: 'grab',
  userSelect: 'none',
};

const contentLook: CSSProperties = { ...column, position: 'relative', flex: 1, minHeight: 0 };

/** The sheet of the browser: moved by the page's compositor, without an animation library. */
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
  const panel = useRef<HTMLDivElement>(null);
  const handle = useRef<HTMLDivElement>(null);
  const [slide] = useState(() => new Slide(index));
  const [resting, setResting] = useState<number>();

  const rest = useEffectEvent((reached: number) => {
    if (reached === resting) return;
    setResting(reached);
    onChange?.(reached);
    if (reached < 0) onClose?.();
  });
  const measure = useEffectEvent(() => {
    const height = panel.current?.parentElement?.clientHeight;
    if (height) slide.setHeights(heightsOf(snapPoints, height));
  });
  const drag = useEffectEvent((isDragged: boolean) => onDragChange?.(isDragged));

  useLayoutEffect(() => {
    if (!panel.current || !handle.current) return;
    slide.attach(panel.current, reached => rest(reached));
    const stopListening = listenToHands(panel.current, handle.current, slide, isDragged => drag(isDragged));
    return () => {
      stopListening();
      slide.stop();
    };
  }, [slide]);

  const heights = snapPoints.join();
  // The observer tells the room at once, after the page is laid out and before it is painted. Asking for it would make
  // the browser lay out the page once more.
  useLayoutEffect(() => {
    const observer = new ResizeObserver(() => measure());
    if (panel.current?.parentElement) observer.observe(panel.current.parentElement);
    return () => observer.disconnect();
    // oxlint-disable-next-line react/exhaustive-effect-dependencies -- what is measured depends on them
  }, [heights]);

  useImperativeHandle(
    ref,
    () => ({ snapToIndex: position => slide.snapTo(position), close: () => slide.snapTo(-1) }),
    [slide],
  );

  /** Whoever walks through the content with the keyboard must see where they are. */
  const reveal = ({ target }: FocusEvent) => {
    const bottom = panel.current?.parentElement?.getBoundingClientRect().bottom ?? 0;
    const isHidden = target.getBoundingClientRect().bottom > bottom;
    if (isHidden && target.matches(':focus-visible')) slide.snapTo(snapPoints.length - 1);
  };

  return (
    <div style={room}>
      <div ref={panel} style={panelLook} onFocus={reveal}>
        <View
          style={[
            fill as object,
            {
              boxShadow: '0px -2px 16px rgba(0, 0, 0, 0.14)',
              backgroundColor: theme.bottomPanel.background,
              borderTopLeftRadius: 12,
              borderTopRightRadius: 12,
            },
            backgroundStyle,
          ]}
        />
        <div ref={handle} style={handleLook}>
          {renderHandle?.(slide.index)}
          <HeightControl
            index={resting ?? index}
            last={snapPoints.length - 1}
            onChange={position => slide.snapTo(position)}
          />
        </div>
        <div style={contentLook}>{children}</div>
      </div>
    </div>
  );
};

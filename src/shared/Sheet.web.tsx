import {
  useEffect,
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
import { listenToGestures } from './sheet/gestures';
import { GlidingIndex } from './sheet/glide';
import { HeightControl } from './sheet/HeightControl';
import { BesideContext } from './sheet/OverMap.web';
import { heightsOf } from './sheet/position';
import { Slide } from './sheet/slide';
import type { SheetProps } from './sheet/types';
import { useIsWide } from './useIsWide';

export type { SheetCommands, SheetIndex, SheetProps } from './sheet/types';

const fill: CSSProperties = { position: 'absolute', inset: 0, pointerEvents: 'none' };
const column: CSSProperties = { display: 'flex', flexDirection: 'column' };

// `clip` instead of `hidden`, since browsers scroll a hidden overflow to show the focused element.
const room: CSSProperties = { ...fill, overflow: 'clip' };

const panelLook: CSSProperties = {
  ...column,
  position: 'absolute',
  top: '100%',
  left: 0,
  right: 0,
  // On a wide screen without a map beside it, the content stays in one column.
  maxWidth: 640,
  marginInline: 'auto',
  pointerEvents: 'auto',
  willChange: 'transform',
};

/** Beside a map: the width of a large phone, for which the content is designed. */
const SIDE = 420;
const besideLook: CSSProperties = { right: 'auto', width: SIDE, maxWidth: 'none', marginInline: 0 };
const overMap: CSSProperties = { position: 'absolute', left: SIDE, right: 0, bottom: 0, zIndex: 1 };
const MIDDLE = 1;

const handleLook: CSSProperties = {
  ...column,
  position: 'relative',
  // Above the content, which would cover its focus outline.
  zIndex: 1,
  flexShrink: 0,
  touchAction: 'none',
  cursor: 'grab',
  userSelect: 'none',
};

const contentLook: CSSProperties = { ...column, position: 'relative', flex: 1, minHeight: 0 };

/** Moved by CSS transforms, without an animation library. */
export const Sheet = ({
  ref,
  snapPoints,
  standsBeside = false,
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
  const [resting, setResting] = useState<number>();
  const [besideIndex] = useState(() => new GlidingIndex(MIDDLE));
  const besideSheet = useRef<HTMLDivElement>(null);
  const [place, setPlace] = useState<HTMLElement | null>(null);
  const isBeside = useIsWide() && standsBeside;
  const [slide] = useState(() => new Slide(isBeside ? MIDDLE : index));

  const rest = useEffectEvent((reached: number) => {
    if (reached === resting) return;
    setResting(reached);
    onChange?.(reached);
    if (reached < 0) onClose?.();
  });
  const measure = useEffectEvent(() => {
    const height = panel.current?.parentElement?.clientHeight;
    if (!height) return;
    const heights = heightsOf(snapPoints, height);
    const highest = heights.at(-1) ?? 0;
    // If it almost fills the height, it fills it completely.
    const full = highest > height * 0.95 ? height : highest;
    slide.setHeights(isBeside ? heights.map(() => full) : heights);
  });
  const drag = useEffectEvent((isDragged: boolean) => onDragChange?.(isDragged));

  useLayoutEffect(() => {
    if (!panel.current || !handle.current) return;
    slide.attach(panel.current, reached => rest(reached));
    const stopListening = listenToGestures(panel.current, handle.current, slide, isDragged =>
      drag(isDragged),
    );
    return () => {
      stopListening();
      slide.stop();
    };
  }, [slide]);

  // Not by the element's `ref`, since React would then render again before the browser paints the content.
  useEffect(() => setPlace(besideSheet.current), [isBeside]);

  const heights = `${snapPoints.join()} ${isBeside}`;
  // The observer also reports the initial size, between layout and paint; reading it here would force another layout.
  useLayoutEffect(() => {
    const observer = new ResizeObserver(() => measure());
    if (panel.current?.parentElement) observer.observe(panel.current.parentElement);
    return () => observer.disconnect();
    // What is measured depends on them.
  }, [heights]);

  useImperativeHandle(
    ref,
    () => ({
      snapToIndex: position => slide.snapTo(isBeside ? MIDDLE : position),
      close: () => slide.snapTo(-1),
    }),
    [slide, isBeside],
  );

  /** When the keyboard focus moves into covered content, raises the sheet. */
  const reveal = ({ target }: FocusEvent) => {
    const bottom = panel.current?.parentElement?.getBoundingClientRect().bottom ?? 0;
    const isHidden = target.getBoundingClientRect().bottom > bottom;
    if (isHidden && target.matches(':focus-visible')) slide.snapTo(snapPoints.length - 1);
  };

  return (
    <div style={room}>
      {isBeside && <div ref={besideSheet} style={overMap} />}
      <BesideContext value={isBeside ? place : undefined}>
        <div ref={panel} style={isBeside ? { ...panelLook, ...besideLook } : panelLook} onFocus={reveal}>
          <View
            style={[
              fill as object,
              {
                boxShadow: '0px -2px 16px rgba(0, 0, 0, 0.14)',
                backgroundColor: theme.bottomPanel.background,
                borderTopLeftRadius: isBeside ? 0 : 12,
                borderTopRightRadius: isBeside ? 0 : 12,
              },
              backgroundStyle,
            ]}
          />
          <div ref={handle} style={handleLook}>
            {renderHandle?.(isBeside ? besideIndex : slide.index)}
            {!isBeside && (
              <HeightControl
                index={resting ?? index}
                last={snapPoints.length - 1}
                onMove={steps => slide.snapTo(Math.max(0, slide.target + steps))}
              />
            )}
          </div>
          <div style={contentLook}>{children}</div>
        </div>
      </BesideContext>
    </div>
  );
};

import { useId, useLayoutEffect, useState, type ReactNode, type RefObject } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Overlay } from './Overlay';
import { useModalBoolean } from './useModalBoolean';

interface Props {
  isOpen: boolean;
  /** The view that it explains. */
  anchor: RefObject<View | null>;
  /** Called by a press outside and by the back button. */
  onClose: () => void;
  width: number;
  height: number;
  children: ReactNode;
}

const MARGIN = 12;
const ARROW = 14;

/** A bubble below a view, or above it if there is no room below. */
export const Tooltip = ({ isOpen, anchor, onClose, width: wished, height, children }: Props) => {
  const screen = useWindowDimensions();
  const width = Math.min(wished, screen.width - 2 * MARGIN);
  const { tooltip, name } = useTheme();
  const bubbleId = useId();
  // Dialogs wait until it is closed: iOS can't show them above it.
  useModalBoolean(isOpen);
  const [target, setTarget] = useState({ x: 0, top: 0, bottom: 0 });

  useLayoutEffect(() => {
    if (!isOpen) return;
    anchor.current?.measureInWindow((x, y, wide, high) =>
      setTarget({ x: x + wide / 2, top: y, bottom: y + high }),
    );
  }, [isOpen, anchor]);

  const left = Math.max(MARGIN, Math.min(target.x - width / 2, screen.width - width - MARGIN));
  const isBelow = target.bottom + ARROW + height + MARGIN <= screen.height;
  const top = isBelow ? target.bottom + ARROW : Math.max(MARGIN, target.top - ARROW - height);
  return (
    <Overlay isOpen={isOpen} dimming={name === 'dark' ? 0.7 : 0.5} labelledBy={bubbleId} onClose={onClose}>
      <View pointerEvents="box-none" style={{ flex: 1 }}>
        <View
          style={{
            position: 'absolute',
            top: isBelow ? top - ARROW / 2 : top + height - ARROW / 2,
            left: target.x - ARROW / 2,
            width: ARROW,
            height: ARROW,
            transform: [{ rotate: '45deg' }],
            backgroundColor: tooltip.background,
          }}
        />
        <View
          id={bubbleId}
          style={{
            position: 'absolute',
            top,
            left,
            width,
            minHeight: height,
            borderRadius: 8,
            backgroundColor: tooltip.background,
          }}
        >
          {children}
        </View>
      </View>
    </Overlay>
  );
};

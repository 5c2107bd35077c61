import type { StackNavigationOptions } from '@react-navigation/stack';
import {
  useEffectEvent,
  useLayoutEffect,
  useRef,
  type CSSProperties,
  type MouseEvent,
  type ReactNode,
} from 'react';
import { useTheme } from 'styled-components/native';
import { animate } from '@/shared/animate';
import { DURATION, movementOf } from './movements';

export interface CardProps {
  options: StackNavigationOptions;
  isOnTop: boolean;
  /** The stack opened with it. */
  isThereAtFirst: boolean;
  /** It was closed, and is still on its way out. */
  isLeaving?: boolean;
  children: ReactNode;
}

const look: CSSProperties = { position: 'absolute', inset: 0, flexDirection: 'column' };

/** One screen of a stack with its header. It keeps its state while others cover it. */
export const Card = ({ options, isOnTop, isThereAtFirst, isLeaving = false, children }: CardProps) => {
  const theme = useTheme();
  const card = useRef<HTMLDivElement>(null);
  /** What was pressed or reached last: who comes back from another screen finds the focus there. */
  const focused = useRef<HTMLElement>(null);

  const move = useEffectEvent(() => {
    const frames = movementOf(options, isLeaving);
    if (!frames || (isThereAtFirst && !isLeaving)) return;
    animate(card.current, frames, {
      duration: DURATION,
      easing: 'ease-out',
      fill: isLeaving ? 'forwards' : 'none',
    });
  });
  useLayoutEffect(() => move(), [isLeaving]);

  const isPressed = useRef(false);
  /** The second half of a hasty double tap was meant for the screen that the first half has left. */
  const press = (event: MouseEvent) => {
    const isDoublePress = event.detail > 1 && !isPressed.current;
    isPressed.current = true;
    if (!isDoublePress) return;
    event.preventDefault();
    event.stopPropagation();
  };

  const wasOnTop = useRef(isOnTop);
  useLayoutEffect(() => {
    if (wasOnTop.current === isOnTop) return;
    wasOnTop.current = isOnTop;
    isPressed.current = false;
    if (isOnTop) {
      // A field would bring the keyboard up with it.
      if (!focused.current?.matches('input, textarea')) focused.current?.focus({ preventScroll: true });
      return;
    }
    // Until the next screen has come in it can be seen beneath.
    animate(card.current, [{ display: 'flex' }, { display: 'flex' }], { duration: DURATION });
  }, [isOnTop]);

  return (
    <div
      ref={card}
      inert={isLeaving}
      onClickCapture={press}
      onFocus={({ target }) => {
        focused.current = target;
      }}
      aria-hidden={isLeaving || undefined}
      style={{ ...look, display: isOnTop ? 'flex' : 'none', backgroundColor: theme.screen.background }}
    >
      {children}
    </div>
  );
};

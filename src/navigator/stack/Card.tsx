import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  type CSSProperties,
  type MouseEvent,
  type ReactNode,
} from 'react';
import { useTheme } from 'styled-components/native';
import { animate } from '@/shared/animate';
import { comeIn, DURATION, goOut, isMoving, type Movement } from './movements';

export interface CardProps {
  /** How it comes and goes. */
  movement: Movement;
  isOnTop: boolean;
  /** How the card that lies on it has come. */
  coveredBy?: Movement;
  /** The stack opened with it. */
  isThereAtFirst: boolean;
  /** It was closed, and is still on its way out. */
  isLeaving?: boolean;
  children: ReactNode;
}

const look: CSSProperties = { position: 'absolute', inset: 0, flexDirection: 'column' };

/** One screen of a stack with its header. It keeps its state while others cover it. */
export const Card = ({
  movement,
  isOnTop,
  coveredBy,
  isThereAtFirst,
  isLeaving = false,
  children,
}: CardProps) => {
  const theme = useTheme();
  const card = useRef<HTMLDivElement>(null);
  /** What was pressed or reached last: who comes back from another screen finds the focus there. */
  const focused = useRef<HTMLElement>(null);

  const move = useEffectEvent(() => {
    if (isLeaving) goOut(card.current, movement);
    else if (!isThereAtFirst) comeIn(card.current, movement);
  });
  useLayoutEffect(() => move(), [isLeaving]);

  // Who reads or presses keys begins at its heading, unless the screen has set the focus itself.
  useEffect(() => {
    if (isThereAtFirst || isLeaving) return;
    const timer = setTimeout(() => {
      const heading = card.current?.querySelector<HTMLElement>('h1, [role=heading]');
      if (!heading || document.activeElement !== document.body) return;
      heading.tabIndex = -1;
      heading.focus({ preventScroll: true });
    }, DURATION);
    return () => clearTimeout(timer);
  }, [isThereAtFirst, isLeaving]);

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
  const cover = useRef<Movement>(undefined);
  useLayoutEffect(() => {
    if (wasOnTop.current === isOnTop) return;
    wasOnTop.current = isOnTop;
    isPressed.current = false;
    if (isOnTop) {
      if (cover.current === 'fade') comeIn(card.current, 'fade');
      // A field would bring the keyboard up with it.
      if (!focused.current?.matches('input, textarea')) focused.current?.focus({ preventScroll: true });
      return;
    }
    cover.current = coveredBy;
    // Until the next screen has come in it can be seen beneath.
    if (coveredBy && isMoving(coveredBy))
      animate(card.current, [{ display: 'flex' }, { display: 'flex' }], { duration: DURATION });
  }, [isOnTop, coveredBy]);

  if (isLeaving && !isMoving(movement)) return null;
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

import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  type CSSProperties,
  type ReactNode,
} from 'react';
import { useTheme } from 'styled-components/native';
import { PANEL } from '@/map/edgesBesidePanel';
import { focusHeading } from '@/shared/focusHeading';
import { PanelContext } from '@/shared/PanelContext';
import { RAIL_WIDTH } from '@/shared/sizes';
import { comeIn, DURATION, goOut, makeWay, returnBelow, type Movement } from './movements';

/** What a screen covers in a wide window: the whole stack, or all but the planner's map or the tabs below it. */
export type Area = 'whole' | 'besideMap' | 'besideTabs';

export interface CardProps {
  /** The animation for opening and closing. */
  movement: Movement;
  area: Area;
  isOnTop: boolean;
  /** Only a part of it is covered, and the rest stays in use. */
  isBesidePanel: boolean;
  /** The animation of the screen above. */
  coveredBy?: Movement;
  /** It was part of the stack's initial state, so it isn't animated. */
  isThereAtFirst: boolean;
  /** It was closed and is being animated out. */
  isLeaving?: boolean;
  /** Called at the end of that animation. */
  onGone?: () => void;
  children: ReactNode;
}

/** In milliseconds: how long the heading of a new screen is waited for. */
const LOADING_TIMEOUT = 5000;

/** The focus stays in an open dialog and on a pressed tab. */
const ELSEWHERE = 'dialog, [role=tablist]';

/** Moves the focus to the screen's heading, for keyboards and screen readers, unless the screen has already set it. */
const seekHeading = (card: HTMLElement | null) => {
  const search = setInterval(() => {
    const isTaken = card?.contains(document.activeElement) || document.activeElement?.closest(ELSEWHERE);
    if (isTaken || (card && focusHeading(card))) clearInterval(search);
  }, DURATION);
  // The screen's file may still be loading.
  const end = setTimeout(() => clearInterval(search), LOADING_TIMEOUT);
  return () => {
    clearInterval(search);
    clearTimeout(end);
  };
};

const look: CSSProperties = {
  position: 'absolute',
  // Not `inset`: React would then remove the `left` of a sheet that has the whole window again.
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  display: 'flex',
  flexDirection: 'column',
};

const edge = '0 0 24px rgba(0, 0, 0, 0.16)';
const areas: Record<Area, CSSProperties> = {
  whole: { boxShadow: edge },
  besideMap: { width: PANEL, boxShadow: edge },
  besideTabs: { left: RAIL_WIDTH },
};

/** A screen of a stack with its header. Stays mounted while it is covered. */
export const Card = ({
  movement,
  area,
  isOnTop,
  isBesidePanel,
  coveredBy,
  isThereAtFirst,
  isLeaving = false,
  onGone,
  children,
}: CardProps) => {
  const theme = useTheme();
  const card = useRef<HTMLDivElement>(null);
  /** The last focused element, which gets the focus again when the traveller returns. */
  const focused = useRef<HTMLElement>(null);

  const move = useEffectEvent(() => {
    if (isLeaving) goOut(card.current, movement, onGone);
    else if (!isThereAtFirst) comeIn(card.current, movement);
  });
  useLayoutEffect(() => move(), [isLeaving]);

  useEffect(() => {
    if (!isThereAtFirst && !isLeaving) return seekHeading(card.current);
  }, [isThereAtFirst, isLeaving]);

  const wasOnTop = useRef(isOnTop);
  const cover = useRef<Movement>(undefined);
  useLayoutEffect(() => {
    // Also while it is covered, since the window may have become wide or narrow meanwhile.
    if (coveredBy) cover.current = coveredBy;
    if (wasOnTop.current === isOnTop) return;
    wasOnTop.current = isOnTop;
    if (isOnTop) {
      returnBelow(card.current, cover.current);
      const last = focused.current;
      if (!last?.isConnected) return seekHeading(card.current);
      // Not to a text field, which would open the keyboard.
      if (!last.matches('input, textarea')) last.focus({ preventScroll: true });
      return;
    }
    makeWay(card.current, coveredBy);
  }, [isOnTop, coveredBy]);

  const isInUse = isOnTop || isBesidePanel;
  return (
    <div
      ref={card}
      inert={isLeaving || !isInUse}
      onFocus={({ target }) => {
        if (isOnTop) focused.current = target;
      }}
      aria-hidden={isLeaving || undefined}
      style={{
        ...look,
        ...areas[area],
        // Keeps its size, so that a map doesn't have to be drawn again when the traveller returns.
        contentVisibility: isInUse ? 'visible' : 'hidden',
        backgroundColor: theme.screen.background,
      }}
    >
      <PanelContext value={area === 'whole' ? (isBesidePanel ? 'covered' : undefined) : 'beside'}>
        {children}
      </PanelContext>
    </div>
  );
};

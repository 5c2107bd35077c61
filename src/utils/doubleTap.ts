declare global {
  /** Set by tests, which press faster than people do: then no press is taken for the second one of a double tap. */
  var countsEveryPress: boolean | undefined;
}

export interface Press {
  time: number;
  /** Presses by keys and screen readers have none. */
  place?: { x: number; y: number };
}

/** In milliseconds: a press that follows earlier may be the second one of a double tap. */
const DOUBLE_TAP = 750;

/** In points, about 10 mm: how far a trembling finger may stray between the two taps. */
const REACH = 64;

/**
 * When and where a press happened, from its own event: a slow phone handles the second tap long after the first. Calls
 * without an event count as now. Events have the clock of `performance.now()`, which can't be set back, on phones too.
 */
export const readPress = (event?: unknown): Press => {
  const { nativeEvent = event } = (event ?? {}) as { nativeEvent?: unknown };
  // A phone's touch has a `timestamp`, a browser's click a `timeStamp`, and 0 as its `detail` if no pointer made it.
  const { timestamp, timeStamp, detail, pageX, pageY } = (nativeEvent ?? {}) as Partial<
    Record<'timestamp' | 'timeStamp' | 'detail' | 'pageX' | 'pageY', number>
  >;
  const hasPlace = detail !== 0 && pageX !== undefined && pageY !== undefined;
  return {
    time: timestamp ?? timeStamp ?? performance.now(),
    place: hasPlace ? { x: pageX, y: pageY } : undefined,
  };
};

/** Whether a press follows so soon that it may be the second one of a double tap. */
export const isTooSoon = (press: Press, before: Press, pause = DOUBLE_TAP) =>
  // A press without an event may be noted after the next tap has happened.
  !globalThis.countsEveryPress && Math.abs(press.time - before.time) <= pause;

const isNear = ({ place: one }: Press, { place: other }: Press) =>
  !one || !other || Math.hypot(one.x - other.x, one.y - other.y) <= REACH;

let last: Press & { offered: readonly unknown[] } = { time: -Infinity, offered: [] };

/**
 * Called before a press takes effect, with everything that could be pressed at that moment: the open dialog, or else
 * the visible screens. A system alert covers them all.
 */
export const notePress = (press: Press, offered: readonly unknown[] = []) => {
  last = { ...press, offered };
};

/**
 * Whether a press hits something that only came to light after the last press, for which it was meant. On a new screen
 * only a press at the same place is dropped, since travellers know where the next button will be. The question of a
 * dialog can't have been read yet, so nothing on it can be pressed.
 */
export const isMisplacedPress = (press: Press, hit: unknown, isInDialog: boolean) =>
  isTooSoon(press, last) && !last.offered.includes(hit) && (isInDialog || isNear(press, last));

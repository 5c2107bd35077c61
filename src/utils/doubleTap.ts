declare global {
  /** Set by tests, which press faster than people do: then no press is taken for the second one of a double tap. */
  var countsEveryPress: boolean | undefined;
}

export interface Press {
  handledAt: number;
  /** By the clock of its event. An iPhone's stands still while it sleeps, so that it can't be compared with others. */
  happenedAt?: number;
  /** Presses by keys and screen readers have none. */
  place?: { x: number; y: number };
}

/** In milliseconds: a press that follows earlier may be the second one of a double tap. */
const DOUBLE_TAP = 750;

/** The same in a list that moves, where travellers press one row after the other at the same place. */
const DOUBLE_TAP_IN_LIST = 400;

/** In points, about 10 mm: how far a trembling finger may stray between the two taps. */
const REACH = 64;

/** When and where a press happened, from its own event: a slow phone handles the second tap long after the first. */
export const readPress = (event?: unknown): Press => {
  const { nativeEvent = event } = (event ?? {}) as { nativeEvent?: unknown };
  // A phone's touch has a `timestamp`, a browser's click a `timeStamp`, and 0 as its `detail` if no pointer made it.
  const { timestamp, timeStamp, detail, pageX, pageY } = (nativeEvent ?? {}) as Partial<
    Record<'timestamp' | 'timeStamp' | 'detail' | 'pageX' | 'pageY', number>
  >;
  const hasPlace = detail !== 0 && pageX !== undefined && pageY !== undefined;
  return {
    // Not `Date.now()`, since the phone's clock can be set back.
    handledAt: performance.now(),
    happenedAt: timestamp ?? timeStamp,
    place: hasPlace ? { x: pageX, y: pageY } : undefined,
  };
};

/** The shorter one of both clocks: a slow phone handles two presses long after they happened, and maybe at once. */
const pauseBetween = (before: Press, press: Press) =>
  Math.min(
    press.handledAt - before.handledAt,
    (press.happenedAt ?? Infinity) - (before.happenedAt ?? -Infinity),
  );

/** Whether a press follows so soon that it may be the second one of a double tap. */
export const isTooSoon = (press: Press, before: Press, pause = DOUBLE_TAP) =>
  !globalThis.countsEveryPress && pauseBetween(before, press) <= pause;

const isNear = ({ place: one }: Press, { place: other }: Press) =>
  !one || !other || Math.hypot(one.x - other.x, one.y - other.y) <= REACH;

let last: Press & { offered: readonly unknown[] } = { handledAt: -Infinity, offered: [] };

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

/** Whether a press may hit what has come in the place of the last one, in a list that moves. */
export const isRepeatedPress = (press: Press) =>
  isTooSoon(press, last, DOUBLE_TAP_IN_LIST) && isNear(press, last);

/**
 * Whether an answer comes too soon after the last press for the question to have been read. For dialogs that aren't
 * drawn by the app's own components; any other press on them is noted.
 */
export const isUnreadAnswer = (dialog: unknown, event?: unknown) => {
  const press = readPress(event);
  if (isMisplacedPress(press, dialog, true)) return true;
  notePress(press, [dialog]);
  return false;
};

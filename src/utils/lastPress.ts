/** In milliseconds: a press that follows earlier may be the second one of a double tap. */
const DOUBLE_TAP = 750;

let last: { time: number; offered: readonly unknown[] } = { time: -Infinity, offered: [] };

/**
 * Called before a press takes effect, with everything that could be pressed at that moment: the open dialog, or else
 * the visible screens. A system alert covers them all.
 */
export const notePress = (offered: readonly unknown[] = []) => {
  // Not `Date.now()`, since the phone's clock can be set back.
  last = { time: performance.now(), offered };
};

/** Whether a press hits something that only came to light after the last press, for which it was meant. */
export const isMisplacedPress = (hit: unknown) =>
  performance.now() - last.time <= DOUBLE_TAP && !last.offered.includes(hit);

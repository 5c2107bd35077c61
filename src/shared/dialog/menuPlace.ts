export interface Place {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

const GAP = 4;
const MARGIN = 16;

/** Opens a menu below its button, or above it if there is more room, and towards the middle of the window. */
export const menuPlace = (
  { top, right, bottom, left }: Place,
  height: number,
  window: { width: number; height: number },
) => {
  const below = window.height - bottom - GAP - MARGIN;
  const above = top - GAP - MARGIN;
  return {
    ...(left + right > window.width ? { right: window.width - right } : { left }),
    ...(height <= below || below >= above
      ? { top: bottom + GAP, maxHeight: below }
      : { bottom: window.height - top + GAP, maxHeight: above }),
  };
};

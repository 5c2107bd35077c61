import type { Slide } from './slide';

/** In points: smaller mouse movements count as a click. */
const DRAG_THRESHOLD = 5;
/** In milliseconds: wheel events in quick succession count as one. */
const PUSH = 150;

interface Drag {
  pointerId: number;
  y: number;
  x: number;
  height: number;
  scroller?: HTMLElement;
  scrolled: number;
  isTaken: boolean;
  /** Recent pointer positions, oldest first. */
  trail: { y: number; time: number }[];
}

// The speed is measured over the last 100 ms, so that a stop before the release counts.
const recent = (trail: Drag['trail'], now: number) => trail.filter(({ time }) => now - time < 100);

/** In points per second; positive is upwards. */
const speedOf = (trail: Drag['trail']) => {
  const [first] = trail;
  const last = trail.at(-1);
  return first && last && last.time > first.time ? ((first.y - last.y) / (last.time - first.time)) * 1000 : 0;
};

const scrollerAt = (target: Element, panel: HTMLElement) => {
  for (let at: Element | null = target; at && at !== panel; at = at.parentElement) {
    const isScroller =
      at.scrollHeight > at.clientHeight && /auto|scroll/.test(getComputedStyle(at).overflowY);
    if (isScroller) return at as HTMLElement;
  }
  return undefined;
};

/**
 * Moves the panel by finger, mouse and wheel: always by its handle; by its content until the panel is fully open, and
 * again when the content is scrolled to its top and pulled down. Returns the function that removes the listeners.
 */
export const listenToGestures = (
  panel: HTMLElement,
  handle: HTMLElement,
  slide: Slide,
  onDragChange: (isDragged: boolean) => void,
) => {
  let drag: Drag | undefined;
  let wasDragged = false;
  let lastTurn = -Infinity;
  let isPushTaken = false;

  const isFree = (isUpwards: boolean, height: number, scrolled: number) =>
    isUpwards ? height < slide.highest - 1 : height > slide.lowest + 1 && scrolled <= 0;

  const down = (event: PointerEvent) => {
    const target = event.target as Element;
    const isOnHandle = handle.contains(target);
    wasDragged = false;
    if (!event.isPrimary || event.button) return;
    const scroller = isOnHandle ? undefined : scrollerAt(target, panel);
    // With a mouse, scrolling is done by the wheel, and dragging in a text field selects text.
    if (event.pointerType === 'mouse' && (scroller || target.matches('input, textarea'))) return;
    const { pointerId, clientX: x, clientY: y, timeStamp: time } = event;
    const { height } = slide;
    const scrolled = scroller?.scrollTop ?? 0;
    drag = { pointerId, x, y, height, scroller, scrolled, isTaken: false, trail: [{ y, time }] };
  };

  const take = (event: PointerEvent, from: Drag) => {
    const up = from.y - event.clientY;
    const aside = Math.abs(event.clientX - from.x);
    if (Math.max(Math.abs(up), aside) <= (event.pointerType === 'mouse' ? DRAG_THRESHOLD : 0)) return;
    if (aside > Math.abs(up) || !isFree(up > 0, from.height, from.scrolled)) {
      drag = undefined;
      return;
    }
    from.isTaken = true;
    panel.setPointerCapture(event.pointerId);
    // Else dragging with a mouse would select text.
    panel.style.userSelect = 'none';
    onDragChange(true);
  };

  const move = (event: PointerEvent) => {
    if (event.pointerId !== drag?.pointerId) return;
    // The release isn't reported if a menu or an alert was open.
    if (!event.buttons) return up(event);
    if (!drag.isTaken) take(event, drag);
    if (!drag?.isTaken) return;
    const { clientY: y, timeStamp: time } = event;
    drag.trail = [...recent(drag.trail, time), { y, time }];
    const height = drag.height + drag.y - y;
    if (!wasDragged && Math.abs(drag.y - y) > DRAG_THRESHOLD) {
      wasDragged = true;
      // Ends the press on what is below the finger, as scrolling does. Otherwise it would stay faded until the release.
      panel.dispatchEvent(new Event('scroll'));
    }
    slide.moveTo(height);
    // Once the panel is fully open, the rest of the gesture scrolls its content.
    if (drag.scroller) drag.scroller.scrollTop = drag.scrolled + Math.max(0, height - slide.highest);
  };

  const up = (event: PointerEvent) => {
    if (event.pointerId !== drag?.pointerId) return;
    if (drag.isTaken) {
      panel.style.userSelect = '';
      slide.letGo(speedOf(recent(drag.trail, event.timeStamp)));
      onDragChange(false);
    }
    drag = undefined;
  };

  // Else the browser would start scrolling and cancel the pointer events.
  const touchMove = (event: TouchEvent) => {
    if (drag?.isTaken && event.cancelable) event.preventDefault();
  };

  const click = (event: MouseEvent) => {
    // A press by a key or a screen reader has no `detail`.
    if (wasDragged && event.detail) event.stopPropagation();
    wasDragged = false;
  };

  const wheel = (event: WheelEvent) => {
    if (event.ctrlKey || !event.deltaY) return;
    const isNewPush = event.timeStamp - lastTurn > PUSH;
    lastTurn = event.timeStamp;
    if (isNewPush) {
      const scrolled = scrollerAt(event.target as Element, panel)?.scrollTop ?? 0;
      const isUpwards = event.deltaY > 0;
      isPushTaken = isFree(isUpwards, slide.height, scrolled);
      if (isPushTaken) slide.snapTo(Math.max(0, slide.target + (isUpwards ? 1 : -1)));
    }
    if (isPushTaken) event.preventDefault();
  };

  const scroll = ({ target }: Event) => {
    const isScrolled = (target as Element).scrollTop > 0;
    // Ignores nested scroll views, such as a carousel.
    if (isScrolled !== slide.isScrolled && target === scrollerAt(target as Element, panel))
      slide.setScrolled(isScrolled);
  };

  const ending = new AbortController();
  const { signal } = ending;
  panel.addEventListener('pointerdown', down, { signal });
  // Also outside the panel, which a quick mouse has left before the first movement is reported.
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', up, { signal });
  window.addEventListener('pointercancel', up, { signal });
  panel.addEventListener('touchmove', touchMove, { signal, passive: false });
  panel.addEventListener('wheel', wheel, { signal, passive: false });
  panel.addEventListener('click', click, { signal, capture: true });
  panel.addEventListener('scroll', scroll, { signal, capture: true, passive: true });
  return () => ending.abort();
};

interface Endless {
  movement: Animation;
  /** While paused: when it would have started. */
  start?: CSSNumberish;
}

const endless = new WeakMap<Element, Endless>();

const follow = (entries: IntersectionObserverEntry[]) => {
  for (const { target, isIntersecting } of entries) {
    const one = endless.get(target);
    if (isIntersecting && one?.start !== undefined) {
      // Continues as if it had never paused, so that those that started together stay together.
      one.movement.startTime = one.start;
      one.start = undefined;
    } else if (one && !isIntersecting && one.start === undefined) {
      one.start = one.movement.startTime ?? document.timeline.currentTime ?? 0;
      one.movement.pause();
    }
  }
};

let observer: IntersectionObserver | undefined;

/** An endless animation only moves while its element is in view, since each one keeps the processor busy. */
export const pauseOutOfView = (element: Element, movement: Animation) => {
  const eye = (observer ??= new IntersectionObserver(follow));
  endless.set(element, { movement });
  eye.observe(element);
  movement.addEventListener('cancel', () => eye.unobserve(element));
};

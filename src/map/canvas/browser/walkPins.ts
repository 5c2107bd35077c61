const directions: Partial<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

const middleOf = (element: Element) => {
  const { x, y, width, height } = element.getBoundingClientRect();
  return [x + width / 2, y + height / 2] as const;
};

/** The nearest pin in this direction, unless it is too far to the side. */
const nextPin = (pins: Element[], from: Element, [right, down]: readonly [number, number]) => {
  const [x, y] = middleOf(from);
  const ahead = pins.flatMap(pin => {
    const [pinX, pinY] = middleOf(pin);
    const along = (pinX - x) * right + (pinY - y) * down;
    const aside = Math.abs((pinX - x) * down) + Math.abs((pinY - y) * right);
    return along > 1 && aside <= along * 1.5 ? [{ pin, far: along + aside }] : [];
  });
  return ahead.sort((a, b) => a.far - b.far)[0]?.pin;
};

/**
 * All pins together are one stop for the Tab key, so that it quickly reaches what comes after the map. The arrow
 * keys, which else move the map, go from pin to pin.
 */
export const walkPins = (container: HTMLElement) => {
  const listen = (event: KeyboardEvent) => {
    const direction = directions[event.key];
    const pin = event.target instanceof Element && event.target.closest('button');
    if (!direction || !pin) return;
    event.preventDefault();
    event.stopPropagation();
    const next = nextPin([...container.querySelectorAll('button')], pin, direction);
    if (next instanceof HTMLElement) next.focus({ preventScroll: true });
  };
  container.addEventListener('keydown', listen, { capture: true });
  return () => container.removeEventListener('keydown', listen, { capture: true });
};

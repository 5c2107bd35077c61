/** Smaller changes come from the browser's own bars. */
const MIN_KEYBOARD_HEIGHT = 80;

/** Only fields bring up the keyboard: a button keeps the focus. */
export const dismissKeyboard = () =>
  document.querySelector<HTMLElement>(':is(input, textarea):focus')?.blur();

export const addKeyboardListener = (listener: (height: number) => void) => {
  const viewport = window.visualViewport;
  let known = 0;
  const measure = () => {
    const covered = viewport ? Math.round(window.innerHeight - viewport.height * viewport.scale) : 0;
    const height = covered < MIN_KEYBOARD_HEIGHT ? 0 : covered;
    if (height === known) return;
    known = height;
    listener(height);
  };
  viewport?.addEventListener('resize', measure);
  return () => viewport?.removeEventListener('resize', measure);
};

let lastKey: string | undefined;
document.addEventListener('keydown', ({ key }) => (lastKey = key), true);
document.addEventListener('pointerdown', () => (lastKey = undefined), true);

export const isWalkingByKey = () => lastKey === 'Tab';

/** Resolves when the screen shows what is rendered now. An effect may run before that. */
export const untilPainted = () =>
  new Promise<void>(resolve => {
    requestAnimationFrame(() => setTimeout(resolve, 0));
  });

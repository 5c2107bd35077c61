/** Runs at once, then at most once per period. The last call is always carried out. */
export const throttle = (run: () => void, period: number) => {
  let ranAt = -Infinity;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const go = () => {
    clearTimeout(timer);
    timer = undefined;
    ranAt = Date.now();
    run();
  };
  return () => {
    const rested = Math.abs(Date.now() - ranAt);
    // Not by the timer alone: Android stops it while the app is in the background.
    if (rested >= period) go();
    else timer ??= setTimeout(go, period - rested);
  };
};

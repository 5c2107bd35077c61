/** Runs at once, then at most once per period. The last call is always carried out. */
export const throttle = (run: () => void, period: number) => {
  let isResting = false;
  let isAsked = false;
  const go = () => {
    isAsked = false;
    isResting = true;
    setTimeout(() => {
      isResting = false;
      if (isAsked) go();
    }, period);
    run();
  };
  return () => {
    if (isResting) isAsked = true;
    else go();
  };
};

/** Runs at once after a quiet time, then at most once per period; what was asked last is never lost. */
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

/** The one clock of the local network. It follows the machine's until somebody sets, stops or speeds it up. */
export interface Clock {
  now(): number;
  set(moment: number): void;
  stop(): void;
  /** Runs on from the present reading, `rate` seconds to the second. */
  run(rate?: number): void;
  rate(): number;
  /** Back to the machine's time. */
  reset(): void;
}

export const createClock = (machine: () => number = Date.now): Clock => {
  let reading = 0;
  let since = 0;
  let rate = 1;
  const now = () => Math.round(reading + (machine() - since) * rate);
  const restart = (moment: number, newRate: number) => {
    reading = moment;
    since = machine();
    rate = newRate;
  };
  return {
    now,
    set: moment => restart(moment, rate),
    stop: () => restart(now(), 0),
    rate: () => rate,
    run: (newRate = 1) => restart(now(), newRate),
    reset: () => {
      reading = 0;
      since = 0;
      rate = 1;
    },
  };
};

/** The clock of the local network. Follows the machine's time until it is set, stopped or accelerated. */
export interface Clock {
  now(): number;
  set(moment: number): void;
  stop(): void;
  /** Continues from the current time at this speed. */
  run(rate?: number): void;
  rate(): number;
  /** Returns to the machine's time. */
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

import { guard } from './events';
import { machine } from './machine';
import { doingNothing } from './nothing';

interface Timer {
  work: () => void;
  delay: number;
  isRepeated: boolean;
}

const timers = new Map<number, Timer>();
let lastId = 0;

/** Android stops the timers of an app in the background, and runs them when it returns. */
let isPaused = false;
const missed = new Set<number>();

export const pauseTimers = (isInBackground: boolean) => {
  isPaused = isInBackground && machine.system === 'android';
  if (isPaused) return;
  const due = [...missed];
  missed.clear();
  due.forEach(run);
};

const run = (id: number) => {
  const timer = timers.get(id);
  if (!timer) return;
  if (isPaused) {
    missed.add(id);
    return;
  }
  if (timer.isRepeated) machine.wait(timer.delay, () => run(id));
  else timers.delete(id);
  guard(timer.work);
};

const starter =
  (isRepeated: boolean) =>
  (work: (...given: unknown[]) => void, delay?: number, ...given: unknown[]) => {
    lastId += 1;
    const id = lastId;
    const timer = {
      work: () => work(...given),
      delay: Math.max(Number(delay) || 0, isRepeated ? 4 : 0),
      isRepeated,
    };
    timers.set(id, timer);
    machine.wait(timer.delay, () => run(id));
    return id;
  };
const stop = (id: number) => void timers.delete(id);

const startOnce = starter(false);
const begin = Date.now();
const sinceStart = () => Date.now() - begin;

Object.assign(globalThis, {
  setTimeout: startOnce,
  setInterval: starter(true),
  clearTimeout: stop,
  clearInterval: stop,
  requestAnimationFrame: (work: (time: number) => void) => startOnce(() => work(sinceStart()), 16),
  cancelAnimationFrame: stop,
  nativePerformanceNow: sinceStart,
});

export const timerModules = {
  NativeMicrotasksCxx: {
    queueMicrotask: (work: () => void) => void Promise.resolve().then(() => guard(work)),
  },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (work: (deadline: object) => void) =>
      startOnce(() => work({ didTimeout: false, timeRemaining: () => 50 }), 1),
    cancelIdleCallback: stop,
  },
  NativePerformanceCxx: {
    now: sinceStart,
    timeOrigin: () => begin,
    getEventCounts: () => [],
    ...doingNothing('reportMark', 'reportMeasure', 'getMarkTime', 'clearMarks', 'clearMeasures'),
  },
};

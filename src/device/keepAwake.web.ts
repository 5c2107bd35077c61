import { recordAction } from './simulated/phone';

const reasons = new Set<string>();
let lock: Promise<WakeLockSentinel | undefined> | undefined;

const take = () => {
  lock = navigator.wakeLock?.request('screen').catch(() => undefined);
};

// The browser releases the lock whenever the page is hidden.
document.addEventListener('visibilitychange', () => {
  if (document.visibilityState === 'visible' && reasons.size > 0) take();
});

export const keepAwake = (reason: string) => {
  recordAction('kept awake', reason);
  if (reasons.size === 0) take();
  reasons.add(reason);
};

export const allowSleep = (reason: string) => {
  if (!reasons.delete(reason) || reasons.size > 0) return;
  recordAction('may sleep', reason);
  void lock?.then(held => held?.release());
};

import type { PushEvents } from '../types/pushService';

type Listener = (event: never) => void;
const listeners = new Map<keyof PushEvents, Set<Listener>>();

export const addListener = <Name extends keyof PushEvents>(
  name: Name,
  listener: (event: PushEvents[Name]) => void,
) => {
  const all = listeners.get(name) ?? new Set();
  listeners.set(name, all.add(listener));
  return () => void all.delete(listener);
};

export const emit = <Name extends keyof PushEvents>(name: Name, event: PushEvents[Name]) =>
  listeners.get(name)?.forEach(listener => (listener as (given: PushEvents[Name]) => void)(event));

/** Asks to see a message: the app shows it, for the service's own message center stays closed. */
export const displayMessage = (messageId?: string) => emit('displayMessageCenter', { messageId });

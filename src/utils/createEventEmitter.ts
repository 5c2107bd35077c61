/** Listeners for several events, each with a value of its own type. */
export const createEventEmitter = <Events extends object>() => {
  const listeners = new Map<keyof Events, Set<(event: never) => void>>();
  return {
    /** Answers with the function that removes the listener again. */
    addListener: <Name extends keyof Events>(name: Name, listener: (event: Events[Name]) => void) => {
      const ofEvent = listeners.get(name) ?? new Set();
      listeners.set(name, ofEvent.add(listener));
      return () => void ofEvent.delete(listener);
    },
    emit: <Name extends keyof Events>(name: Name, event: Events[Name]) =>
      listeners.get(name)?.forEach(listener => (listener as (event: Events[Name]) => void)(event)),
  };
};

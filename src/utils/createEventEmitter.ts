import { createListeners } from './createListeners';

/** Listeners for several events, each with a value of its own type. */
export const createEventEmitter = <Events extends object>() => {
  const events: { [Name in keyof Events]?: ReturnType<typeof createListeners<Events[Name]>> } = {};
  const listenersOf = <Name extends keyof Events>(name: Name) =>
    (events[name] ??= createListeners<Events[Name]>());
  return {
    /** Returns the function that removes the listener again. */
    addListener: <Name extends keyof Events>(name: Name, listener: (event: Events[Name]) => void) =>
      listenersOf(name).add(listener),
    emit: <Name extends keyof Events>(name: Name, event: Events[Name]) => listenersOf(name).call(event),
  };
};

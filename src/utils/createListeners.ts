/** Functions that are called with each new value, in the order in which they were added. */
export const createListeners = <Value = void>() => {
  const listeners = new Set<(value: Value) => void>();
  return {
    /** Returns the function that removes the listener again. */
    add: (listener: (value: Value) => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    call: (value: Value) => listeners.forEach(listener => listener(value)),
  };
};

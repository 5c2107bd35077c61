import { randomUUID } from '@/utils/uuid';

/** Listeners that are removed by an id. */
export const createRegistry = <Value>() => {
  const listeners = new Map<string, (value: Value) => void>();
  return {
    add: (listener: (value: Value) => void): string => {
      const id = randomUUID().slice(0, 8);
      listeners.set(id, listener);
      return id;
    },
    remove: (id: string) => void listeners.delete(id),
    tell: (value: Value) => listeners.forEach(listener => listener(value)),
  };
};

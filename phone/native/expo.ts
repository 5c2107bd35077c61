import { guard } from './events';

type Listener = (...data: unknown[]) => void;

/** The base of everything native in Expo's libraries. */
export class EventEmitter {
  #listeners = new Map<string, Set<Listener>>();

  addListener(name: string, listener: Listener) {
    const listeners = this.#listeners.get(name) ?? new Set();
    this.#listeners.set(name, listeners.add(listener));
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.#listeners.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.#listeners.delete(name);
  }
  listenerCount(name: string) {
    return this.#listeners.get(name)?.size ?? 0;
  }
  emit(name: string, ...data: unknown[]) {
    for (const listener of this.#listeners.get(name) ?? []) guard(() => listener(...data));
  }
}

export class NativeModule extends EventEmitter {}

/** A native object that scripts create, such as a file. */
export class SharedObject extends EventEmitter {
  release() {}
}

/** A module of Expo's libraries, which has its own events. */
export const expoModule = <Content extends object>(content: Content) =>
  Object.defineProperties(new NativeModule(), Object.getOwnPropertyDescriptors(content)) as NativeModule &
    Content;

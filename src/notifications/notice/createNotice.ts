import { useSyncExternalStore } from 'react';

const SHOWN_FOR = 5000;

/** A place for one short message that leaves by itself; a newer one takes the place of an older. */
export const createNotice = <Content>() => {
  let shown: Content | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const listeners = new Set<() => void>();

  const set = (content?: Content) => {
    clearTimeout(timer);
    shown = content;
    if (content !== undefined) timer = setTimeout(set, SHOWN_FOR);
    listeners.forEach(listener => listener());
  };
  const listen = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  const getShown = () => shown;

  return {
    show: (content: Content) => set(content),
    hide: () => set(),
    useShown: () => useSyncExternalStore(listen, getShown, getShown),
  };
};

import { useSyncExternalStore } from 'react';
import { createListeners } from '@/utils/createListeners';

const SHOWN_FOR = 5000;

/** Holds one message that disappears after a while; a new message replaces it. */
export const createNotice = <Content>() => {
  let shown: Content | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const listeners = createListeners();

  const set = (content?: Content) => {
    clearTimeout(timer);
    shown = content;
    if (content !== undefined) timer = setTimeout(set, SHOWN_FOR);
    listeners.call();
  };
  const getShown = () => shown;

  return {
    show: (content: Content) => set(content),
    hide: () => set(),
    useShown: () => useSyncExternalStore(listeners.add, getShown, getShown),
  };
};

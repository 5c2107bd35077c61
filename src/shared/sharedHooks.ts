import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { addKeyboardListener } from '@/device/keyboard';

/** Whether the keyboard is open. */
export const useKeyboardState = () => {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => addKeyboardListener(height => setOpen(height > 0)), []);
  return { isOpen };
};

/** Calls the latest callback every `delay` milliseconds. */
export const useInterval = (callback: () => void, delay: number) => {
  const tick = useEffectEvent(callback);
  useEffect(() => {
    const interval = setInterval(() => tick(), delay);
    return () => clearInterval(interval);
  }, [delay]);
};

/** Renders the caller every `delay` milliseconds, for values that depend on the time. */
export const useRerenderInterval = (delay: number) => {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useInterval(redraw, delay);
};

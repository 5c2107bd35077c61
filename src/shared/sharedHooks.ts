import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { addKeyboardListener } from '@/device/keyboard';

/** Whether the keyboard stands over the app. */
export const useKeyboardState = () => {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => addKeyboardListener(height => setOpen(height > 0)), []);
  return { isOpen };
};

/** Calls the latest callback every `delay` milliseconds while the caller is mounted. */
export const useInterval = (callback: () => void, delay: number) => {
  const tick = useEffectEvent(callback);
  useEffect(() => {
    const interval = setInterval(() => tick(), delay);
    return () => clearInterval(interval);
  }, [delay]);
};

/** Draws the caller anew every `delay` milliseconds, for what changes with the clock alone. */
export const useRerenderInterval = (delay: number) => {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useInterval(redraw, delay);
};

import { useEffect, useEffectEvent, useState } from 'react';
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

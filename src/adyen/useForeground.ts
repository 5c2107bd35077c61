import { useEffect } from 'react';
import { useAppState } from '@/device/useAppState';
import { applicationBecameActive } from './startPayment';

/** Tells the payment sheet that the app is in the foreground again, for example after a visit to a banking app. */
export const useForeground = (isPaying: boolean, delay: number) => {
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (isPaying && isActive) setTimeout(applicationBecameActive, delay);
  }, [isPaying, isActive, delay]);
};

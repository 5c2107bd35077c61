import { useEffect } from 'react';
import { useAppState } from '@/device/useAppState';
import { applicationBecameActive } from './startPayment';

/** Tells the payment sheet that the traveller is back, from a banking app perhaps. */
export const useForeground = (isPaying: boolean, delay: number) => {
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (isPaying && isActive) setTimeout(applicationBecameActive, delay);
  }, [isPaying, isActive, delay]);
};

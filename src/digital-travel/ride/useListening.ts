import { useEffect, useState } from 'react';
import { useScanning } from '@/beacons/useScanning';

/** In milliseconds. The scan continues for a moment, since another dialog may follow. */
const LINGER = 200;

export const useListening = (isWanted: boolean) => {
  const [isListening, setIsListening] = useState(isWanted);
  if (isWanted && !isListening) setIsListening(true);
  useEffect(() => {
    if (isWanted) return;
    const timer = setTimeout(() => setIsListening(false), LINGER);
    return () => clearTimeout(timer);
  }, [isWanted]);
  useScanning('BOARDING_DIALOG', isListening);
};

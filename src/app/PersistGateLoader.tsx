import { useEffect } from 'react';
import { logEvent } from '@/telemetry/analytics';

const SECONDS = [5, 10, 15, 30, 45, 60];

/** Shown while the stored state is read. Logs if that takes long. */
export const PersistGateLoader = () => {
  useEffect(() => {
    console.log('Persist gate loader mounted');
    const timers = SECONDS.map(seconds =>
      setTimeout(() => void logEvent(`PERSIST_${seconds}_SECONDS`), seconds * 1000),
    );
    return () => {
      timers.forEach(clearTimeout);
      console.log('Persist gate loader unmounted');
    };
  }, []);
  return null;
};

import { useEffect } from 'react';
import { useGeofencing } from '@/route/useGeofencing';

/** Tells the traveller where to get off, on a planned journey and in a ride with a stop alarm. */
export const GeofencingEffect = () => {
  const { bootCompleted } = useGeofencing();
  // Effects run once the start is over.
  useEffect(bootCompleted, [bootCompleted]);
  return null;
};

import { useEffect } from 'react';
import { useGeofencing } from '@/route/useGeofencing';

/** Tells the traveller to get off, for followed routes and for the stop alarm. */
export const GeofencingEffect = () => {
  const { bootCompleted } = useGeofencing();
  // Effects run after the app's start.
  useEffect(bootCompleted, [bootCompleted]);
  return null;
};

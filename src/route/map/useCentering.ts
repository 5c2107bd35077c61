import { useRef, useState } from 'react';
import { getLocation } from '@/store/location';
import { createLogger } from '@/utils/logger';
import type { RouteMapCommands } from './RouteMap';

const logger = createLogger('Route');

/** For a route's map with a button that centres it on the traveller. */
export const useCentering = () => {
  const map = useRef<RouteMapCommands>(null);
  const [isCentered, setCentered] = useState(false);
  const center = async () => {
    try {
      map.current?.moveToUserLocation(await getLocation());
      setCentered(true);
    } catch (error) {
      logger.warn('error recentering to location', error);
    }
  };
  return { map, isCentered, center, leave: () => setCentered(false) };
};

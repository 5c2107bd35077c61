import { useEffect, useState } from 'react';
import { watchPosition } from '@/device/location';
import { createLogger } from '@/utils/logger';
import type { MapCoordinate } from './types';

const logger = createLogger('Map');

/** The traveller's position; undefined while it isn't allowed. */
export const usePosition = (isEnabled: boolean): MapCoordinate | undefined => {
  const [position, setPosition] = useState<MapCoordinate>();
  useEffect(() => {
    if (!isEnabled) return;
    let isGone = false;
    const watch = watchPosition(({ latitude, longitude }) => {
      if (!isGone) setPosition({ latitude, longitude });
    });
    watch.catch((error: unknown) => logger.info('The map shows no position', error));
    return () => {
      isGone = true;
      watch.then(stop => stop()).catch(() => undefined);
      setPosition(undefined);
    };
  }, [isEnabled]);
  return position;
};

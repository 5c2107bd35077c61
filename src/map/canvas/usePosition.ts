import { useEffect, useState } from 'react';
import { watchPosition } from '@/device/location';
import { createLogger } from '@/utils/logger';
import type { MapCoordinate } from './types';
import { useIsInUse } from './useIsInUse';

const logger = createLogger('Map');

/**
 * The traveller's position; undefined while it isn't allowed. A covered map keeps the last one and asks for no other,
 * which would use the battery.
 */
export const usePosition = (isAllowed: boolean): MapCoordinate | undefined => {
  const isWatching = useIsInUse() && isAllowed;
  const [position, setPosition] = useState<MapCoordinate>();
  useEffect(() => {
    if (!isWatching) return;
    let isGone = false;
    const watch = watchPosition(({ latitude, longitude }) => {
      if (!isGone) setPosition({ latitude, longitude });
    });
    watch.catch((error: unknown) => logger.info('The map shows no position', error));
    return () => {
      isGone = true;
      watch.then(stop => stop()).catch(() => undefined);
    };
  }, [isWatching]);
  return isAllowed ? position : undefined;
};

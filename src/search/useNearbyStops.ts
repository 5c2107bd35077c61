import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { getLocation } from '@/store/location';
import { createLogger } from '@/utils/logger';
import { fetchNearbyStops, fetchNearbyStopsWithPassages } from '@/stop/fetchNearbyStops';
import { mayLocate } from '@/store/locationReady';
import { onNearbyStopsLocation } from './nearby/positions';
import { NearbyStopsContext } from './NearbyStops';

const logger = createLogger('Location utils');

interface Place {
  latitude: number;
  longitude: number;
}

interface Found<Item> {
  data?: Item[];
  loading: boolean;
  hasLocationError: boolean;
  error?: boolean;
  /** The list is being refreshed because the traveller has moved. */
  isFollowing?: boolean;
}

type Fetcher<Item> = (
  lt: number,
  ln: number,
  radius: number,
  fetchClosestStopGroup: boolean,
) => Promise<Item[] | null | undefined>;

/** In metres. The second radius is used if there is no stop within the first. */
const RADII = { near: 250, wide: 400 };

/** The stops near the traveller. With `startAutoUpdate` they are reloaded whenever the traveller has moved. */
const useNearbyStopsInternal = <Item>(
  reason: string,
  fetchClosestStopGroup: boolean,
  fetchStops: Fetcher<Item>,
) => {
  const isAllowed = useAppSelector(mayLocate);
  const { startAutoUpdate, stopAutoUpdate } = useContext(NearbyStopsContext);
  const [isAutoUpdating, setAutoUpdating] = useState(false);
  const [found, setFound] = useState<Found<Item>>({ loading: true, hasLocationError: false });
  /** Only the results of the latest search are used. */
  const latest = useRef(0);

  const begin = useCallback((isFollowing: boolean) => {
    latest.current += 1;
    const own = latest.current;
    setFound(({ data }) => ({ data, loading: true, hasLocationError: false, error: false, isFollowing }));
    return (result: Partial<Found<Item>>) => {
      if (own === latest.current) setFound(held => ({ ...held, loading: false, ...result }));
    };
  }, []);

  const searchAround = useCallback(
    async ({ latitude, longitude }: Place, finish = begin(true)) => {
      const within = (radius: number) => fetchStops(latitude, longitude, radius, fetchClosestStopGroup);
      try {
        const near = await within(RADII.near);
        const stops = near?.length === 0 ? await within(RADII.wide) : near;
        finish(stops ? { data: stops } : {});
      } catch (error) {
        logger.warn('The stops around could not be loaded', error);
        finish({ data: undefined, error: true });
      }
    },
    [begin, fetchStops, fetchClosestStopGroup],
  );

  useEffect(() => onNearbyStopsLocation(position => void searchAround(position)), [searchAround]);

  useEffect(() => {
    if (isAutoUpdating && isAllowed) startAutoUpdate(reason);
    return () => stopAutoUpdate(reason);
  }, [isAutoUpdating, isAllowed, reason, startAutoUpdate, stopAutoUpdate]);

  /** Changes when the permission is given, so that effects run again. */
  const fetch = useCallback(async () => {
    if (!isAllowed) return;
    const finish = begin(false);
    try {
      await searchAround(await getLocation(), finish);
    } catch (error) {
      logger.error('No position to look for stops', error);
      finish({ data: undefined, hasLocationError: true });
    }
  }, [isAllowed, begin, searchAround]);

  return {
    ...found,
    fetch,
    startAutoUpdate: useCallback(() => setAutoUpdating(true), []),
    stopAutoUpdate: useCallback(() => setAutoUpdating(false), []),
  };
};

export const useNearbyStops = (reason: string) => useNearbyStopsInternal(reason, false, fetchNearbyStops);

/** The nearest stop, with all others of the same name and place. */
export const useNearbyStopGroup = (reason: string) => useNearbyStopsInternal(reason, true, fetchNearbyStops);

export const useNearbyStopsWithPassages = (reason: string) =>
  useNearbyStopsInternal(reason, false, fetchNearbyStopsWithPassages);

export const useNearbyStopGroupWithPassages = (reason: string) =>
  useNearbyStopsInternal(reason, true, fetchNearbyStopsWithPassages);

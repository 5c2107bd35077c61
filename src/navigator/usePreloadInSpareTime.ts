import { useEffect } from 'react';
import type { ScreenName } from '@/navigation/routeNames';
import { useAfterMap } from '@/shared/startOrder';
import { untilIdle } from '@/utils/untilIdle';
import { usePreload } from './ScreensContext';

/** Loads the code of screens that are likely to be opened next, one by one while the app is idle. */
export const usePreloadInSpareTime = (names: readonly ScreenName[]) => {
  const preload = usePreload();
  const isTime = useAfterMap();
  useEffect(() => {
    if (!isTime) return;
    let isOver = false;
    const fetchAll = async () => {
      for (const name of names) {
        await untilIdle();
        if (isOver) return;
        await preload(name);
      }
    };
    void fetchAll();
    return () => {
      isOver = true;
    };
  }, [isTime, names, preload]);
};

import { useEffect, useEffectEvent, useState } from 'react';
import type { RouteResultStep } from '@/backend/graphqlOperations';
import { useAppSelector } from '@/store/hooks';
import { getClosestStop, type ClosestStop } from './closestStop';
import { getCurrentLocationAtRouteActivation } from '../store';
import type { RouteInput } from '../types';

const LOOKS_EVERY = 5000;

interface Journey {
  isFollowed: boolean;
  steps: RouteResultStep[];
  routeInput: RouteInput;
}

/** The stop nearest to the traveller, while the route is followed. */
export const useClosestStop = ({ isFollowed, steps, routeInput }: Journey) => {
  const startedAt = useAppSelector(getCurrentLocationAtRouteActivation);
  const [closestStop, setClosestStop] = useState<ClosestStop>();

  const find = useEffectEvent(() => getClosestStop(steps, routeInput, startedAt));
  useEffect(() => {
    if (!isFollowed) return;
    const look = () => void find().then(setClosestStop);
    look();
    const timer = setInterval(look, LOOKS_EVERY);
    return () => clearInterval(timer);
  }, [isFollowed]);

  return isFollowed ? closestStop : undefined;
};

import { useState } from 'react';
import type { Transport } from '@/backend/graphqlOperations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { logEvent } from '@/telemetry/analytics';
import { getTransportsObject } from './getTransportsObject';
import {
  getSelectedTransports,
  getTransfersIndex,
  getWalkDistanceIndex,
  getWalkingSpeed,
  setSelectedTransfersIndex,
  setSelectedTransports,
  setSelectedWalkingDistanceIndex,
  setSelectedWalkingSpeed,
} from '../store';
import { toggleTransport } from '../toggleTransport';
import type { WalkingSpeed } from '../types';
import { isSameChoice } from './choice';

/** A copy of the options to edit; stored when the traveller confirms. */
export const useRouteOptions = () => {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(getSelectedTransports);
  const [followed, setFollowed] = useState(stored);
  const [transports, setTransports] = useState(stored);
  const [speed, setSpeed] = useState(useAppSelector(getWalkingSpeed));
  const [transfersIndex, setTransfersIndex] = useState(useAppSelector(getTransfersIndex));
  const [distanceIndex, setDistanceIndex] = useState(useAppSelector(getWalkDistanceIndex));
  if (followed !== stored) {
    setFollowed(stored);
    setTransports(stored);
  }

  return {
    transports,
    speed,
    transfersIndex,
    distanceIndex,
    setTransfersIndex,
    setDistanceIndex,
    toggle: (transport: Transport) => {
      const next = toggleTransport(transports, transport);
      void logEvent('PRESS_ROUTEOVERVIEW_TRANSPORT', getTransportsObject(next));
      setTransports(next);
    },
    chooseSpeed: (next: WalkingSpeed) => {
      void logEvent('PRESS_ROUTEOVERVIEW_WALKING_SPEED');
      setSpeed(next);
    },
    confirm: () => {
      if (!isSameChoice(transports, stored)) dispatch(setSelectedTransports(transports));
      dispatch(setSelectedTransfersIndex(transfersIndex));
      dispatch(setSelectedWalkingDistanceIndex(distanceIndex));
      dispatch(setSelectedWalkingSpeed(speed));
    },
  };
};

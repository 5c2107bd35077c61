import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';
import { createLogger } from '@/utils/logger';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import {
  EventSource,
  type EventSourceStatus,
  type VehicleEventHandler,
  type VehicleLocationData,
} from './ride/stream/EventSource';
import { createUrlFunction } from './ride/stream/vehicleUrl';

export type { EventSourceStatus, VehicleLocationData };

const logger = createLogger('VehicleEventSource');

/** One event stream per vehicle, shared by all listeners. */
const createVehicleStreams = () => {
  const streams = new Map<string, EventSource>();
  return {
    registerVehicleListener: (vehicleNumber: string, handler: VehicleEventHandler) => {
      const running = streams.get(vehicleNumber);
      logger.debug(running ? 'Reusing' : 'Creating new', 'EventSource for vehicle', vehicleNumber);
      const stream = running ?? new EventSource(createUrlFunction(vehicleNumber));
      streams.set(vehicleNumber, stream);
      return stream.addHandler(handler);
    },
    unregisterVehicleListener: (vehicleNumber: string, handlerId: string) => {
      if (streams.get(vehicleNumber)?.removeHandler(handlerId)) streams.delete(vehicleNumber);
    },
  };
};

/** The default, without a provider, never has events. */
export const VehicleEventSourceContext = createContext<ReturnType<typeof createVehicleStreams>>({
  registerVehicleListener: () => '',
  unregisterVehicleListener: () => {},
});
VehicleEventSourceContext.displayName = 'VehicleEventSourceContext';

export const VehicleEventSourceProvider = ({ children }: { children?: ReactNode }) => {
  const [streams] = useState(createVehicleStreams);
  return <VehicleEventSourceContext value={streams}>{children}</VehicleEventSourceContext>;
};

export const useVehicleEventSource = () => useContext(VehicleEventSourceContext);

/** The vehicle's latest report, updated every few seconds while the screen is visible. */
export const useVehicleLocationStream = (vehicleNumber?: string | null) => {
  const { registerVehicleListener, unregisterVehicleListener } = useVehicleEventSource();
  const isLookedAt = useIsLookedAt();
  const { isConnected } = useNetworkInfo();
  const [followed, setFollowed] = useState(vehicleNumber);
  const [data, setData] = useState<VehicleLocationData>();
  const [status, setStatus] = useState<EventSourceStatus>({ type: 'connecting' });
  if (followed !== vehicleNumber) {
    setFollowed(vehicleNumber);
    setData(undefined);
  }

  useEffect(() => {
    // After a tunnel a new stream starts at once; the old one may be silent, or wait a minute for its next attempt.
    if (!vehicleNumber || !isLookedAt || !isConnected) return;
    const id = registerVehicleListener(vehicleNumber, event => {
      if (event.type === 'data') setData(event.data);
      else setStatus(event.status);
    });
    return () => unregisterVehicleListener(vehicleNumber, id);
  }, [vehicleNumber, isLookedAt, isConnected, registerVehicleListener, unregisterVehicleListener]);

  return { data, status };
};

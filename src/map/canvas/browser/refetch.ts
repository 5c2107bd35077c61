import type { ErrorEvent, GeoJSONSource, Map } from 'maplibre-gl';
import { NetworkCheck } from '@/device/network';
import { createLogger } from '@/utils/logger';

const logger = createLogger('Map');

/** Reloads missing map tiles when the phone is online again. */
export const refetchWhenBack = (map: Map) => {
  const missing = new Set<string>();
  const note = ({ error, sourceId }: ErrorEvent & { sourceId?: string }) => {
    logger.warn('A part of the map is missing', error);
    if (sourceId) missing.add(sourceId);
  };
  map.on('error', note);
  return NetworkCheck.addListener('onNetworkChange', ({ isConnected }) => {
    if (!isConnected) return;
    for (const id of missing) {
      const source = map.getSource<GeoJSONSource>(id);
      source?.setData(source.serialize().data);
    }
    missing.clear();
  });
};

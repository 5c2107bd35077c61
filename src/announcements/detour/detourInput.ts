import type { DetourInput } from '@/backend/graphqlOperations';
import type { DetourScreenParams } from '@/navigation/params';
import { safeParseISO } from '@/utils/dateUtils';

/** The query's input for a detour from a link; undefined if the link is invalid. */
export const detourInput = (params: DetourScreenParams, now = new Date()): DetourInput | undefined => {
  if (params.mode !== 'stop' && params.mode !== 'line') return undefined;
  const { mode, modeParamId, networkEventId, combinedDetourId, timestamp } = params;
  return {
    [mode === 'line' ? 'lineId' : 'stopId']: modeParamId,
    networkEventId,
    combinedDetourId,
    ...(timestamp && { timestamp: safeParseISO(timestamp, now).toISOString() }),
  };
};

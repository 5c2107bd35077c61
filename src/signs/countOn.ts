import type { RealtimeStatus } from '@/backend/graphqlOperations';
import { isDeparted, isSkipped, timeOf, type Passage } from './departures';

const MINUTE = 60_000;
const comings: RealtimeStatus[] = ['NOW', 'ATSTOP', 'ARRIVING_AT_STOP'];

/**
 * Departures as they must be by now when the server has been silent for some minutes: the waiting times go on, and what
 * should have left has left.
 */
export const countOn = <Held extends Passage>(passages: Held[], minutes: number): Held[] =>
  minutes < 1
    ? passages
    : passages.map(passage => {
        const now = Date.parse(passage.serverTime ?? '') + minutes * MINUTE;
        if (!now || isDeparted(passage)) return passage;
        const serverTime = new Date(now).toISOString();
        const leaves = Date.parse(timeOf('departure', passage.realtime, passage.planned) ?? '');
        if (isSkipped(passage) || !(leaves < now)) return { ...passage, serverTime };
        const statuses = (passage.realtimeStatuses ?? []).filter(status => !comings.includes(status));
        return { ...passage, serverTime, realtimeStatuses: [...statuses, 'DEPARTED'] };
      });

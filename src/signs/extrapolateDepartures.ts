import type { RealtimeStatus } from '@/backend/graphqlOperations';
import { isDeparted, isSkipped, timeOf, type Passage } from './departures';

const MINUTE = 60_000;
const comings: RealtimeStatus[] = ['NOW', 'ATSTOP', 'ARRIVING_AT_STOP'];

/**
 * Adjusts departures by the minutes since the server's last answer: the waiting times get shorter, and past
 * departures become departed.
 */
export const extrapolateDepartures = <Held extends Passage>(passages: Held[], minutes: number): Held[] =>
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

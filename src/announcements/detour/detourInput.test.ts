import type { DetourScreenParams } from '@/navigation/params';
import { detourInput } from './detourInput';

const now = new Date('2027-01-04T08:00:00Z');
const link = { modeParamId: '1', networkEventId: 'a', combinedDetourId: 'b' };
const event = { networkEventId: 'a', combinedDetourId: 'b' };

test.each<[object, object | undefined]>([
  [
    { ...link, mode: 'stop' },
    { ...event, stopId: '1' },
  ],
  [
    { ...link, mode: 'line' },
    { ...event, lineId: '1' },
  ],
  [
    { ...link, mode: 'line', timestamp: '2027-01-05T09%3A00%2B01%3A00' },
    { ...event, lineId: '1', timestamp: '2027-01-05T08:00:00.000Z' },
  ],
  [
    { ...link, mode: 'stop', timestamp: 'soon' },
    { ...event, stopId: '1', timestamp: now.toISOString() },
  ],
  [{ ...link, mode: 'town' }, undefined],
  [{ mode: 'detour' }, undefined],
])('%j', (params, expected) => {
  expect(detourInput(params as DetourScreenParams, now)).toEqual(expected);
});

import type { Detour, DetourV2, Stop } from '@/backend/graphqlOperations';
import { detourCardLabel } from '../cards/detourTexts';
import { getHeaderAccessibilityLabel } from './getHeaderAccessibilityLabel';

const text = (en: string) => ({ en });
const lines = (...numbers: string[]) => numbers.map(numberPublic => ({ numberPublic }));
const period = (en: string) => ({ accessibilityLabel: text(en) });

const inWords = {
  __typename: 'Detour',
  detourTitle: text('Works'),
  dateBadgeAccessible: text('today'),
  detourDescription: text('Not **here**:\n- wait'),
  affectedLines: lines('12', '12'),
} as Detour;
const byLine = {
  __typename: 'DetourV2',
  title: text('Fair'),
  activeDates: [period('on Monday')],
  futureDates: [period('on Friday')],
  affectedLines: lines('12', '38'),
} as DetourV2;
const stop = { name: 'Mill' } as Stop;

test('a detour can be heard', () => {
  expect([inWords, byLine].map(getHeaderAccessibilityLabel)).toEqual([
    'Works today Not here:\nwait',
    'Fair on Monday, on Friday',
  ]);
  expect(detourCardLabel(inWords, stop)).toBe(
    'Due to Works the stop Mill today is not being served by line 12',
  );
  expect(detourCardLabel(byLine)).toBe(
    'Due to Fair on Monday,on Friday the timetable for line 12, 38 is affected',
  );
});

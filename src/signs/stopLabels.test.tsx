import { renderHook } from '@testing-library/react-native';
import type { Badge, Line, StopPassage } from '@/backend/graphqlOperations';
import { validBadges } from './badges';
import { SAMPLE_STOP } from './sampleStop';
import {
  getAccessibleOptionsLabel,
  getStopPassagesAccessibleLabel,
  useStopAccessibilityLabel,
} from './stopLabels';

jest.mock('@/store/hooks', () => ({ useAppSelector: () => false }));
jest.mock('@/profile/favoriteIds', () => ({ useFavoriteIds: () => new Set() }));

const now = Date.parse('2027-01-04T12:00:00Z');

test.each<[string, Badge, 'STOP' | undefined, boolean]>([
  ['without an end', {}, 'STOP', true],
  ['with an unreadable end', { validUntil: 'soon' }, 'STOP', true],
  ['that has ended', { validUntil: '2027-01-04T11:59:00Z' }, 'STOP', false],
  ['of this view', { views: ['STOP'] }, 'STOP', true],
  ['of another view', { views: ['SEARCH'] }, 'STOP', false],
  ['of no view', { views: [] }, 'STOP', false],
  ['of another view, where no view is asked', { views: ['SEARCH'] }, undefined, true],
])('a badge %s', (_, badge, view, isShown) => {
  expect(validBadges([badge], view, now)).toEqual(isShown ? [badge] : []);
});

test.each([
  [undefined, ''],
  [['SOMETHING_ELSE'], ''],
  [['MOTORISCH_MET_ASSIST'], 'Accessible for Wheelchair users (with assistance),'],
  [['MOTORISCH_MET_ASSIST', 'MOTORISCHE_BEPERKING'], 'Accessible for Wheelchair users, '],
  [['VISUELE_BEPERKING', 'MOTORISCHE_BEPERKING'], 'Accessible for Wheelchair users, Visually impaired '],
])('%p are read as "%s"', (codes, text) => expect(getAccessibleOptionsLabel(codes)).toBe(text));

const line = (numberPublic: string): Line => ({ id: numberPublic, numberPublic, isFlex: false }) as Line;
const stop = { ...SAMPLE_STOP, id: '303011', name: 'Market', destinations: ['Station', 'Harbour'] };

test('a stop card says all of it in one go', () => {
  const say = renderHook(useStopAccessibilityLabel).result.current;
  expect(say({ stop: undefined })).toBeUndefined();
  // Missing parts leave their spaces.
  expect(say({ stop, announceLines: false })).toBe('Stop Market  to Station, Harbour    Stop number 303011');
  expect(
    say({
      stop: {
        ...stop,
        lines: ['1', '2', '3', '4', '5', '6', '7'].map(line),
        distance: 120,
        accessibility: ['MOTORISCH_MET_ASSIST'],
        badges: [{ accessibilityLabel: { en: 'moves' } }, { accessibilityLabel: { en: 'new' } }],
      },
      announceDistance: true,
    }),
  ).toBe(
    'Stop Market  to Station, Harbour is being served by lines 1, 2, 3, 4 and 3 more lines. ' +
      '120 meters from your location moves,new, Accessible for Wheelchair users (with assistance), ' +
      'Stop number 303011',
  );
});

test('the next departures are read in a row', () => {
  const passage = { line: line('4'), realtimeStatuses: ['REALTIME'] } as StopPassage;
  const next = 'Line 4 will be departing in 0 minutes';
  expect(getStopPassagesAccessibleLabel(stop, [])).toBe('No more services at stop Market');
  expect(getStopPassagesAccessibleLabel(stop, [passage])).toBe(`Next service at stop Market is ${next}`);
  expect(getStopPassagesAccessibleLabel(stop, [passage, passage])).toBe(
    `Next services at stop Market are ${next}, ${next}`,
  );
});
